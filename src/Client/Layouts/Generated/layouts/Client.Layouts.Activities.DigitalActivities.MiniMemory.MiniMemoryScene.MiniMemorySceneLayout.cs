///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.DigitalActivities.MiniMemory.MiniMemoryScene.MiniMemorySceneLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.DigitalActivities.MiniMemory.MiniMemoryScene;

/// <summary>
/// Collects the memory scene's grid, word bar, ready button and two position rectangles. The
/// constructor matches the scene's roots by name, keeps the grid root as it is and resolves the
/// rest by path below the canvas root. Properties are set only there, so an instance describes the
/// scene as it was at construction.
/// </summary>
public class MiniMemorySceneLayout
{
	public MiniMemorySceneLayout(global::GameEngine.Scene scene)
	{
		// All four names must be present among the roots, because First throws
		// InvalidOperationException on no match; the comparison is case-sensitive.
		var root0 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Main Camera");
		var root1 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Grid");
		var root2 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Canvas");
		var root3 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "EventSystem");
		GridSceneObject = root1;
		WordBarButton = root2.Require("WordBar").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		// The text is nested inside the word bar, so renaming "WordBar" affects this path as well
		// as the button lookup above.
		WordText = root2.Require("WordBar/Text").Get<global::GameEngine.UiText>()!;
		ReadyButtonSceneObject = root2.Require("ReadyButton");
		// The object and its button component are exposed separately, both from "ReadyButton";
		// keep the two paths identical.
		ReadyButton = root2.Require("ReadyButton").Get<global::GameEngine.UiButton>()!;
		// Only the rectangles of the two position objects are kept, not the objects themselves.
		BottomPosition = root2.Require("BottomPosition").Get<global::GameEngine.UiRect>()!;
		BottomOffscreenPosition = root2.Require("BottomOffscreenPosition").Get<global::GameEngine.UiRect>()!;
	}
	
	public global::GameEngine.SceneObject GridSceneObject { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton WordBarButton { get; private set; }
	
	public global::GameEngine.UiText WordText { get; private set; }
	
	public global::GameEngine.SceneObject ReadyButtonSceneObject { get; private set; }
	
	public global::GameEngine.UiButton ReadyButton { get; private set; }
	
	public global::GameEngine.UiRect BottomPosition { get; private set; }
	
	public global::GameEngine.UiRect BottomOffscreenPosition { get; private set; }
}
