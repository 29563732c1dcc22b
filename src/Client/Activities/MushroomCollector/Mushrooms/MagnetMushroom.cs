using System;
using Client.Activities.MushroomCollector.Abilities;
using Client.Physicals;
using Settings = Client.Activities.MushroomCollector.MushroomActivitySettings;
using Sounds = Client.FMOD.Banks.Mushroom.sfx.Activities.Mushroom;

namespace Client.Activities.MushroomCollector.Mushrooms;

/// <summary>The mushroom that gives a collector a magnet for other mushrooms. It counts twice.</summary>
public sealed class MagnetMushroom : Mushroom
{
    private MagnetMushroom(MushroomActivity activity) : base(activity)
    {
    }

    /// <summary>Raised with this type when a magnet mushroom is spawned.</summary>
    public static event Action<Type>? Spawned;

    public override object PrefabKey => Activity.ActivityVariant.MushroomMagnet;

    public override int Value => Settings.MagnetScore;

    /// <summary>Creates the master, which loads with the activity.</summary>
    public static void Prepare(MushroomActivity activity) => _ = new MagnetMushroom(activity);

    public static MagnetMushroom Spawn(GardenBed gardenBed, double radiansPerSpawnArea, int index, bool primary)
    {
        var mushroom = SpawnClone<MagnetMushroom>(gardenBed, radiansPerSpawnArea, index, primary);
        Spawned?.Invoke(typeof(MagnetMushroom));
        return mushroom;
    }

    public override void PlayPickupSound(Student student) => Activity.Play(Sounds.MagnetMushroom_Collect);

    protected override Ability CreateAbility() => new Magnet(Activity);
}
