///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.Popups.ActivityGenericPopup.ActivityGenericPopupLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.Popups.ActivityGenericPopup;

/// <summary>
/// Gives callers the message label and the two answer buttons of a popup, all found beneath its
/// Popup child. It attaches no handlers, so the answer is acted on by whoever holds the instance.
/// </summary>
public class ActivityGenericPopupLayout
{
	public ActivityGenericPopupLayout(global::GameEngine.SceneObject root)
	{
		Message = root.Require("Popup/Message").Get<global::TeacherDashboardText>()!;
		// Property and node names differ here: ButtonNo becomes DeclineButton, and ButtonYes on
		// the next line becomes ConfirmButton.
		DeclineButton = root.Require("Popup/ButtonLayout/ButtonNo").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		ConfirmButton = root.Require("Popup/ButtonLayout/ButtonYes").Get<global::EngineWidgets.TeacherDashboardButton>()!;
	}
	
	public global::TeacherDashboardText Message { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton DeclineButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton ConfirmButton { get; private set; }
}
