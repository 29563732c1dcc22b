///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.RollCall.UIs.RollCallUI.RollCallUILayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.RollCall.UIs.RollCallUI;

public class RollCallUILayout
{
	public RollCallUILayout(global::GameEngine.SceneObject root)
	{
		NumberText = root.Find("Background/Number")!.Get<global::TeacherDashboardText>()!;
		ContentSceneObject = root.Find("Background/StudentList/Viewport/Content")!;
		StorkSceneObject = root.Find("Character/Stork")!;
		BatSceneObject = root.Find("Character/Bat")!;
		SquirrelSceneObject = root.Find("Character/Squirrel")!;
		GirlSceneObject = root.Find("Character/Girl")!;
		BoySceneObject = root.Find("Character/Boy")!;
	}
	
	public global::TeacherDashboardText NumberText { get; private set; }
	
	public global::GameEngine.SceneObject ContentSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject StorkSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject BatSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject SquirrelSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject GirlSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject BoySceneObject { get; private set; }
}
