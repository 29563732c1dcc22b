namespace Client.Activities.Fishing.Physicals;

/// <summary>Sparkles around a fish. They load with the activity, but are not shown at present.</summary>
public sealed class Sparkles(FishingActivity activity) : FishParticle(activity)
{
    public override object PrefabKey => Variant.ParticleSparkles;

    /// <summary>Creates the master, which loads with the activity.</summary>
    public static void Prepare(FishingActivity activity) => _ = new Sparkles(activity);

    /// <summary>Not used at present.</summary>
    public static Sparkles SpawnAttach(FishBase fish) => SpawnAttach<Sparkles>(fish);
}
