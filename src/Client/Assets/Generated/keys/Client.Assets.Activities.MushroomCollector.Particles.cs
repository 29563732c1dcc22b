///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.MushroomCollector.Particles.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.MushroomCollector;

/// <summary>
/// Ten particle keys for MushroomCollector, valued 0 to 9 by position; the activity's world objects
/// and interface pieces have separate enums that also start at 0.
/// </summary>
public enum Particles
{
	AirBombExplosion,
	IceCube,
	KickstartBoostEffect,
	MagnetPlayerParticleEffect,
	MegaphoneEffect,
	MushroomBoostEffect,
	MushroomShockwave,
	StunnedEffect,
	UpdraftEffect,
	VomitEffect,
}
