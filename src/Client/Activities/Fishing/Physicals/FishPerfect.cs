namespace Client.Activities.Fishing.Physicals;

/// <summary>The glitter around a fish that was caught perfectly.</summary>
public sealed class FishPerfect(FishingActivity activity) : FishParticle(activity)
{
    public override object PrefabKey => Variant.ParticleFishPerfect;

    /// <summary>Creates the master, which loads with the activity.</summary>
    public static void Prepare(FishingActivity activity) => _ = new FishPerfect(activity);

    public static FishPerfect SpawnAttach(FishBase fish) => SpawnAttach<FishPerfect>(fish);
}
