using System;
using System.Numerics;
using Tech.Engine;

namespace Client.Activities.MushroomCollector.Particles;

/// <summary>The burst that goes out from the bed of the right answer when it is revealed.</summary>
public sealed class MushroomShockwave : Physical
{
    private const float LifetimeSeconds = 3.5f;

    private readonly MushroomActivity _activity;

    private MushroomShockwave(MushroomActivity activity) : base(activity) => _activity = activity;

    public override object PrefabKey => _activity.ActivityVariant.ShockwaveEffect;

    /// <summary>Creates the master, which loads with the activity.</summary>
    public static void Prepare(MushroomActivity activity) => _ = new MushroomShockwave(activity);

    public static MushroomShockwave SpawnAt(MushroomActivity activity, Vector3 position)
    {
        if (activity.FindMaster<MushroomShockwave>() == null)
            throw new InvalidOperationException("MushroomShockwave has not been prepared, please ensure Prepare() is called prior this function.");
        var shockwave = activity.CloneMaster<MushroomShockwave>(position);
        shockwave.NewScheduleOncef(LifetimeSeconds, shockwave.Delete);
        return shockwave;
    }
}
