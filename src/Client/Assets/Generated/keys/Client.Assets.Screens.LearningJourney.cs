///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.LearningJourney.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Screens;

/// <summary>
/// Names the learning journey UI and its parts; the three page keys run alphabetically, activity 1,
/// final 2 and info 3, not in the order of a visit.
/// </summary>
public enum LearningJourney
{
	LearningContentIcon,
	LearningJourneyActivityPage,
	LearningJourneyFinalPage,
	LearningJourneyInfoPage,
	LearningJourneyProgressionDot,
	LearningJourneyUI,
}
