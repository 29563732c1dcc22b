///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.InspectClass.Popups.ClassHistoryPopup.ClassHistoryPopupLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.InspectClass.Popups.ClassHistoryPopup;

/// <summary>
/// Holds the title, scroll content and close button of the class history popup, found by path when
/// the instance is built from the popup's root.
/// </summary>
public class ClassHistoryPopupLayout
{
	public ClassHistoryPopupLayout(global::GameEngine.SceneObject root)
	{
		TitleText = root.Require("Title").Get<global::TeacherDashboardText>()!;
		// This is the rectangle of the inner Content object, not of the scroll view around it, so
		// entries parented to it become part of the scrolled area.
		ContentRectTransform = root.Require("Scroll View/Viewport/Content").Get<global::GameEngine.UiRect>()!;
		CloseButton = root.Require("CloseButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
	}
	
	public global::TeacherDashboardText TitleText { get; private set; }
	
	public global::GameEngine.UiRect ContentRectTransform { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton CloseButton { get; private set; }
}
