/*
 * Mirrors the slots of FishingActivityVariant, but holds settable references to templates where
 * that class returns asset keys. It does not derive from that class, so a slot added there is not
 * demanded here by the compiler, and the two lists must be kept alike by hand.
 */
using GameEngine;

namespace Client.Activities.Fishing.Variants;

/// <summary>The templates of a fishing hole as a data asset. Not used at present: the game has <see cref="FishingActivityVariant"/>.</summary>
public sealed class FishingActivityVariantSO : AuthoredAsset
{
    /// <summary>
    /// Like the other slots, null until it is assigned, so a reader has to allow for an empty one.
    /// </summary>
    public ObjectTemplate? HUD { get; set; }

    public ObjectTemplate? Pelican { get; set; }

    public ObjectTemplate? Rod { get; set; }

    public ObjectTemplate? Bait { get; set; }

    public ObjectTemplate? String { get; set; }

    public ObjectTemplate? Bubble { get; set; }

    public ObjectTemplate? GoldFish { get; set; }

    /// <summary>
    /// GenericFishGroup, which follows at this point in FishingActivityVariant, has no counterpart
    /// here.
    /// </summary>
    public ObjectTemplate? EelFish { get; set; }

    public ObjectTemplate? ParticleSplash { get; set; }

    public ObjectTemplate? ParticleBubbles { get; set; }

    public ObjectTemplate? ParticleEelEffect { get; set; }

    public ObjectTemplate? ParticleFishPerfect { get; set; }

    public ObjectTemplate? ParticleSparkles { get; set; }

    public ObjectTemplate? ParticleSplashWithRipple { get; set; }

    public ObjectTemplate? ParticleHitPerfect { get; set; }

    public ObjectTemplate? ParticleHitSweet { get; set; }

    public ObjectTemplate? ParticleOtterEat { get; set; }

    public ObjectTemplate? ParticlePelicanEat { get; set; }

    public ObjectTemplate? ParticlePelicanPerfect { get; set; }

    public ObjectTemplate? ParticlePelicanReject { get; set; }

    public ObjectTemplate? ParticleFishActivateEffect { get; set; }

    public ObjectTemplate? ParticleFishFailEffect { get; set; }

    public ObjectTemplate? ParticleWowTrailSmall { get; set; }

    public ObjectTemplate? ParticleWowTrailBig { get; set; }
}
