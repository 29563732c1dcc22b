///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.ParentDashboard.LearningProgression.LearningElementRow.LearningElementRowLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.ParentDashboard.LearningProgression.LearningElementRow;

public class LearningElementRowLayout
{
	public LearningElementRowLayout(global::GameEngine.SceneObject root)
	{
		CorneringMaskImage = root.Get<global::GameEngine.UiImage>()!;
		HorizLayoutGroupImage = root.Find("HorizLayoutGroup")!.Get<global::GameEngine.UiImage>()!;
		LearningElementText = root.Find("HorizLayoutGroup/LearningElementText")!.Get<global::TeacherDashboardText>()!;
		ProgressMaskRectTransform = root.Find("HorizLayoutGroup/ProgressIndicator/ProgressMask")!.Get<global::GameEngine.UiRect>()!;
		ProgressMaskImage = root.Find("HorizLayoutGroup/ProgressIndicator/ProgressMask")!.Get<global::GameEngine.UiImage>()!;
		ProgressIndicatorSceneObject = root.Find("HorizLayoutGroup/ProgressIndicator/ProgressMask/ProgressIndicator")!;
		ProgressIndicatorRectTransform = root.Find("HorizLayoutGroup/ProgressIndicator/ProgressMask/ProgressIndicator")!.Get<global::GameEngine.UiRect>()!;
		LearningElementProgressText = root.Find("HorizLayoutGroup/ProgressText/LearningElementProgressText")!.Get<global::TeacherDashboardText>()!;
	}
	
	public global::GameEngine.UiImage CorneringMaskImage { get; private set; }
	
	public global::GameEngine.UiImage HorizLayoutGroupImage { get; private set; }
	
	public global::TeacherDashboardText LearningElementText { get; private set; }
	
	public global::GameEngine.UiRect ProgressMaskRectTransform { get; private set; }
	
	public global::GameEngine.UiImage ProgressMaskImage { get; private set; }
	
	public global::GameEngine.SceneObject ProgressIndicatorSceneObject { get; private set; }
	
	public global::GameEngine.UiRect ProgressIndicatorRectTransform { get; private set; }
	
	public global::TeacherDashboardText LearningElementProgressText { get; private set; }
}
