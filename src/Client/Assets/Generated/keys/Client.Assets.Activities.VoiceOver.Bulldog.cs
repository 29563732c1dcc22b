///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.VoiceOver.Bulldog.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.Activities.VoiceOver;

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
