///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.RollCall.UIs.RollCallUI.RollCallUILayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.RollCall.UIs.RollCallUI;

/// <summary>
/// Gives roll call code its number text, the student list's content object and five character
/// objects, resolved by path when constructed. It neither fills the list nor chooses a character.
/// </summary>
public class RollCallUILayout
{
	public RollCallUILayout(global::GameEngine.SceneObject root)
	{
		NumberText = root.Require("Background/Number").Get<global::TeacherDashboardText>()!;
		// This is the innermost object of the list's viewport, kept as a scene object and not as a
		// rect.
		ContentSceneObject = root.Require("Background/StudentList/Viewport/Content");
		// The five characters are siblings under Character and get separate properties, so adding
		// one needs a new lookup and property.
		StorkSceneObject = root.Require("Character/Stork");
		BatSceneObject = root.Require("Character/Bat");
		SquirrelSceneObject = root.Require("Character/Squirrel");
		GirlSceneObject = root.Require("Character/Girl");
		BoySceneObject = root.Require("Character/Boy");
	}
	
	public global::TeacherDashboardText NumberText { get; private set; }
	
	public global::GameEngine.SceneObject ContentSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject StorkSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject BatSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject SquirrelSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject GirlSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject BoySceneObject { get; private set; }
}
