///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.FindIt.FindItScene.FindItSceneLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.FindIt.FindItScene;

/// <summary>
/// Finds the named root objects of a loaded scene and exposes the question text, the three door
/// positions and the topic shown as sprite or text. Unlike a layout built from one object, it takes
/// the whole scene and searches its roots. The scene must be loaded first, since the lookups happen
/// in the constructor.
/// </summary>
public class FindItSceneLayout
{
	public FindItSceneLayout(global::GameEngine.Scene scene)
	{
		var root0 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Main Camera");
		// First throws InvalidOperationException when no root has the name, so a missing root
		// stops construction here. If two roots share a name, the earlier one in scene.Roots wins.
		// The comparison is exact, including letter case.
		var root1 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "QuestionText");
		var root2 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "DoorPosMiddle");
		var root3 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "DoorPosRight");
		var root4 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "DoorPosLeft");
		var root5 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "QuestionTopicSprite");
		var root6 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "QuestionTopicText");
		QuestionText = root1.Get<global::GameEngine.WorldText>()!;
		// Door positions are matched by name, so the order of roots in the scene does not matter;
		// only the names tie middle, right and left to their properties.
		DoorPosMiddle = root2.Transform;
		DoorPosRight = root3.Transform;
		DoorPosLeft = root4.Transform;
		// The topic sprite and the topic text are separate roots, each kept as an object and as a
		// component, so either can be switched without the other.
		QuestionTopicSpriteSceneObject = root5;
		QuestionTopicSprite = root5.Get<global::GameEngine.SpriteRenderer>()!;
		QuestionTopicTextSceneObject = root6;
		QuestionTopicText = root6.Get<global::GameEngine.WorldText>()!;
	}
	
	public global::GameEngine.WorldText QuestionText { get; private set; }
	
	public global::GameEngine.Transform DoorPosMiddle { get; private set; }
	
	public global::GameEngine.Transform DoorPosRight { get; private set; }
	
	public global::GameEngine.Transform DoorPosLeft { get; private set; }
	
	public global::GameEngine.SceneObject QuestionTopicSpriteSceneObject { get; private set; }
	
	public global::GameEngine.SpriteRenderer QuestionTopicSprite { get; private set; }
	
	public global::GameEngine.SceneObject QuestionTopicTextSceneObject { get; private set; }
	
	public global::GameEngine.WorldText QuestionTopicText { get; private set; }
}
