using System;
using System.Numerics;
using Client.Activities.MushroomCollector.Abilities;

namespace Client.Activities.MushroomCollector.Mushrooms;

/// <summary>The mushroom that leaves a bomb where it stood, which lifts the other collectors into the air.</summary>
public sealed class BombMushroom : PowerUpMushroom
{
    private Vector3 _spawnPosition;

    private BombMushroom(MushroomActivity activity) : base(activity)
    {
    }

    /// <summary>Raised with this type when a bomb mushroom is spawned.</summary>
    public static event Action<Type>? Spawned;

    public override object PrefabKey => Activity.ActivityVariant.MushroomBomb;

    /// <summary>Creates the masters of the mushroom and of what its ability shows, which load with the activity.</summary>
    public static void Prepare(MushroomActivity activity)
    {
        _ = new BombMushroom(activity);
        TimeBomb.Prepare(activity);
    }

    public static BombMushroom Spawn(GardenBed gardenBed, double radiansPerSpawnArea, int index, bool primary)
    {
        var mushroom = SpawnClone<BombMushroom>(gardenBed, radiansPerSpawnArea, index, primary);
        mushroom._spawnPosition = mushroom.Position;
        Spawned?.Invoke(typeof(BombMushroom));
        return mushroom;
    }

    protected override Ability CreateAbility() => new TimeBomb(Activity, _spawnPosition);
}
