namespace Client.Activities.Fishing.Physicals;

/// <summary>The sparks around an eel. They load with the activity, but are not shown at present.</summary>
public sealed class EelEffect(FishingActivity activity) : FishParticle(activity)
{
    public override object PrefabKey => Variant.ParticleEelEffect;

    /// <summary>Creates the master, which loads with the activity.</summary>
    public static void Prepare(FishingActivity activity) => _ = new EelEffect(activity);

    /// <summary>Not used at present.</summary>
    public static EelEffect SpawnAttach(FishBase fish) => SpawnAttach<EelEffect>(fish);
}
