///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.MiniReport.MiniReportUI.MiniReportUILayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.MiniReport.MiniReportUI;

/// <summary>
/// Resolves the parts of the mini report screen once, at construction, and hands them out as typed
/// properties. Everything lives under a single MainContainer child, with texts and buttons grouped
/// one level further down, so the paths share long prefixes. Panels are exposed as plain scene
/// objects, while labels and buttons are exposed as the component a caller works with.
/// </summary>
public class MiniReportUILayout
{
	public MiniReportUILayout(global::GameEngine.SceneObject root)
	{
		// This name is the first segment of every other path in the constructor, so renaming the
		// container means editing all of them.
		MainContainerSceneObject = root.Require("MainContainer");
		ProgressPanel = root.Require("MainContainer/ProgressPanel");
		ContinueToImprovePanel = root.Require("MainContainer/ContinueToImprovePanel");
		// Title is a grouping object holding two separate labels, the name and the
		// learning-progress caption, so the two texts can be set independently.
		TitleNameText = root.Require("MainContainer/Texts/Title/Name").Get<global::TeacherDashboardText>()!;
		LearningProgressText = root.Require("MainContainer/Texts/Title/LearningProgress").Get<global::TeacherDashboardText>()!;
		InTheLastMinutesText = root.Require("MainContainer/Texts/InTheLastMinutes").Get<global::TeacherDashboardText>()!;
		// One object is exposed in two forms: the scene object for acting on it as a whole, and
		// the text component for changing its wording.
		NoProgressionSceneObject = root.Require("MainContainer/Texts/NoProgression");
		NoProgressionText = root.Require("MainContainer/Texts/NoProgression").Get<global::TeacherDashboardText>()!;
		// Exposed as an object alone, unlike NoProgression above, so a caller wanting its text
		// must fetch the component itself.
		ContinuePlayingSceneObject = root.Require("MainContainer/Texts/ContinuePlaying");
		ContinueLearningButton = root.Require("MainContainer/Buttons/ContinueLearningButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		ParentDashboardButton = root.Require("MainContainer/Buttons/ParentDashboardButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
	}
	
	public global::GameEngine.SceneObject MainContainerSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject ProgressPanel { get; private set; }
	
	public global::GameEngine.SceneObject ContinueToImprovePanel { get; private set; }
	
	public global::TeacherDashboardText TitleNameText { get; private set; }
	
	public global::TeacherDashboardText LearningProgressText { get; private set; }
	
	public global::TeacherDashboardText InTheLastMinutesText { get; private set; }
	
	public global::GameEngine.SceneObject NoProgressionSceneObject { get; private set; }
	
	public global::TeacherDashboardText NoProgressionText { get; private set; }
	
	public global::GameEngine.SceneObject ContinuePlayingSceneObject { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton ContinueLearningButton { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton ParentDashboardButton { get; private set; }
}
