using System;
using System.Numerics;
using GameEngine;
using Tech.Engine;
using Tech.General;
using Sounds = Client.FMOD.Banks.Fishing.sfx.Activities.Fishing;

namespace Client.Activities.Fishing.Physicals;

/// <summary>Bobs below the rod, and swims to the fish that the child taps.</summary>
public sealed class Bait(FishingActivity activity) : Physical(activity)
{
    private const float Speed = 5;
    private const float Reach = 0.25f;
    private const float Bobbing = 0.05f;

    private Vector3 _restingPoint;

    /// <summary>Raised for every tap that counts, also for a second one on the same fish.</summary>
    public event Action<FishBase>? OnFishTapped;

    public event Action<FishBase>? FishReached;

    public override object PrefabKey => activity.ActivityVariant.Bait;

    /// <summary>Whether taps move it.</summary>
    public bool HaveControl { get; set; }

    /// <summary>The fish that it is heading for.</summary>
    public FishBase? FishOnHit { get; private set; }

    /// <summary>While there is one, only the fish that it names can be caught.</summary>
    public TutorialData? Tutorial { get; set; }

    public bool Accepts(FishBase fish) =>
        fish is { Tapable: true, IsFlying: false, IsDeleted: false } && (Tutorial == null || Tutorial.BaitThisFishOnly == fish);

    public void HitFish(FishBase fish)
    {
        if (!Accepts(fish))
            return;
        if (fish != FishOnHit)
        {
            FishOnHit?.SpeedUp();
            FishOnHit = fish;
            fish.SlowDown();
            activity.Play(Sounds.moving);
        }

        OnFishTapped?.Invoke(fish);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _restingPoint = Position;
        NewSchedule(1000, () => _restingPoint = OriginalPosition + new Vector3(Rand.NextFloat(-Bobbing, Bobbing), Rand.NextFloat(-Bobbing, Bobbing), 0));
        NewService().Tick += Move;
    }

    private void Move()
    {
        if (!HaveControl || FishOnHit is { IsDeleted: true } or { Tapable: false })
            FishOnHit = null;
        var goal = FishOnHit?.LineAnchor.Transform.Position ?? _restingPoint;
        Position = Vector3.Lerp(Position, goal, Math.Min(1, Speed * Clock.Delta));
        if (FishOnHit is not { } fish || Vector3.Distance(Position, goal) > Reach)
            return;
        FishOnHit = null;
        FishReached?.Invoke(fish);
    }

    /// <param name="BaitThisFishOnly">Null allows no fish at all.</param>
    public sealed record TutorialData(FishBase? BaitThisFishOnly);
}
