///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.ActivityLaunchers.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World.Physicals;

public enum ActivityLaunchers
{
	/// <summary>
	/// Keys the activity launchers placed under World.Physicals, numbered 0 to 24 in declaration
	/// order; a new launcher inserted alphabetically shifts every later value.
	/// </summary>
	ArtClassLauncher,
	FireworksLauncher,
	FishingCaveLauncher,
	FishingIceLakeLauncher,
	FishingWorldLauncher,
	MonsterGardenLauncher,
	MonsterKitchenLauncher,
	MushroomBarnLauncher,
	MushroomBeachLauncher,
	MushroomCaveLauncher,
	MushroomGreenhouseLauncher,
	MushroomWorldLauncher,
	/// <summary>
	/// Digits inside these names are unrelated to the values: NR12345Launcher is 12 and
	/// NR5ducksLauncher is 13, by position.
	/// </summary>
	NR12345Launcher,
	NR5ducksLauncher,
	NRAllTheFishLauncher,
	NRBusLauncher,
	NRHappyLauncher,
	NRHeadLauncher,
	NRMonkeyLauncher,
	NRRainbowLauncher,
	NRSpiderLauncher,
	NRStarLauncher,
	RobotTalkLauncher,
	SongsActivityLauncher,
	StorybookActivityLauncher,
}
