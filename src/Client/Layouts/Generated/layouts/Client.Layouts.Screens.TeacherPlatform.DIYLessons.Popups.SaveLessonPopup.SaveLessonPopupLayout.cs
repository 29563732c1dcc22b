///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.DIYLessons.Popups.SaveLessonPopup.SaveLessonPopupLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.DIYLessons.Popups.SaveLessonPopup;

public class SaveLessonPopupLayout
{
	public SaveLessonPopupLayout(global::GameEngine.SceneObject root)
	{
		Title = root.Find("Title")!.Get<global::TeacherDashboardText>()!;
		Description = root.Find("DescriptionText")!.Get<global::TeacherDashboardText>()!;
		CancelButton = root.Find("BottomPanel/ButtonHolder/CancelButton")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		CancelText = root.Find("BottomPanel/ButtonHolder/CancelButton/Text")!.Get<global::TeacherDashboardText>()!;
		ChangeButton = root.Find("BottomPanel/ButtonHolder/ChangeButton")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		ChangeText = root.Find("BottomPanel/ButtonHolder/ChangeButton/Text")!.Get<global::TeacherDashboardText>()!;
	}
	
	public global::TeacherDashboardText Title { get; private set; }
	
	public global::TeacherDashboardText Description { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton CancelButton { get; private set; }
	
	public global::TeacherDashboardText CancelText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton ChangeButton { get; private set; }
	
	public global::TeacherDashboardText ChangeText { get; private set; }
}
