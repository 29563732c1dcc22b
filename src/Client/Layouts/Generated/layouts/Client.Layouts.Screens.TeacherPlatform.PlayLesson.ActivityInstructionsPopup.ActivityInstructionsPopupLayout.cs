///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.PlayLesson.ActivityInstructionsPopup.ActivityInstructionsPopupLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.PlayLesson.ActivityInstructionsPopup;

/// <summary>
/// Binds the activity instructions popup to typed properties, resolved once from paths under the
/// root. Besides the icon, texts and close button, it exposes the rects of the line, title and
/// scroll view, so that callers can adjust their geometry.
/// </summary>
public class ActivityInstructionsPopupLayout
{
	public ActivityInstructionsPopupLayout(global::GameEngine.SceneObject root)
	{
		LineRectTransform = root.Require("Line").Get<global::GameEngine.UiRect>()!;
		ActivityIconImage = root.Require("ActivityIcon").Get<global::GameEngine.UiImage>()!;
		// Title is looked up twice, for its rect and for its text, so both components must sit on
		// that one object.
		TitleRectTransform = root.Require("Title").Get<global::GameEngine.UiRect>()!;
		TitleText = root.Require("Title").Get<global::TeacherDashboardText>()!;
		ScrollViewRectTransform = root.Require("Scroll View").Get<global::GameEngine.UiRect>()!;
		// Uses the engine's UiScrollView, not the ScrollRectImproved type that the library and
		// classes screens use.
		ScrollView = root.Require("Scroll View").Get<global::GameEngine.UiScrollView>()!;
		// The description lies inside the scrolled Content, while the title and close button stay
		// outside it.
		DescriptionText = root.Require("Scroll View/Viewport/Content/Description").Get<global::TeacherDashboardText>()!;
		CloseButton = root.Require("CloseButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
	}
	
	public global::GameEngine.UiRect LineRectTransform { get; private set; }
	
	public global::GameEngine.UiImage ActivityIconImage { get; private set; }
	
	public global::GameEngine.UiRect TitleRectTransform { get; private set; }
	
	public global::TeacherDashboardText TitleText { get; private set; }
	
	public global::GameEngine.UiRect ScrollViewRectTransform { get; private set; }
	
	public global::GameEngine.UiScrollView ScrollView { get; private set; }
	
	public global::TeacherDashboardText DescriptionText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton CloseButton { get; private set; }
}
