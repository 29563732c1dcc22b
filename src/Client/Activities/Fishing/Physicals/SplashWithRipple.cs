namespace Client.Activities.Fishing.Physicals;

/// <summary>A splash with a ring on the water.</summary>
public sealed class SplashWithRipple(FishingActivity activity) : Splash(activity)
{
    public override object PrefabKey => Variant.ParticleSplashWithRipple;
}
