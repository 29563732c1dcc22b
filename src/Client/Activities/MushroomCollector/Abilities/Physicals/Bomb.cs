using System.Numerics;
using Tech.Engine;

namespace Client.Activities.MushroomCollector.Abilities.Physicals;

/// <summary>The bomb as it lies in the bed and swells.</summary>
public sealed class Bomb : Physical
{
    private readonly MushroomActivity _activity;

    private Bomb(MushroomActivity activity) : base(activity) => _activity = activity;

    public override object PrefabKey => _activity.ActivityVariant.Bomb;

    /// <summary>Creates the master, which loads with the activity.</summary>
    public static void Prepare(MushroomActivity activity) => _ = new Bomb(activity);

    public static Bomb Spawn(MushroomActivity activity, Vector3 position) => activity.CloneMaster<Bomb>(position);
}
