///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.LearningJourney.LearningJourneyActivityPage.LearningJourneyActivityPageLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.LearningJourney.LearningJourneyActivityPage;

/// <summary>
/// Gathers the nodes of an activity page into typed properties during construction. The tree has
/// three branches under root: Parent with the texts and buttons, ActivityImagePreview with the
/// picture and its effect, and WellDoneText on its own. The class decides nothing about which of
/// them is shown.
/// </summary>
public class LearningJourneyActivityPageLayout
{
	public LearningJourneyActivityPageLayout(global::GameEngine.SceneObject root)
	{
		RectTransform = root.Get<global::GameEngine.UiRect>()!;
		ContentParent = root.Require("Parent");
		WhatsNextText = root.Require("Parent/WhatsNextText").Get<global::TeacherDashboardText>()!;
		// LearnNowButton and LockedButton are sibling nodes under Parent. The first is bound as a
		// button component, the second only as a scene object, so callers get no click handling
		// for it from here.
		LearnNowButton = root.Require("Parent/LearnNowButton").Get<global::EngineWidgets.TeacherDashboardButton>()!;
		LearnNowText = root.Require("Parent/LearnNowButton/LearnNow").Get<global::TeacherDashboardText>()!;
		LockedButtonSceneObject = root.Require("Parent/LockedButton");
		// This text is the engine's UiText, while the other two text properties are
		// TeacherDashboardText, so they cannot be handled through one property type.
		LearningElementsListText = root.Require("Parent/InfoSection/LearningElementsList").Get<global::GameEngine.UiText>()!;
		ActivityImagePreview = root.Require("ActivityImagePreview");
		ActivityImagePreviewRectTransform = root.Require("ActivityImagePreview").Get<global::GameEngine.UiRect>()!;
		ActivityImage = root.Require("ActivityImagePreview/ActivityImage").Get<global::GameEngine.UiPicture>()!;
		ThumbnailEffect = root.Require("ActivityImagePreview/ThumbnailEffect");
		// WellDoneText hangs directly from root, so it is not part of ContentParent and has to be
		// addressed separately.
		WellDoneTextSceneObject = root.Require("WellDoneText");
	}
	
	public global::GameEngine.UiRect RectTransform { get; private set; }
	
	public global::GameEngine.SceneObject ContentParent { get; private set; }
	
	public global::TeacherDashboardText WhatsNextText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton LearnNowButton { get; private set; }
	
	public global::TeacherDashboardText LearnNowText { get; private set; }
	
	public global::GameEngine.SceneObject LockedButtonSceneObject { get; private set; }
	
	public global::GameEngine.UiText LearningElementsListText { get; private set; }
	
	public global::GameEngine.SceneObject ActivityImagePreview { get; private set; }
	
	public global::GameEngine.UiRect ActivityImagePreviewRectTransform { get; private set; }
	
	public global::GameEngine.UiPicture ActivityImage { get; private set; }
	
	public global::GameEngine.SceneObject ThumbnailEffect { get; private set; }
	
	public global::GameEngine.SceneObject WellDoneTextSceneObject { get; private set; }
}
