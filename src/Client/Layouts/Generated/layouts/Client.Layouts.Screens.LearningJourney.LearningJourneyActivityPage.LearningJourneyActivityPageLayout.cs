///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.LearningJourney.LearningJourneyActivityPage.LearningJourneyActivityPageLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.LearningJourney.LearningJourneyActivityPage;

public class LearningJourneyActivityPageLayout
{
	public LearningJourneyActivityPageLayout(global::GameEngine.SceneObject root)
	{
		RectTransform = root.Get<global::GameEngine.UiRect>()!;
		ContentParent = root.Find("Parent")!;
		WhatsNextText = root.Find("Parent/WhatsNextText")!.Get<global::TeacherDashboardText>()!;
		LearnNowButton = root.Find("Parent/LearnNowButton")!.Get<global::EngineWidgets.TeacherDashboardButton>()!;
		LearnNowText = root.Find("Parent/LearnNowButton/LearnNow")!.Get<global::TeacherDashboardText>()!;
		LockedButtonSceneObject = root.Find("Parent/LockedButton")!;
		LearningElementsListText = root.Find("Parent/InfoSection/LearningElementsList")!.Get<global::GameEngine.UiText>()!;
		ActivityImagePreview = root.Find("ActivityImagePreview")!;
		ActivityImagePreviewRectTransform = root.Find("ActivityImagePreview")!.Get<global::GameEngine.UiRect>()!;
		ActivityImage = root.Find("ActivityImagePreview/ActivityImage")!.Get<global::GameEngine.UiPicture>()!;
		ThumbnailEffect = root.Find("ActivityImagePreview/ThumbnailEffect")!;
		WellDoneTextSceneObject = root.Find("WellDoneText")!;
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
