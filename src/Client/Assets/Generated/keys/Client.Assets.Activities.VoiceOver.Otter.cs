///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.VoiceOver.Otter.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.VoiceOver;

/// <summary>
/// Keys the otter's voice lines, worded ones at 0 to 8, then four Yet entries at 9 to 12 whose
/// number pairs skip, so they cannot be computed.
/// </summary>
public enum Otter
{
	TheSunIsHot,
	ILikeSwimmingE,
	WhosThereQ,
	ItsHotAndSunny,
	LetsPlayAGameTogetherE,
	Wow,
	Letsfish,
	HaveyoutalkedtoTunnicktoday,
	ByeByeE,
	Yet1_5,
	Yet1_7,
	Yet2_3,
	Yet2_7,
}
