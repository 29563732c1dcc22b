///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.MiniReport.MiniReportUI.MiniReportUILayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.MiniReport.MiniReportUI;

public class MiniReportUILayout
{
	public MiniReportUILayout(global::GameEngine.SceneObject root)
	{
		MainContainerSceneObject = root.Find("MainContainer")!;
		ProgressPanel = root.Find("MainContainer/ProgressPanel")!;
		ContinueToImprovePanel = root.Find("MainContainer/ContinueToImprovePanel")!;
		TitleNameText = root.Find("MainContainer/Texts/Title/Name")!.Get<global::TeacherDashboardText>()!;
		LearningProgressText = root.Find("MainContainer/Texts/Title/LearningProgress")!.Get<global::TeacherDashboardText>()!;
		InTheLastMinutesText = root.Find("MainContainer/Texts/InTheLastMinutes")!.Get<global::TeacherDashboardText>()!;
		NoProgressionSceneObject = root.Find("MainContainer/Texts/NoProgression")!;
		NoProgressionText = root.Find("MainContainer/Texts/NoProgression")!.Get<global::TeacherDashboardText>()!;
		ContinueLearningButton = root.Find("MainContainer/Buttons/ContinueLearningButton")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		ParentDashboardButton = root.Find("MainContainer/Buttons/ParentDashboardButton")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
	}
	
	public global::GameEngine.SceneObject MainContainerSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject ProgressPanel { get; private set; }
	
	public global::GameEngine.SceneObject ContinueToImprovePanel { get; private set; }
	
	public global::TeacherDashboardText TitleNameText { get; private set; }
	
	public global::TeacherDashboardText LearningProgressText { get; private set; }
	
	public global::TeacherDashboardText InTheLastMinutesText { get; private set; }
	
	public global::GameEngine.SceneObject NoProgressionSceneObject { get; private set; }
	
	public global::TeacherDashboardText NoProgressionText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton ContinueLearningButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton ParentDashboardButton { get; private set; }
}
