///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.VoiceOver.Squirrel.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.VoiceOver;

/// <summary>
/// Keys the squirrel's voice lines, worded ones at 0 to 7, then six Yet entries at 8 to 13; the
/// numbers in those names are not the values, as Yet1_4 is 9.
/// </summary>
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
	Yet1_2,
	Yet1_4,
	Yet1_6,
	Yet1_8,
	Yet2_5,
	Yet2_6,
}
