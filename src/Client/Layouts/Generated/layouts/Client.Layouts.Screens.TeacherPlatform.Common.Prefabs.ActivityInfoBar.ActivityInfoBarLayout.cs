///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Common.Prefabs.ActivityInfoBar.ActivityInfoBarLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Common.Prefabs.ActivityInfoBar;

public class ActivityInfoBarLayout
{
	public ActivityInfoBarLayout(global::GameEngine.SceneObject root)
	{
		InfoContainer = root.Require("InfoContainer");
		TimeInfoBarButton = root.Require("InfoContainer/TimeInfoBar").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		TimeInfoText = root.Require("InfoContainer/TimeInfoBar/Text").Get<global::TeacherDashboardText>()!;
		ActivityDisplayEditButton = root.Require("InfoContainer/EditButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		InfoEditButtonText = root.Require("InfoContainer/EditButton/Text").Get<global::TeacherDashboardText>()!;
		ActivityDisplayCancelButton = root.Require("InfoContainer/CancelButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		InfoCancelButtonText = root.Require("InfoContainer/CancelButton/Text").Get<global::TeacherDashboardText>()!;
		ActivityDisplaySaveButton = root.Require("InfoContainer/SaveButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		InfoSaveButtonText = root.Require("InfoContainer/SaveButton/Text").Get<global::TeacherDashboardText>()!;
		LessonContainer = root.Require("ActivityInfo/LessonInfoBar/LessonContainer");
		LessonContainerRectTransform = root.Require("ActivityInfo/LessonInfoBar/LessonContainer").Get<global::GameEngine.UiRect>()!;
		LessonEditorLeftArrow = root.Require("ActivityInfo/LessonInfoBar/LeftArrow");
		LessonEditorRightArrow = root.Require("ActivityInfo/LessonInfoBar/RightArrow");
		EditingInfoItemContainer = root.Require("ActivityInfo/LessonInfoBar/EditingInfoItemContainer");
	}
	
	public global::GameEngine.SceneObject InfoContainer { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton TimeInfoBarButton { get; private set; }
	
	public global::TeacherDashboardText TimeInfoText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton ActivityDisplayEditButton { get; private set; }
	
	public global::TeacherDashboardText InfoEditButtonText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton ActivityDisplayCancelButton { get; private set; }
	
	public global::TeacherDashboardText InfoCancelButtonText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton ActivityDisplaySaveButton { get; private set; }
	
	public global::TeacherDashboardText InfoSaveButtonText { get; private set; }
	
	public global::GameEngine.SceneObject LessonContainer { get; private set; }
	
	public global::GameEngine.UiRect LessonContainerRectTransform { get; private set; }
	
	public global::GameEngine.SceneObject LessonEditorLeftArrow { get; private set; }
	
	public global::GameEngine.SceneObject LessonEditorRightArrow { get; private set; }
	
	public global::GameEngine.SceneObject EditingInfoItemContainer { get; private set; }
}
