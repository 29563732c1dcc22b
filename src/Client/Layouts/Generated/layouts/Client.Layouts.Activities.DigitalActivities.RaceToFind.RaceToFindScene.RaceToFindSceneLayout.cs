///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.DigitalActivities.RaceToFind.RaceToFindScene.RaceToFindSceneLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.DigitalActivities.RaceToFind.RaceToFindScene;

/// <summary>
/// Collects the grid object, word bar button and word text of the race scene. The constructor finds
/// the scene's roots by name, keeps the grid root itself and resolves the other two below the
/// canvas.
/// </summary>
public class RaceToFindSceneLayout
{
	public RaceToFindSceneLayout(global::GameEngine.Scene scene)
	{
		// First throws InvalidOperationException for a missing name, so all four roots are needed
		// even to obtain the grid.
		var root0 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Main Camera");
		var root1 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Grid");
		var root2 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Canvas");
		var root3 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "EventSystem");
		GridSceneObject = root1;
		WordBarButton = root2.Require("WordBar").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		// Depends on the "WordBar" name too, because the text is its child.
		WordText = root2.Require("WordBar/Text").Get<global::GameEngine.UiText>()!;
	}
	
	public global::GameEngine.SceneObject GridSceneObject { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton WordBarButton { get; private set; }
	
	public global::GameEngine.UiText WordText { get; private set; }
}
