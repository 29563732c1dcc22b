///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Admin.AdminAddRow.AdminAddRowLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Admin.AdminAddRow;

/// <summary>
/// Looks up a row's button and its text once, from the root passed to the constructor, and keeps
/// them as typed references for calling code.
/// </summary>
public class AdminAddRowLayout
{
	public AdminAddRowLayout(global::GameEngine.SceneObject root)
	{
		Button = root.Require("Button").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		// Text is looked up directly under root, as a sibling of Button rather than its child.
		Text = root.Require("Text").Get<global::TeacherDashboardText>()!;
	}
	
	public global::EngineWidgets.TeacherDashboardButton Button { get; private set; }
	
	public global::TeacherDashboardText Text { get; private set; }
}
