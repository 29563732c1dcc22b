///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Common.Effects.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Common;

/// <summary>
/// Names effects shared across the game, such as coin, hat, NPC, player and teleport effects, with
/// values 0 to 20. Other namespaces also declare an Effects enum, so a file importing two of them
/// must qualify the name.
/// </summary>
public enum Effects
{
	ClapEffect,
	CoinCollectGlowEffect,
	CoinDisappearEffect,
	HammerEffect,
	HatDisappearEffect,
	HatFlyingTrailEffect,
	HatIdleSparkleEffect,
	HatIdleWearingSparkleEffect,
	HatMonkeyTakeOutEffect,
	MoleDustCloud,
	NPCInteractableEffect,
	NPCQuestEffect,
	ObjectAttentionParticle,
	PlayerLevelUpEffect,
	PlayerXPGainEffect,
	RainbowTrail,
	SmokePuff,
	SweatParticles,
	TeleportLandEffect,
	TeleportStartEffect,
	TypingEffect,
}
