///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.DigitalActivities.LetsCount.Physicals.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.DigitalActivities.LetsCount;

/// <summary>
/// Names the counting activity's assets as keys, with separate ones for its button, 1, and the
/// button for the other unit, 2.
/// </summary>
public enum Physicals
{
	BottomElement,
	LetsCountButton,
	LetsCountButtonOtherUnit,
	LetsCountReadyScreen,
}
