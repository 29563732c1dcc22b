namespace Client.Activities.Fishing.Physicals;

/// <summary>The glitter around a fish that was caught perfectly.</summary>
public sealed class FishPerfect(FishingActivity activity) : FishParticle(activity)
{
    private static FishPerfect? _master;

    public override object PrefabKey => Variant.ParticleFishPerfect;

    /// <summary>Creates the master that clones are made of. It loads with the activity.</summary>
    public static void Prepare(FishingActivity activity) => _master = new FishPerfect(activity);

    public static FishPerfect SpawnAttach(FishBase fish) => SpawnAttach(_master!, fish);
}
