///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.DigitalActivities.SameOrDifferent.UI.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.DigitalActivities.SameOrDifferent;

/// <summary>
/// Keys for a SameOrDifferent round item and the ready screen, which sits here under UI rather than
/// in a Physicals enum.
/// </summary>
public enum UI
{
	RoundItem,
	SameOrDifferentReadyScreen,
}
