using System;
using Client.Activities.MushroomCollector.Abilities;
using Client.Activities.MushroomCollector.Particles;
using Client.Physicals;
using Sounds = Client.FMOD.Banks.Mushroom.sfx.Activities.Mushroom;

namespace Client.Activities.MushroomCollector.Mushrooms;

/// <summary>The golden mushroom, which makes one run faster.</summary>
public sealed class BoostMushroom : PowerUpMushroom
{
    private static BoostMushroom? _master;

    private BoostMushroom(MushroomActivity activity) : base(activity)
    {
    }

    /// <summary>Raised with this type for each one that comes up.</summary>
    public static event Action<Type>? Spawned;

    public override object PrefabKey => Activity.ActivityVariant.MushroomBoost;

    /// <summary>Creates the master that clones are made of, and all that the ability shows. They load with the activity.</summary>
    public static void Prepare(MushroomActivity activity)
    {
        _master = new BoostMushroom(activity);
        PowerupParticle.Prepare(activity);
    }

    public static BoostMushroom Spawn(GardenBed gardenBed, double radiansPerSpawnArea, int index, bool primary)
    {
        var mushroom = SpawnClone(_master!, gardenBed, radiansPerSpawnArea, index, primary);
        Spawned?.Invoke(typeof(BoostMushroom));
        return mushroom;
    }

    public override void PlayPickupSound(Student student) => Activity.Play(Sounds.CollectMushroomGolden);

    protected override Ability CreateAbility() => new BoostByMushroom(Activity);
}
