namespace Client.Activities.Fishing.Physicals;

/// <summary>Sparkles around a fish.</summary>
public sealed class Sparkles(FishingActivity activity) : FishParticle(activity)
{
    private static Sparkles? _master;

    public override object PrefabKey => Variant.ParticleSparkles;

    /// <summary>Creates the master that clones are made of. It loads with the activity.</summary>
    public static void Prepare(FishingActivity activity) => _master = new Sparkles(activity);

    public static Sparkles SpawnAttach(FishBase fish) => SpawnAttach(_master!, fish);
}
