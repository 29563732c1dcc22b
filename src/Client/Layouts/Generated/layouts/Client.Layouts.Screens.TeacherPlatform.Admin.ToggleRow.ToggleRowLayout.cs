///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Admin.ToggleRow.ToggleRowLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Admin.ToggleRow;

/// <summary>
/// Binds a selectable row whose root is itself the button, along with a name, an edit button and
/// two state objects. The row does not track its own state: calling code must show one of Ticked
/// and Unticked and hide the other.
/// </summary>
public class ToggleRowLayout
{
	public ToggleRowLayout(global::GameEngine.SceneObject root)
	{
		// Taken from root directly, so the button component must sit on the row object itself.
		Button = root.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		Name = root.Require("Name").Get<global::TeacherDashboardText>()!;
		EditButton = root.Require("EditButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		// Ticked maps to the child named Active, and Unticked to Inactive.
		Ticked = root.Require("Active");
		Unticked = root.Require("Inactive");
	}
	
	public global::EngineWidgets.TeacherDashboardButton Button { get; private set; }
	
	public global::TeacherDashboardText Name { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton EditButton { get; private set; }
	
	public global::GameEngine.SceneObject Ticked { get; private set; }
	
	public global::GameEngine.SceneObject Unticked { get; private set; }
}
