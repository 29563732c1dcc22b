///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.LearningJourney.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.Screens;

public enum LearningJourney
{
	LearningContentIcon,
	LearningJourneyActivityPage,
	LearningJourneyFinalPage,
	LearningJourneyInfoPage,
	LearningJourneyProgressionDot,
	LearningJourneyUI,
}
