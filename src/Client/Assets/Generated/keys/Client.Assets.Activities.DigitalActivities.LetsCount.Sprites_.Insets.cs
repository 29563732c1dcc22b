///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.DigitalActivities.LetsCount.Sprites_.Insets.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.DigitalActivities.LetsCount.Sprites_;

/// <summary>
/// Inset bar keys following the colour order of Backgrounds, so InsetBarPink and BgPink both equal
/// 2; reordering one enum ends that match.
/// </summary>
public enum Insets
{
	InsetBarBlue,
	InsetBarGreen,
	InsetBarPink,
	InsetBarYellow,
}
