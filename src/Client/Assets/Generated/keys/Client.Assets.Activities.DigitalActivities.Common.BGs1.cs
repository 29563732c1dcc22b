///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.DigitalActivities.Common.BGs1.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.DigitalActivities.Common;

/// <summary>
/// Names background assets as keys, numbered by position, so BgBlue3 is 0 and BgGreen2 is 1 despite
/// their digits.
/// </summary>
public enum BGs1
{
	BgBlue3,
	BgGreen2,
	BgOrange,
	BgPurple,
}
