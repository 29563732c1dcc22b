/*
 * Fills the template slots of FishingActivityVariant with one common set of asset keys. The holes
 * at the beach, in the cave, on the ice lake and in the world derive from it and override nothing,
 * so a change here reaches all four. A hole that must differ can override a single property in its
 * own class.
 */
using System;
using Client.Assets.Activities.Fishing;
using Client.Assets.Activities.Fishing.Physicals;

namespace Client.Activities.Fishing.Variants;

/// <summary>The templates that all fishing holes have in common.</summary>
public abstract class FishingActivityFishingHole : FishingActivityVariant
{
    public override object HUD => Client.Assets.Activities.Fishing.UIs.FishingHUD;

    /// <summary>
    /// Written in full because inside this class the bare name Pelican means this property, not the
    /// asset group.
    /// </summary>
    public override object Pelican => Client.Assets.Activities.Fishing.Physicals.Pelican.Pelican;

    public override object Rod => Rods.Rod;

    public override object Bait => Rods.Bait;

    public override object String => Rods.String;

    public override object Bubble => Misc.Bubble;

    public override object GoldFish => FishSpecial.GoldFish;

    public override object EelFish => FishSpecial.EelFish;

    /// <summary>
    /// Passes the enumeration type itself instead of one key, so a member added to FishRandom joins
    /// the group without a change here.
    /// </summary>
    public override Type GenericFishGroup => typeof(FishRandom);

    public override object ParticleSplash => Particles.Splash;

    public override object ParticleBubbles => Particles.Bubbles;

    public override object ParticleEelEffect => Particles.EelEffect;

    public override object ParticleFishPerfect => Particles.FishPerfect;

    public override object ParticleSparkles => Particles.Sparkles;

    public override object ParticleSplashWithRipple => Particles.SplashWithRipple;

    public override object ParticleHitPerfect => Particles.HitPerfect;

    public override object ParticleHitSweet => Particles.HitSweet;

    public override object ParticleOtterEat => Particles.OtterEat;

    public override object ParticlePelicanEat => Particles.PelicanEat;

    public override object ParticlePelicanPerfect => Particles.PelicanPerfect;

    public override object ParticlePelicanReject => Particles.PelicanReject;

    public override object ParticleFishActivateEffect => Particles.FishActivateEffect;

    public override object ParticleFishFailEffect => Particles.FishFailEffect;

    public override object ParticleWowTrailSmall => Particles.WowTrailSmall;

    public override object ParticleWowTrailBig => Particles.WowTrailBig;
}
