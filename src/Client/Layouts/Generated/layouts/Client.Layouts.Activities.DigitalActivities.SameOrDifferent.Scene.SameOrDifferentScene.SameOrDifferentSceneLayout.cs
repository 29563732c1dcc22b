///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.DigitalActivities.SameOrDifferent.Scene.SameOrDifferentScene.SameOrDifferentSceneLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.DigitalActivities.SameOrDifferent.Scene.SameOrDifferentScene;

/// <summary>
/// Exposes the two choice buttons and the grid centre of the same-or-different scene. The
/// constructor finds five roots by name, takes both buttons from below the canvas root and keeps
/// the grid centre as an object.
/// </summary>
public class SameOrDifferentSceneLayout
{
	public SameOrDifferentSceneLayout(global::GameEngine.Scene scene)
	{
		// All five lookups must succeed before any property is set, since First throws
		// InvalidOperationException when a name has no match.
		var root0 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Main Camera");
		var root1 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "EventSystem");
		var root2 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Canvas");
		var root3 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "GridCenter");
		var root4 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "ThumbsUp");
		// The two buttons have the same type, so swapping their paths would still compile but
		// would exchange the answers' buttons.
		SameButtonTeacherDashboardButton = root2.Require("SameButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		DifferentButtonTeacherDashboardButton = root2.Require("DifferentButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		GridCenterSceneObject = root3;
	}
	
	public global::EngineWidgets.TeacherDashboardButton SameButtonTeacherDashboardButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton DifferentButtonTeacherDashboardButton { get; private set; }
	
	public global::GameEngine.SceneObject GridCenterSceneObject { get; private set; }
}
