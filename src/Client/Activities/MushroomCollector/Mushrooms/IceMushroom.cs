using System;
using Client.Activities.MushroomCollector.Abilities;
using Client.Physicals;
using Sounds = Client.FMOD.Banks.Mushroom.sfx.Activities.Mushroom;

namespace Client.Activities.MushroomCollector.Mushrooms;

/// <summary>The mushroom that freezes the other collectors.</summary>
public sealed class IceMushroom : PowerUpMushroom
{
    private IceMushroom(MushroomActivity activity) : base(activity)
    {
    }

    /// <summary>Raised with this type when an ice mushroom is spawned.</summary>
    public static event Action<Type>? Spawned;

    public override object PrefabKey => Activity.ActivityVariant.MushroomIce;

    /// <summary>Creates the masters of the mushroom and of what its ability shows, which load with the activity.</summary>
    public static void Prepare(MushroomActivity activity)
    {
        _ = new IceMushroom(activity);
        FrozenIce.Prepare(activity);
    }

    public static IceMushroom Spawn(GardenBed gardenBed, double radiansPerSpawnArea, int index, bool primary)
    {
        var mushroom = SpawnClone<IceMushroom>(gardenBed, radiansPerSpawnArea, index, primary);
        Spawned?.Invoke(typeof(IceMushroom));
        return mushroom;
    }

    public override void PlayPickupSound(Student student) => Activity.Play(Sounds.IceMushroom_Collect);

    protected override Ability CreateAbility() => new FrozenIce(Activity);
}
