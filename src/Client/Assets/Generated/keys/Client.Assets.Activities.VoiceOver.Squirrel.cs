///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.VoiceOver.Squirrel.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.Activities.VoiceOver;

public enum Squirrel
{
	LetsPlay,
	ICanPlayGuitarE,
	Howareyoutoday,
	CanYouFindMyPurpleMushroomQ,
	WereAllYourFriendsAtWrenfold,
	MushroomsLetsGetSomeMushrooms,
	HaveyoutalkedtoPebbin,
	ByeE,
}
