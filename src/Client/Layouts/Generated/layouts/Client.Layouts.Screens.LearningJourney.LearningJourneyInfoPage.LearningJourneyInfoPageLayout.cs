///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.LearningJourney.LearningJourneyInfoPage.LearningJourneyInfoPageLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.LearningJourney.LearningJourneyInfoPage;

/// <summary>
/// Resolves the parts of an information page from its root: the page rectangle, a start button, a
/// parent node for icons and a text. It creates no icons itself.
/// </summary>
public class LearningJourneyInfoPageLayout
{
	public LearningJourneyInfoPageLayout(global::GameEngine.SceneObject root)
	{
		RectTransform = root.Get<global::GameEngine.UiRect>()!;
		StartLessonButton = root.Require("StartLessonButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		// This is the inner Grid node, not LearningContentIcons. Objects added under the outer
		// node would not be children of Grid.
		LearningContentIconsParent = root.Require("LearningContentIcons/Grid");
		LearningContentText = root.Require("LearningContent/LearningContentText").Get<global::GameEngine.UiText>()!;
	}
	
	public global::GameEngine.UiRect RectTransform { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton StartLessonButton { get; private set; }
	
	public global::GameEngine.SceneObject LearningContentIconsParent { get; private set; }
	
	public global::GameEngine.UiText LearningContentText { get; private set; }
}
