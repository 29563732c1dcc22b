///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.LearningJourney.LearningJourneyFinalPage.LearningJourneyFinalPageLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.LearningJourney.LearningJourneyFinalPage;

/// <summary>
/// Binds the parts of a final page: two components on the root that deal with animation, a text,
/// and a button. All lookups happen once in the constructor, and later code reads the properties.
/// </summary>
public class LearningJourneyFinalPageLayout
{
	public LearningJourneyFinalPageLayout(global::GameEngine.SceneObject root)
	{
		LearningJourneyFinalPageAnimator = root.Get<global::GameEngine.Animator>()!;
		// The FMOD player is taken from the same object as the Animator, so both components must
		// stay on root.
		AnimationFMODPlayer = root.Get<global::Client.FMOD.AnimationEventFMODPlayer>()!;
		WhatsNextTextSceneObject = root.Require("WhatsNextText");
		WhatsNextText = root.Require("WhatsNextText").Get<global::TeacherDashboardText>()!;
		// The node's name ends in _Unlocked but the property drops that part, so search for the
		// path string when looking for it in the scene.
		EnterGWButton = root.Require("EnterGWButton_Unlocked").Get<global::EngineWidgets.TeacherDashboardButton>()!;
	}
	
	public global::GameEngine.Animator LearningJourneyFinalPageAnimator { get; private set; }
	
	public global::Client.FMOD.AnimationEventFMODPlayer AnimationFMODPlayer { get; private set; }
	
	public global::GameEngine.SceneObject WhatsNextTextSceneObject { get; private set; }
	
	public global::TeacherDashboardText WhatsNextText { get; private set; }
	
	public global::EngineWidgets.TeacherDashboardButton EnterGWButton { get; private set; }
}
