///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.VoiceOver.Bat.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.VoiceOver;

/// <summary>
/// Keys the bat's voice lines by their wording, from Hellothere at 0 to ByeByeE at 7; the order is
/// not a script to play through.
/// </summary>
public enum Bat
{
	Hellothere,
	ICanFlyE,
	HelloImFlitch,
	Letsgotoplayanewgame,
	LookOverThereE,
	HiHelpMeWithTheFireworks,
	HaveyoutalkedtoCorratoday,
	ByeByeE,
}
