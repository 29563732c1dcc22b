///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.TeacherPlatform.PlayLesson.PlayLessonButton.PlayLessonButtonLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.TeacherPlatform.PlayLesson.PlayLessonButton;

/// <summary>
/// Binds one activity button of the lesson screen to typed properties. The rect, image and main
/// button are three components of the root, while the activity name and the info button are
/// children found by name.
/// </summary>
public class PlayLessonButtonLayout
{
	public PlayLessonButtonLayout(global::GameEngine.SceneObject root)
	{
		PlayLessonButtonRectTransform = root.Get<global::GameEngine.UiRect>()!;
		PlayLessonButtonImage = root.Get<global::GameEngine.UiImage>()!;
		PlayLessonButton = root.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		ActivityNameText = root.Require("ActivityName").Get<global::TeacherDashboardText>()!;
		// A second button nested inside the main one, with its own component, so handlers for the
		// two must be attached separately: PlayLessonButton for the root, InfoButton for this
		// child.
		InfoButton = root.Require("InfoButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
	}
	
	public global::GameEngine.UiRect PlayLessonButtonRectTransform { get; private set; }
	
	public global::GameEngine.UiImage PlayLessonButtonImage { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton PlayLessonButton { get; private set; }
	
	public global::TeacherDashboardText ActivityNameText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton InfoButton { get; private set; }
}
