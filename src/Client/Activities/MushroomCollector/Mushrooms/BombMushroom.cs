using System;
using System.Numerics;
using Client.Activities.MushroomCollector.Abilities;

namespace Client.Activities.MushroomCollector.Mushrooms;

/// <summary>The mushroom that leaves a bomb full of air where it stood.</summary>
public sealed class BombMushroom : PowerUpMushroom
{
    private static BombMushroom? _master;

    private Vector3 _spawnPosition;

    private BombMushroom(MushroomActivity activity) : base(activity)
    {
    }

    /// <summary>Raised with this type for each one that comes up.</summary>
    public static event Action<Type>? Spawned;

    public override object PrefabKey => Activity.ActivityVariant.MushroomBomb;

    /// <summary>Creates the master that clones are made of, and all that the ability shows. They load with the activity.</summary>
    public static void Prepare(MushroomActivity activity)
    {
        _master = new BombMushroom(activity);
        TimeBomb.Prepare(activity);
    }

    public static BombMushroom Spawn(GardenBed gardenBed, double radiansPerSpawnArea, int index, bool primary)
    {
        var mushroom = SpawnClone(_master!, gardenBed, radiansPerSpawnArea, index, primary);
        mushroom._spawnPosition = mushroom.Position;
        Spawned?.Invoke(typeof(BombMushroom));
        return mushroom;
    }

    protected override Ability CreateAbility() => new TimeBomb(Activity, _spawnPosition);
}
