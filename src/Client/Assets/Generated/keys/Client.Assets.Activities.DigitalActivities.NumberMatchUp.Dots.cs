///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.DigitalActivities.NumberMatchUp.Dots.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.DigitalActivities.NumberMatchUp;

/// <summary>
/// Fifteen dot keys whose value is one less than the number in the name: Dot1 is 0 and Dot15 is 14.
/// </summary>
public enum Dots
{
	Dot1,
	Dot2,
	Dot3,
	Dot4,
	Dot5,
	Dot6,
	Dot7,
	Dot8,
	Dot9,
	Dot10,
	Dot11,
	Dot12,
	Dot13,
	Dot14,
	Dot15,
}
