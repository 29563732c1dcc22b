using System.Numerics;
using Tech.Engine;

namespace Client.Activities.MushroomCollector.Abilities.Physicals;

/// <summary>A bomb that swells on the ground until it explodes.</summary>
public sealed class Bomb : Physical
{
    private readonly MushroomActivity _activity;

    private Bomb(MushroomActivity activity) : base(activity) => _activity = activity;

    public override object PrefabKey => _activity.ActivityVariant.Bomb;

    /// <summary>Creates the master, which loads with the activity.</summary>
    public static void Prepare(MushroomActivity activity) => _ = new Bomb(activity);

    public static Bomb Spawn(MushroomActivity activity, Vector3 position) => activity.CloneMaster<Bomb>(position);
}
