using System.Numerics;
using Sounds = Client.FMOD.Banks.Mushroom.sfx.Activities.Mushroom;

namespace Client.Activities.MushroomCollector.Mushrooms;

/// <summary>The plain mushroom.</summary>
public sealed class GenericMushroom : Mushroom
{
    private bool _useNormalAppear = true;

    private GenericMushroom(MushroomActivity activity) : base(activity)
    {
    }

    public override object PrefabKey => Activity.ActivityVariant.MushroomGeneric;

    /// <summary>Creates the master, which loads with the activity.</summary>
    public static void Prepare(MushroomActivity activity) => _ = new GenericMushroom(activity);

    public static GenericMushroom Spawn(GardenBed gardenBed, double radiansPerSpawnArea, int index, bool primary) =>
        SpawnClone<GenericMushroom>(gardenBed, radiansPerSpawnArea, index, primary);

    /// <summary>Puts a full-grown mushroom anywhere, without a sound.</summary>
    public static GenericMushroom Spawn(MushroomActivity activity, Vector3 position, bool canInteract)
    {
        var master = activity.FindMaster<GenericMushroom>()!;
        var couldCollect = master.CanCollect;
        var usedNormalAppear = master._useNormalAppear;

        // A clone copies these values from its master, and needs them as soon as it is instantiated.
        master.CanCollect = canInteract;
        master._useNormalAppear = false;
        var mushroom = SpawnClone<GenericMushroom>(activity, position);
        master.CanCollect = couldCollect;
        master._useNormalAppear = usedNormalAppear;
        return mushroom;
    }

    /// <summary>Not used at present.</summary>
    public void PlayDropSound() => Activity.Play(Sounds.Mushroomdrop);

    protected override void Appear()
    {
        if (_useNormalAppear)
            base.Appear();
    }
}
