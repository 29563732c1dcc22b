///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.DigitalActivities.Common.UIs.DebriefPopup.DebriefPopupLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.DigitalActivities.Common.UIs.DebriefPopup;

/// <summary>
/// Resolves a popup's title, message, button and button caption at construction, all below a Modal
/// object that must be a child of the given root. It sets no wording and attaches no click handler,
/// so a caller does both through the references.
/// </summary>
public class DebriefPopupLayout
{
	public DebriefPopupLayout(global::GameEngine.SceneObject root)
	{
		TitleText = root.Require("Modal/Title").Get<global::TeacherDashboardText>()!;
		Button = root.Require("Modal/Button").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		ButtonText = root.Require("Modal/Button/ButtonText").Get<global::TeacherDashboardText>()!;
		// The message sits one level deeper than the title, inside Overview.
		MessageText = root.Require("Modal/Overview/Text").Get<global::TeacherDashboardText>()!;
	}
	
	public global::TeacherDashboardText TitleText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton Button { get; private set; }
	
	public global::TeacherDashboardText ButtonText { get; private set; }
	
	public global::TeacherDashboardText MessageText { get; private set; }
}
