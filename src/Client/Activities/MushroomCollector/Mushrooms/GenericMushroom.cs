using System.Numerics;
using Sounds = Client.FMOD.Banks.Mushroom.sfx.Activities.Mushroom;

namespace Client.Activities.MushroomCollector.Mushrooms;

/// <summary>The plain mushroom.</summary>
public sealed class GenericMushroom : Mushroom
{
    private static GenericMushroom? _master;

    private bool _useNormalAppear = true;

    private GenericMushroom(MushroomActivity activity) : base(activity)
    {
    }

    public override object PrefabKey => Activity.ActivityVariant.MushroomGeneric;

    /// <summary>In a full bed, it must not take a tap on the special mushroom behind it.</summary>
    public override int ColliderPriority => 1;

    /// <summary>Creates the master that clones are made of. It loads with the activity.</summary>
    public static void Prepare(MushroomActivity activity) => _master = new GenericMushroom(activity);

    public static GenericMushroom Spawn(GardenBed gardenBed, double radiansPerSpawnArea, int index, bool primary) =>
        SpawnClone(_master!, gardenBed, radiansPerSpawnArea, index, primary);

    /// <summary>Puts a mushroom anywhere, at once and without a sound.</summary>
    public static GenericMushroom Spawn(Vector3 position, bool canInteract)
    {
        var master = _master!;
        var couldCollect = master.CanCollect;
        var usedNormalAppear = master._useNormalAppear;
        // Clones take over the values of the master.
        master.CanCollect = canInteract;
        master._useNormalAppear = false;
        var mushroom = SpawnClone(master, position);
        master.CanCollect = couldCollect;
        master._useNormalAppear = usedNormalAppear;
        return mushroom;
    }

    public void PlayDropSound() => Activity.Play(Sounds.Mushroomdrop);

    protected override void Appear()
    {
        if (_useNormalAppear)
            base.Appear();
    }
}
