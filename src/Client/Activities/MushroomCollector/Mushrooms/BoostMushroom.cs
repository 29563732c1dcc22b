using System;
using Client.Activities.MushroomCollector.Abilities;
using Client.Physicals;
using Sounds = Client.FMOD.Banks.Mushroom.sfx.Activities.Mushroom;

namespace Client.Activities.MushroomCollector.Mushrooms;

/// <summary>The golden mushroom, which makes a collector run faster.</summary>
public sealed class BoostMushroom : PowerUpMushroom
{
    private BoostMushroom(MushroomActivity activity) : base(activity)
    {
    }

    /// <summary>Raised with this type when a boost mushroom is spawned.</summary>
    public static event Action<Type>? Spawned;

    public override object PrefabKey => Activity.ActivityVariant.MushroomBoost;

    /// <summary>Creates the master of the mushroom, which loads with the activity.</summary>
    public static void Prepare(MushroomActivity activity) => _ = new BoostMushroom(activity);

    public static BoostMushroom Spawn(GardenBed gardenBed, double radiansPerSpawnArea, int index, bool primary)
    {
        var mushroom = SpawnClone<BoostMushroom>(gardenBed, radiansPerSpawnArea, index, primary);
        Spawned?.Invoke(typeof(BoostMushroom));
        return mushroom;
    }

    public override void PlayPickupSound(Student student) => Activity.Play(Sounds.CollectMushroomGolden);

    protected override Ability CreateAbility() => new BoostByMushroom(Activity);
}
