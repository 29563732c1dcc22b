using System;
using Client.Activities.MushroomCollector.Abilities;
using Client.Physicals;
using Settings = Client.Activities.MushroomCollector.MushroomActivitySettings;
using Sounds = Client.FMOD.Banks.Mushroom.sfx.Activities.Mushroom;

namespace Client.Activities.MushroomCollector.Mushrooms;

/// <summary>The mushroom that makes the others come by themselves. It counts twice.</summary>
public sealed class MagnetMushroom : Mushroom
{
    private static MagnetMushroom? _master;

    private MagnetMushroom(MushroomActivity activity) : base(activity)
    {
    }

    /// <summary>Raised with this type for each one that comes up.</summary>
    public static event Action<Type>? Spawned;

    public override object PrefabKey => Activity.ActivityVariant.MushroomMagnet;

    public override int Value => Settings.MagnetScore;

    /// <summary>Creates the master that clones are made of. It loads with the activity.</summary>
    public static void Prepare(MushroomActivity activity) => _master = new MagnetMushroom(activity);

    public static MagnetMushroom Spawn(GardenBed gardenBed, double radiansPerSpawnArea, int index, bool primary)
    {
        var mushroom = SpawnClone(_master!, gardenBed, radiansPerSpawnArea, index, primary);
        Spawned?.Invoke(typeof(MagnetMushroom));
        return mushroom;
    }

    public override void PlayPickupSound(Student student) => Activity.Play(Sounds.MagnetMushroom_Collect);

    protected override Ability CreateAbility() => new Magnet(Activity);
}
