using System;
using Client.Activities.MushroomCollector.Abilities;
using Client.Physicals;
using Sounds = Client.FMOD.Banks.Mushroom.sfx.Activities.Mushroom;

namespace Client.Activities.MushroomCollector.Mushrooms;

/// <summary>The mushroom that freezes the other collectors.</summary>
public sealed class IceMushroom : PowerUpMushroom
{
    private static IceMushroom? _master;

    private IceMushroom(MushroomActivity activity) : base(activity)
    {
    }

    /// <summary>Raised with this type for each one that comes up.</summary>
    public static event Action<Type>? Spawned;

    public override object PrefabKey => Activity.ActivityVariant.MushroomIce;

    /// <summary>Creates the master that clones are made of, and all that the ability shows. They load with the activity.</summary>
    public static void Prepare(MushroomActivity activity)
    {
        _master = new IceMushroom(activity);
        FrozenIce.Prepare(activity);
    }

    public static IceMushroom Spawn(GardenBed gardenBed, double radiansPerSpawnArea, int index, bool primary)
    {
        var mushroom = SpawnClone(_master!, gardenBed, radiansPerSpawnArea, index, primary);
        Spawned?.Invoke(typeof(IceMushroom));
        return mushroom;
    }

    public override void PlayPickupSound(Student student) => Activity.Play(Sounds.IceMushroom_Collect);

    protected override Ability CreateAbility() => new FrozenIce(Activity);
}
