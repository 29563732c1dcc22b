namespace Client.Activities.Fishing.Physicals;

/// <summary>The sparks around an eel.</summary>
public sealed class EelEffect(FishingActivity activity) : FishParticle(activity)
{
    private static EelEffect? _master;

    public override object PrefabKey => Variant.ParticleEelEffect;

    /// <summary>Creates the master that clones are made of. It loads with the activity.</summary>
    public static void Prepare(FishingActivity activity) => _master = new EelEffect(activity);

    public static EelEffect SpawnAttach(FishBase fish) => SpawnAttach(_master!, fish);
}
