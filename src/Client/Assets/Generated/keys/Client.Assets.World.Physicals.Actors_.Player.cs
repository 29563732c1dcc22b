///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Player.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World.Physicals.Actors_;

public enum Player
{
	/// <summary>
	/// Keys the player's animation controllers, one per context, plus the mouth curves;
	/// StudentAlphabetPhonicsAnimController is 0, so an unset field does not mean the general
	/// StudentAnimController.
	/// </summary>
	StudentAlphabetPhonicsAnimController,
	StudentAnimController,
	StudentArtClassAnimController,
	StudentFireworkAnimController,
	StudentFishingAnimController,
	StudentHelloSongAnimController,
	StudentMushroomAnimController,
	StudentOldMacSongAnimController,
	StudentRewardHatAnimController,
	StudentRobotAnimController,
	StudentSpellfightingAnimController,
	StudentWardrobeAnimController,
	/// <summary>
	/// The only key here that is not an animation controller, so iterating the enum must skip value
	/// 12 when only controllers are wanted.
	/// </summary>
	MouthCurves,
}
