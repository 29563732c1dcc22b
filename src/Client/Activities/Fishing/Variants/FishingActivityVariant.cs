using System;
using Client.Entities.ActivityLauncher;

namespace Client.Activities.Fishing.Variants;

/// <summary>The asset keys of the templates with which a fishing hole is played.</summary>
public abstract class FishingActivityVariant : ActivityVariant
{
    public abstract object HUD { get; }

    public abstract object Pelican { get; }

    public abstract object Rod { get; }

    public abstract object Bait { get; }

    /// <summary>The fishing line.</summary>
    public abstract object String { get; }

    /// <summary>The answer bubble under a fish.</summary>
    public abstract object Bubble { get; }

    public abstract object GoldFish { get; }

    public abstract object EelFish { get; }

    /// <summary>An enumeration with one key for each kind of fish that carries an answer.</summary>
    public abstract Type GenericFishGroup { get; }

    public abstract object ParticleSplash { get; }

    public abstract object ParticleBubbles { get; }

    public abstract object ParticleEelEffect { get; }

    public abstract object ParticleFishPerfect { get; }

    public abstract object ParticleSparkles { get; }

    public abstract object ParticleSplashWithRipple { get; }

    public abstract object ParticleHitPerfect { get; }

    public abstract object ParticleHitSweet { get; }

    public abstract object ParticleOtterEat { get; }

    public abstract object ParticlePelicanEat { get; }

    public abstract object ParticlePelicanPerfect { get; }

    public abstract object ParticlePelicanReject { get; }

    /// <summary>The effect that marks a fish when it is tapped.</summary>
    public abstract object ParticleFishActivateEffect { get; }

    public abstract object ParticleFishFailEffect { get; }

    public abstract object ParticleWowTrailSmall { get; }

    public abstract object ParticleWowTrailBig { get; }
}
