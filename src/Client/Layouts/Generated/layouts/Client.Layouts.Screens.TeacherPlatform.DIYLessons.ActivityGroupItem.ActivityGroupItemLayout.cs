///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.DIYLessons.ActivityGroupItem.ActivityGroupItemLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.DIYLessons.ActivityGroupItem;

public class ActivityGroupItemLayout
{
	public ActivityGroupItemLayout(global::GameEngine.SceneObject root)
	{
		RectTransform = root.Get<global::GameEngine.UiRect>()!;
		Outline = root.Get<global::PixelPerfectOutline>()!;
		ActivityGroupItemButton = root.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		IconImage = root.Require("Icon").Get<global::GameEngine.UiImage>()!;
		SelectedIcon = root.Require("Icon/SelectedIcon");
		NumberText = root.Require("Icon/SelectedIcon/NumberText").Get<global::TeacherDashboardText>()!;
		TitleText = root.Require("Title").Get<global::TeacherDashboardText>()!;
		DurationText = root.Require("Duration").Get<global::TeacherDashboardText>()!;
		InfoButton = root.Require("InfoButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
	}
	
	public global::GameEngine.UiRect RectTransform { get; private set; }
	
	public global::PixelPerfectOutline Outline { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton ActivityGroupItemButton { get; private set; }
	
	public global::GameEngine.UiImage IconImage { get; private set; }
	
	public global::GameEngine.SceneObject SelectedIcon { get; private set; }
	
	public global::TeacherDashboardText NumberText { get; private set; }
	
	public global::TeacherDashboardText TitleText { get; private set; }
	
	public global::TeacherDashboardText DurationText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton InfoButton { get; private set; }
}
