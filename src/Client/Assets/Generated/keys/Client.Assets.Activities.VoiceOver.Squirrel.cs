///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.VoiceOver.Squirrel.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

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
