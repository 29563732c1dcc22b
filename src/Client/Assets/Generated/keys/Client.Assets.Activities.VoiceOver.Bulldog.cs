///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.VoiceOver.Bulldog.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.VoiceOver;

/// <summary>
/// Keys the bulldog's voice lines by their wording; Hellothere and ByeByeE also exist in Bat, but
/// ByeByeE is 8 here and 7 there.
/// </summary>
public enum Bulldog
{
	Hellothere,
	ImBromE,
	ImADog,
	Areyouhungry,
	Havesomefood,
	Doyoulikebananas1,
	Yum,
	HaveyoutalkedtoPipatoday,
	ByeByeE,
}
