///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.Library.ActivityInfoSlidingPanel.ActivityInfoSlidingPanelLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.Library.ActivityInfoSlidingPanel;

/// <summary>
/// Binds the sliding panel that describes an activity, spread over three sections under Holder: an
/// icon and title on top, scrolling details in the middle, and a play button at the bottom. The
/// constructor only gathers references; it neither fills the panel nor slides it.
/// </summary>
public class ActivityInfoSlidingPanelLayout
{
	public ActivityInfoSlidingPanelLayout(global::GameEngine.SceneObject root)
	{
		// Holder is the first segment of each path here, so renaming it would break the whole
		// constructor.
		ActivityIcon = root.Require("Holder/TopPanel/ActivityIcon").Get<global::GameEngine.UiImage>()!;
		Title = root.Require("Holder/TopPanel/Title").Get<global::TeacherDashboardText>()!;
		Aim = root.Require("Holder/ContentPanel/Scroll View/Viewport/Content/Aim").Get<global::TeacherDashboardText>()!;
		// This picture inside the scrolling content is separate from ActivityIcon in the top
		// panel.
		ContentImage = root.Require("Holder/ContentPanel/Scroll View/Viewport/Content/Image").Get<global::GameEngine.UiImage>()!;
		Description = root.Require("Holder/ContentPanel/Scroll View/Viewport/Content/Description").Get<global::TeacherDashboardText>()!;
		PlayNow = root.Require("Holder/BottomPanel/PlayNow").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		// Placed directly under Holder, outside the three sections, so it does not move with the
		// scrolling content.
		CloseButton = root.Require("Holder/CloseButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
	}
	
	public global::GameEngine.UiImage ActivityIcon { get; private set; }
	
	public global::TeacherDashboardText Title { get; private set; }
	
	public global::TeacherDashboardText Aim { get; private set; }
	
	public global::GameEngine.UiImage ContentImage { get; private set; }
	
	public global::TeacherDashboardText Description { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton PlayNow { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton CloseButton { get; private set; }
}
