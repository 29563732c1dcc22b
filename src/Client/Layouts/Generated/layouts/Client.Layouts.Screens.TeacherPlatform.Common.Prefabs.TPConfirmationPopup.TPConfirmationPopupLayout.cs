///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Common.Prefabs.TPConfirmationPopup.TPConfirmationPopupLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Common.Prefabs.TPConfirmationPopup;

public class TPConfirmationPopupLayout
{
	public TPConfirmationPopupLayout(global::GameEngine.SceneObject root)
	{
		BlockInput = root.Require("BlockInput");
		WindowRect = root.Require("Popup").Get<global::GameEngine.UiRect>()!;
		TopPanel = root.Require("Popup/TopPanel");
		TitleSceneObject = root.Require("Popup/TopPanel/Title");
		TitleText = root.Require("Popup/TopPanel/Title").Get<global::TeacherDashboardText>()!;
		BodyRectTransform = root.Require("Popup/MiddlePanel/Text").Get<global::GameEngine.UiRect>()!;
		BodyText = root.Require("Popup/MiddlePanel/Text").Get<global::TeacherDashboardText>()!;
		CancelButton = root.Require("Popup/BottomPanel/Layout/Cancel").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		CancelButtonText = root.Require("Popup/BottomPanel/Layout/Cancel/Text").Get<global::TeacherDashboardText>()!;
		ConfirmButton = root.Require("Popup/BottomPanel/Layout/Confirm").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		ConfirmButtonText = root.Require("Popup/BottomPanel/Layout/Confirm/Text").Get<global::TeacherDashboardText>()!;
	}
	
	public global::GameEngine.SceneObject BlockInput { get; private set; }
	
	public global::GameEngine.UiRect WindowRect { get; private set; }
	
	public global::GameEngine.SceneObject TopPanel { get; private set; }
	
	public global::GameEngine.SceneObject TitleSceneObject { get; private set; }
	
	public global::TeacherDashboardText TitleText { get; private set; }
	
	public global::GameEngine.UiRect BodyRectTransform { get; private set; }
	
	public global::TeacherDashboardText BodyText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton CancelButton { get; private set; }
	
	public global::TeacherDashboardText CancelButtonText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton ConfirmButton { get; private set; }
	
	public global::TeacherDashboardText ConfirmButtonText { get; private set; }
}
