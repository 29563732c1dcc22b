///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.DigitalActivities.MatchUpSlices.UI.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.DigitalActivities.MatchUpSlices;

/// <summary>
/// Holds the one MatchUpSlices interface key, MatchupCard, which as value 0 is also the enum's
/// default.
/// </summary>
public enum UI
{
	MatchupCard,
}
