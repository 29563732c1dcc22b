using System;
using System.Numerics;
using Tech.Engine;

namespace Client.Activities.MushroomCollector.Particles;

/// <summary>The burst that goes out from the right bed when it is revealed.</summary>
public sealed class MushroomShockwave : Physical
{
    private const float LifetimeSeconds = 3.5f;

    private static MushroomShockwave? _master;

    private readonly MushroomActivity _activity;

    private MushroomShockwave(MushroomActivity activity) : base(activity) => _activity = activity;

    public override object PrefabKey => _activity.ActivityVariant.ShockwaveEffect;

    /// <summary>Creates the master that clones are made of. It loads with the activity.</summary>
    public static void Prepare(MushroomActivity activity) => _master = new MushroomShockwave(activity);

    public static MushroomShockwave SpawnAt(Vector3 position)
    {
        if (_master == null)
            throw new InvalidOperationException("MushroomShockwave has not been prepared, please ensure Prepare() is called prior this function.");
        var shockwave = (MushroomShockwave)_master.CloneInstantiate(position);
        shockwave.NewScheduleOncef(LifetimeSeconds, shockwave.Delete);
        return shockwave;
    }
}
