using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities;
using Client.Areas;
using Client.Entities.ActivityLauncher;
using Client.GameData.Common;
using Client.Physicals;
using Client.Screens;
using Client.Sequences.RewardCoinsOrItem.Physicals;
using GameEngine;
using Tech.Engine;
using Tech.General;

namespace Client.Sequences.RewardCoinsOrItem;

/// <summary>Bursts a coin for each right answer out of the avatar, and now and then a present. They lie about until the child gets them or leaves.</summary>
public sealed class RewardCoinsOrItemSequence(int numberOfCoins, OutfitData? outfit) : SequenceScope<RewardCoinsOrItemSequence>(keepScreenActive: true)
{
    public const float ChanceOfGettingMysteryBox = 0.2f;

    private const int BetweenCoinsMs = 200;
    private const float ArmsLength = 1;

    private CollectableCoin _coinMaster = null!;
    private MysteryBox? _mysteryBoxMaster;
    private Sprite? _outfitSprite;

    /// <summary>The coins and presents of all runs that still lie in the world.</summary>
    public static List<Physical> RewardObjects { get; } = [];

    public static void TryRun(ActivityMainLoop.ActivityResult? result)
    {
        if (result == null)
            return;
        var owned = PlayerOutfitsOwn.Instance;
        var getsBox = result.ShouldGiveMysteryBox && Rand.NextBool(ChanceOfGettingMysteryBox) && owned.AreItemsAvailableToBuy();
        _ = new RewardCoinsOrItemSequence(result.CorrectAnswers, getsBox ? owned.GetRandomOutfit() : null);
    }

    /// <summary>Throws three to five coins, and a present if any outfit is left to win.</summary>
    public static void DebugPreview()
    {
        var owned = PlayerOutfitsOwn.Instance;
        _ = new RewardCoinsOrItemSequence(Rand.NextInt(3, 6), owned.AreItemsAvailableToBuy() ? owned.GetRandomOutfit() : null);
    }

    public static void ClearRewardObjects()
    {
        // Whatever has not burst out yet would follow the child into the next place.
        Instance?.Delete();
        foreach (var reward in RewardObjects.ToArray())
            reward.Delete();
        RewardObjects.Clear();
    }

    public static void ClearRewardObjects(Area left) => ClearRewardObjects();

    public static void ClearRewardObjects(ActivitySequence started) => ClearRewardObjects();

    public static void RemoveRewardObject(Physical reward) => RewardObjects.Remove(reward);

    /// <summary>Gives the child the coins that still lie around, once the last of them has been thrown.</summary>
    public static IEnumerator CollectCoins()
    {
        while (IsRunning)
            yield return null;
        foreach (var coin in RewardObjects.OfType<CollectableCoin>().ToArray())
            coin.Collect();
    }

    /// <summary>Adds a coin to the child's account.</summary>
    public static void OnCoinCollected() => Avatar.AddCoin();

    /// <summary>The oldest reward within a distance.</summary>
    public static Physical? GetNearestRewardObject(Actor actor, float range) =>
        RewardObjects.Find(reward => Vector3.Distance(reward.Position, actor.Position) <= range);

    /// <summary>Gives the child a reward that somebody stands in front of.</summary>
    /// <returns>Whether there was one.</returns>
    public static bool DealWithRewardObject(Actor actor)
    {
        var reward = GetNearestRewardObject(actor, ArmsLength);
        (reward as CollectableCoin)?.Collect();
        (reward as MysteryBox)?.Interact(Avatar.Player);
        return reward != null;
    }

    protected override void CreatePhysicals()
    {
        // Copies join the scope of their master, and have to outlive this one.
        _coinMaster = SetDependant(new CollectableCoin(RuntimeInstance.Runtime!));
        if (outfit != null)
            _mysteryBoxMaster = SetDependant(new MysteryBox(RuntimeInstance.Runtime!));
    }

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();
        yield return _coinMaster.Load();
        if (outfit != null)
        {
            yield return _mysteryBoxMaster!.Load();
            yield return Asset.LoadAsync<Sprite>(outfit.IconObject, RuntimeInstance.Runtime, icon => _outfitSprite = icon);
        }

        while (AreaManager.InTransition)
            yield return null;
    }

    protected override IEnumerator Run()
    {
        var areas = AreaManager.Instance!;
        var activities = ActivityManager.Instance!;
        areas.AreaExited -= ClearRewardObjects;
        areas.AreaExited += ClearRewardObjects;
        activities.ActivityStarted -= ClearRewardObjects;
        activities.ActivityStarted += ClearRewardObjects;

        for (var i = 0; i < numberOfCoins; i++)
        {
            Throw(_coinMaster, 360f / numberOfCoins * i).Collected += OnCoinCollected;
            yield return BetweenCoinsMs;
        }

        if (_mysteryBoxMaster != null)
            Throw(_mysteryBoxMaster, Rand.NextFloat(360)).SetItem(outfit!, _outfitSprite!);
    }

    private static T Throw<T>(T master, float yaw) where T : Physical
    {
        var reward = (T)master.CloneInstantiate(Avatar.Player.Position, Rotations.FromEuler(0, yaw, 0));
        RewardObjects.Add(reward);
        reward.Deleted += _ => RemoveRewardObject(reward);
        return reward;
    }
}
