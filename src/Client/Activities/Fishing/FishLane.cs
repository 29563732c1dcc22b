using System.Collections.Generic;
using System.Numerics;
using Client.Activities.Fishing.Physicals;
using Tech.General;

namespace Client.Activities.Fishing;

/// <summary>A line under water along which fish swim to and fro.</summary>
public sealed class FishLane(FishingActivity activity, Vector3 spawnPoint1, Vector3 spawnPoint2, FishLane.Direction direction) : ActivityBeat(activity)
{
    private readonly List<FishBase> _fishList = [];
    private float _speed = Rand.NextFloat(FishingActivitySettings.FishSpeedMin, FishingActivitySettings.FishSpeedMax);

    /// <summary>The end at which fish enter.</summary>
    public enum Direction
    {
        Left = 0,
        Right = 1,
    }

    /// <summary>A copy of the list of fish in the lane.</summary>
    public List<FishBase> FishList => [.. _fishList];

    /// <summary>The speed of all fish in the lane, in metres a second. Not used at present.</summary>
    public float Speed
    {
        get => _speed;
        set
        {
            _speed = value;
            _fishList.ForEach(fish => fish.Speed = value);
        }
    }

    public void Add(FishBase fish)
    {
        fish.Speed = _speed;
        fish.SetActive(true);
        if (direction == Direction.Left)
            fish.Spawn(spawnPoint1, spawnPoint2, shortenDestination: true, rotateTweenEnabled: false);
        else
            fish.Spawn(spawnPoint2, spawnPoint1, shortenDestination: true, rotateTweenEnabled: false);
        fish.Deleted += _ => _fishList.Remove(fish);
        _fishList.Add(fish);
    }

    /// <summary>Sends all fish away. A special fish stays listed until it is deleted, so that no second one joins it.</summary>
    public void ClearGenericFish()
    {
        _fishList.ForEach(static fish => fish.Leaves(stopAll: true));
        _fishList.RemoveAll(static fish => !fish.IsSpecialFish);
    }
}
