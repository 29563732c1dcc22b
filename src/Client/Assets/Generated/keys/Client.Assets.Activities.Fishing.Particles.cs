///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Fishing.Particles.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.Fishing;

/// <summary>
/// Particle keys for the Fishing activity, valued 0 to 21 in alphabetical order; a new key put in
/// its alphabetical place therefore shifts those after it, which matters wherever numbers are
/// stored.
/// </summary>
public enum Particles
{
	BigSplashes,
	Bubbles,
	EelEffect,
	FishActivateEffect,
	FishFailEffect,
	FishPerfect,
	FishSilhouetteSchoolEffect,
	FishSilhouetteStragglersEffect,
	HitPerfect,
	HitSweet,
	OtterEat,
	PelicanEat,
	PelicanPerfect,
	PelicanReject,
	Sparkles,
	Splash,
	SplashWithRipple,
	TreasureDouble,
	TreasureFish,
	TreasureTime,
	WowTrailBig,
	WowTrailSmall,
}
