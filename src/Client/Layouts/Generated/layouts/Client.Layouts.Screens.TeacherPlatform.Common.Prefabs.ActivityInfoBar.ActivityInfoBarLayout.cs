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
		InfoContainer = root.Find("InfoContainer")!;
		TimeInfoBarButton = root.Find("InfoContainer/TimeInfoBar")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		TimeInfoText = root.Find("InfoContainer/TimeInfoBar/Text")!.Get<global::TeacherDashboardText>()!;
		ActivityDisplayEditButton = root.Find("InfoContainer/EditButton")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		InfoEditButtonText = root.Find("InfoContainer/EditButton/Text")!.Get<global::TeacherDashboardText>()!;
		ActivityDisplayCancelButton = root.Find("InfoContainer/CancelButton")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		InfoCancelButtonText = root.Find("InfoContainer/CancelButton/Text")!.Get<global::TeacherDashboardText>()!;
		ActivityDisplaySaveButton = root.Find("InfoContainer/SaveButton")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		InfoSaveButtonText = root.Find("InfoContainer/SaveButton/Text")!.Get<global::TeacherDashboardText>()!;
		LessonContainer = root.Find("ActivityInfo/LessonInfoBar/LessonContainer")!;
		LessonContainerRectTransform = root.Find("ActivityInfo/LessonInfoBar/LessonContainer")!.Get<global::GameEngine.UiRect>()!;
		LessonEditorLeftArrow = root.Find("ActivityInfo/LessonInfoBar/LeftArrow")!;
		LessonEditorRightArrow = root.Find("ActivityInfo/LessonInfoBar/RightArrow")!;
		EditingInfoItemContainer = root.Find("ActivityInfo/LessonInfoBar/EditingInfoItemContainer")!;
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
