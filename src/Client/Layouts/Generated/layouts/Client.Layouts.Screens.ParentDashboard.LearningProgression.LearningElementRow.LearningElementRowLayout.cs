///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.ParentDashboard.LearningProgression.LearningElementRow.LearningElementRowLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.ParentDashboard.LearningProgression.LearningElementRow;

/// <summary>
/// Collects the parts of one learning element row: its text, its picture and a progress bar built
/// from a mask with an indicator inside it. All are resolved from the row's root when constructed.
/// No progress is calculated here; callers set the bar and its text through the exposed components.
/// </summary>
public class LearningElementRowLayout
{
	public LearningElementRowLayout(global::GameEngine.SceneObject root)
	{
		// Taken from the root itself, whereas everything below hangs under HorizLayoutGroup.
		CorneringMaskImage = root.Get<global::GameEngine.UiImage>()!;
		HorizLayoutGroupImage = root.Require("HorizLayoutGroup").Get<global::GameEngine.UiImage>()!;
		LearningElementText = root.Require("HorizLayoutGroup/LearningElementText").Get<global::TeacherDashboardText>()!;
		Picture = root.Require("HorizLayoutGroup/Picture").Get<global::GameEngine.UiImage>()!;
		// Rectangle and image come from the same mask object, letting a caller change its geometry
		// and its picture separately.
		ProgressMaskRectTransform = root.Require("HorizLayoutGroup/ProgressIndicator/ProgressMask").Get<global::GameEngine.UiRect>()!;
		ProgressMaskImage = root.Require("HorizLayoutGroup/ProgressIndicator/ProgressMask").Get<global::GameEngine.UiImage>()!;
		// ProgressIndicator occurs twice in this path: the outer object contains the mask, and the
		// inner one, returned here, is the mask's child. Shortening the path to the first
		// occurrence would return the outer object instead.
		ProgressIndicatorSceneObject = root.Require("HorizLayoutGroup/ProgressIndicator/ProgressMask/ProgressIndicator");
		ProgressIndicatorRectTransform = root.Require("HorizLayoutGroup/ProgressIndicator/ProgressMask/ProgressIndicator").Get<global::GameEngine.UiRect>()!;
		LearningElementProgressText = root.Require("HorizLayoutGroup/ProgressText/LearningElementProgressText").Get<global::TeacherDashboardText>()!;
	}
	
	public global::GameEngine.UiImage CorneringMaskImage { get; private set; }
	
	public global::GameEngine.UiImage HorizLayoutGroupImage { get; private set; }
	
	public global::TeacherDashboardText LearningElementText { get; private set; }
	
	public global::GameEngine.UiImage Picture { get; private set; }
	
	public global::GameEngine.UiRect ProgressMaskRectTransform { get; private set; }
	
	public global::GameEngine.UiImage ProgressMaskImage { get; private set; }
	
	public global::GameEngine.SceneObject ProgressIndicatorSceneObject { get; private set; }
	
	public global::GameEngine.UiRect ProgressIndicatorRectTransform { get; private set; }
	
	public global::TeacherDashboardText LearningElementProgressText { get; private set; }
}
