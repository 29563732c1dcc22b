///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.DIYLessons.Popups.ActivityInfoPopup.ActivityInfoPopupLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.DIYLessons.Popups.ActivityInfoPopup;

/// <summary>
/// Collects the parts of the activity info popup that other code fills in or listens to. The
/// constructor resolves them once by path under the popup's root and keeps the references for the
/// life of the instance. If the popup's objects are destroyed and rebuilt, a new layout has to be
/// created from the new root.
/// </summary>
public class ActivityInfoPopupLayout
{
	public ActivityInfoPopupLayout(global::GameEngine.SceneObject root)
	{
		LineRectTransform = root.Require("Line").Get<global::GameEngine.UiRect>()!;
		ActivityIcon = root.Require("ActivityIcon").Get<global::GameEngine.UiImage>()!;
		// Title supplies two components, its rectangle here and its text on the next line, so
		// resizing the one affects where the other is drawn.
		TitleTextRect = root.Require("Title").Get<global::GameEngine.UiRect>()!;
		TitleText = root.Require("Title").Get<global::TeacherDashboardText>()!;
		ScrollViewScrollRectImproved = root.Require("Scroll View").Get<global::Velmont.EngineUI.ScrollRectImproved>()!;
		// Aim, Image and Description are siblings under the scroll view's Content, whereas the
		// title, icon and close button lie outside it and do not scroll with them.
		AimText = root.Require("Scroll View/Viewport/Content/Aim").Get<global::TeacherDashboardText>()!;
		Image = root.Require("Scroll View/Viewport/Content/Image").Get<global::GameEngine.UiImage>()!;
		DescriptionText = root.Require("Scroll View/Viewport/Content/Description").Get<global::TeacherDashboardText>()!;
		CloseButton = root.Require("ButtonHolder/CloseButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
	}
	
	public global::GameEngine.UiRect LineRectTransform { get; private set; }
	
	public global::GameEngine.UiImage ActivityIcon { get; private set; }
	
	public global::GameEngine.UiRect TitleTextRect { get; private set; }
	
	public global::TeacherDashboardText TitleText { get; private set; }
	
	public global::Velmont.EngineUI.ScrollRectImproved ScrollViewScrollRectImproved { get; private set; }
	
	public global::TeacherDashboardText AimText { get; private set; }
	
	public global::GameEngine.UiImage Image { get; private set; }
	
	public global::TeacherDashboardText DescriptionText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton CloseButton { get; private set; }
}
