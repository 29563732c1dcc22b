using System;
using System.Collections.Generic;
using System.Numerics;
using Client.Activities.MushroomCollector.Abilities;
using Client.Physicals;
using Tech.Engine;

namespace Client.Activities.MushroomCollector.Particles;

/// <summary>The effect that surrounds a collector while an ability lasts.</summary>
public sealed class PowerupParticle : Physical
{
    /// <summary>The time after which the effect of a mushroom's boost gets its trail. The kickstart's effect has one from the start.</summary>
    private const int TrailDelayMs = 1000;

    private static readonly Vector3 MiddleOfBody = new(0, 0.555f, 0);

    /// <summary>The masters by the type of their ability. All have this class, so the scope could not tell them apart.</summary>
    private static Dictionary<Type, PowerupParticle> _masters = [];

    private readonly object _customPrefabKey;

    private PowerupParticle(MushroomActivity activity, object prefabKey) : base(activity) => _customPrefabKey = prefabKey;

    public override object PrefabKey => _customPrefabKey;

    /// <summary>Creates the masters. They load with the activity.</summary>
    public static void Prepare(MushroomActivity activity) => _masters = new Dictionary<Type, PowerupParticle>
    {
        [typeof(BoostKickstart)] = new(activity, activity.ActivityVariant.KickstartPowerupEffect),
        [typeof(BoostByMushroom)] = new(activity, activity.ActivityVariant.BoostPowerupEffect),
        [typeof(Magnet)] = new(activity, activity.ActivityVariant.MagnetPowerupEffect),
    };

    /// <summary>Forgets the masters, which would keep the whole activity in memory.</summary>
    public static void Clear() => _masters = [];

    public static PowerupParticle SpawnAndAttach(Student student, Type abilityType)
    {
        if (!_masters.TryGetValue(abilityType, out var master))
            throw new InvalidOperationException($"There is no PowerupParticle for {abilityType} supported at the moment. Please add one for yourself.");
        var particle = master.Clone();
        particle.SetParentAndReset(student.Transform);
        particle.LocalPosition = MiddleOfBody;
        if (abilityType == typeof(BoostByMushroom))
            particle.NewScheduleOnce(TrailDelayMs, particle.ShowTrail);
        return particle;
    }

    private void ShowTrail() => SceneObject.Require("Trail").Active = true;
}
