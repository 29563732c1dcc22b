///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Admin.Popups.ConfirmPopup.ConfirmPopupLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Admin.Popups.ConfirmPopup;

/// <summary>
/// Exposes a confirmation popup's title, description and two buttons, each button paired with its
/// own label so that calling code can reword the choices. Everything is resolved from root during
/// construction, and no click behaviour is attached here.
/// </summary>
public class ConfirmPopupLayout
{
	public ConfirmPopupLayout(global::GameEngine.SceneObject root)
	{
		TitleText = root.Require("Title").Get<global::TeacherDashboardText>()!;
		DescriptionText = root.Require("DescriptionText").Get<global::TeacherDashboardText>()!;
		CancelButton = root.Require("CancelButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		// A slash steps down one level, so this finds the Text child inside CancelButton. Both
		// buttons have a child named Text, and the parent segment is what keeps the two labels
		// apart.
		CancelText = root.Require("CancelButton/Text").Get<global::TeacherDashboardText>()!;
		OkButton = root.Require("OkButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		OkText = root.Require("OkButton/Text").Get<global::TeacherDashboardText>()!;
	}
	
	public global::TeacherDashboardText TitleText { get; private set; }
	
	public global::TeacherDashboardText DescriptionText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton CancelButton { get; private set; }
	
	public global::TeacherDashboardText CancelText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton OkButton { get; private set; }
	
	public global::TeacherDashboardText OkText { get; private set; }
}
