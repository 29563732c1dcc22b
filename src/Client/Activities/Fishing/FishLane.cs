using System.Collections.Generic;
using System.Numerics;
using Client.Activities.Fishing.Physicals;
using Tech.General;

namespace Client.Activities.Fishing;

/// <summary>A line under water along which fish swim to and fro.</summary>
public sealed class FishLane(FishingActivity activity, Vector3 left, Vector3 right, FishLane.Direction direction) : ActivityBeat(activity)
{
    private readonly List<FishBase> _fishList = [];
    private readonly float _speed = Rand.NextFloat(FishingActivitySettings.FishSpeedMin, FishingActivitySettings.FishSpeedMax);

    /// <summary>The end at which fish come in.</summary>
    public enum Direction
    {
        Left = 0,
        Right = 1,
    }

    public IReadOnlyList<FishBase> FishList => _fishList;

    public void Add(FishBase fish)
    {
        fish.Speed = _speed;
        fish.Spawn(direction == Direction.Left ? left : right, direction == Direction.Left ? right : left);
        fish.Deleted += _ => _fishList.Remove(fish);
        _fishList.Add(fish);
    }

    /// <summary>Sends all away. A special fish stays listed until it is gone, so that no second one comes.</summary>
    public void ClearGenericFish()
    {
        _fishList.ForEach(static fish => fish.Leaves());
        _fishList.RemoveAll(static fish => !fish.IsSpecialFish);
    }
}
