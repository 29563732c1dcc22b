///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.DigitalActivities.LetsCount.Sprites_.Backgrounds.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.DigitalActivities.LetsCount.Sprites_;

/// <summary>
/// Keys for the four LetsCount background colours, numbered by position from BgBlue = 0 to BgYellow
/// = 3; inserting one shifts later values.
/// </summary>
public enum Backgrounds
{
	BgBlue,
	BgGreen,
	BgPink,
	BgYellow,
}
