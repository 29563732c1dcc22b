///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.DIYLessons.ActivityInfoElement.ActivityInfoElementLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.DIYLessons.ActivityInfoElement;

public class ActivityInfoElementLayout
{
	public ActivityInfoElementLayout(global::GameEngine.SceneObject root)
	{
		RectTransform = root.Get<global::GameEngine.UiRect>()!;
		JiggleRectTransform = root.Require("Root").Get<global::GameEngine.UiRect>()!;
		RootImage = root.Require("Root").Get<global::GameEngine.UiImage>()!;
		RootButton = root.Require("Root").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		EventTrigger = root.Require("Root").Get<global::GameEngine.PointerTriggers>()!;
		LessonPlayTitleText = root.Require("Root/TitleText").Get<global::TeacherDashboardText>()!;
		DurationText = root.Require("Root/DurationText").Get<global::TeacherDashboardText>()!;
		DeleteButton = root.Require("Root/DeleteButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
	}
	
	public global::GameEngine.UiRect RectTransform { get; private set; }
	
	public global::GameEngine.UiRect JiggleRectTransform { get; private set; }
	
	public global::GameEngine.UiImage RootImage { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton RootButton { get; private set; }
	
	public global::GameEngine.PointerTriggers EventTrigger { get; private set; }
	
	public global::TeacherDashboardText LessonPlayTitleText { get; private set; }
	
	public global::TeacherDashboardText DurationText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton DeleteButton { get; private set; }
}
