///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.DigitalActivities.MatchMaster.Scene.MatchMasterScene.MatchMasterSceneLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.DigitalActivities.MatchMaster.Scene.MatchMasterScene;

/// <summary>
/// Gathers the match scene's background image and three root objects for use by other code. The
/// constructor finds the roots by name, then stores three of them directly and goes one level below
/// the canvas for the image. Nothing is looked up again afterwards.
/// </summary>
public class MatchMasterSceneLayout
{
	public MatchMasterSceneLayout(global::GameEngine.Scene scene)
	{
		// Each First call throws InvalidOperationException if its name is missing, so a scene
		// lacking one of these six roots cannot be wrapped.
		var root0 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Main Camera");
		var root1 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Canvas");
		var root2 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "EventSystem");
		// The number in the local's name follows the order of these lookups, not the position in
		// scene.Roots: root3 is "AnswerPositions" wherever that object stands in the scene.
		var root3 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "AnswerPositions");
		var root4 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "ThumbsUp");
		var root5 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "SelectionPositions");
		SceneBGImage = root1.Require("SceneBG").Get<global::GameEngine.UiImage>()!;
		AnswerPositionsSceneObject = root3;
		ThumbsUpSceneObject = root4;
		SelectionPositionsSceneObject = root5;
	}
	
	public global::GameEngine.UiImage SceneBGImage { get; private set; }
	
	public global::GameEngine.SceneObject AnswerPositionsSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject ThumbsUpSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject SelectionPositionsSceneObject { get; private set; }
}
