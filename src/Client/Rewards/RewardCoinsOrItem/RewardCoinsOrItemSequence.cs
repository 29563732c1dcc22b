using System.Collections;
using System.Collections.Generic;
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

/// <summary>The reward after an activity: a coin for each correct answer, and sometimes a present, which the player collects in the world.</summary>
public sealed class RewardCoinsOrItemSequence(int numberOfCoins, OutfitData? outfit) : SequenceScope<RewardCoinsOrItemSequence>(keepScreenActive: true)
{
    public const float ChanceOfGettingMysteryBox = 0.2f;

    private const int BetweenCoinsMs = 200;
    private const float ReachMetres = 1;
    private const float FullTurnDegrees = 360;

    private CollectableCoin _coinMaster = null!;
    private MysteryBox? _mysteryBoxMaster;
    private Sprite? _outfitSprite;

    /// <summary>The coins and presents of all sequences that have not been collected.</summary>
    public static List<Physical> RewardObjects { get; } = [];

    /// <summary>Rewards an activity's result, if there is one.</summary>
    public static void TryRun(ActivityMainLoop.ActivityResult? result)
    {
        if (result == null)
            return;
        var owned = PlayerOutfitsOwn.Instance;
        var getsBox = result.ShouldGiveMysteryBox && Rand.NextBool(ChanceOfGettingMysteryBox) && owned.AreItemsAvailableToBuy();
        _ = new RewardCoinsOrItemSequence(result.CorrectAnswers, getsBox ? owned.GetRandomOutfit() : null);
    }

    /// <summary>Throws three to five coins, and a present if there is an outfit that the player does not own.</summary>
    public static void DebugPreview()
    {
        var owned = PlayerOutfitsOwn.Instance;
        _ = new RewardCoinsOrItemSequence(Rand.NextInt(3, 6), owned.AreItemsAvailableToBuy() ? owned.GetRandomOutfit() : null);
    }

    /// <summary>Removes all coins and presents that have not been collected.</summary>
    public static void ClearRewardObjects()
    {
        // A running sequence would throw the remaining coins in the next area.
        Instance?.Delete();
        foreach (var reward in RewardObjects.ToArray())
            reward.Delete();
        RewardObjects.Clear();
    }

    public static void ClearRewardObjects(Area left) => ClearRewardObjects();

    public static void ClearRewardObjects(ActivitySequence started) => ClearRewardObjects();

    public static void RemoveRewardObject(Physical reward) => RewardObjects.Remove(reward);

    /// <summary>Adds a coin to the account.</summary>
    public static void OnCoinCollected() => RewardedPlayer.AddCoins(1);

    /// <summary>Returns a coin or present within a range, or null. If there are several, it is the oldest and not the nearest one.</summary>
    public static Physical? GetNearestRewardObject(Actor actor, float range) =>
        RewardObjects.Find(reward => Vector3.Distance(reward.Position, actor.Position) <= range);

    /// <summary>Collects or opens a reward within an actor's reach. The player receives it, whoever the actor is.</summary>
    /// <returns>Whether there was a reward.</returns>
    public static bool DealWithRewardObject(Actor actor)
    {
        var reward = GetNearestRewardObject(actor, ReachMetres);
        (reward as CollectableCoin)?.Collect();
        (reward as MysteryBox)?.Interact(RewardedPlayer.Player);
        return reward != null;
    }

    protected override void CreatePhysicals()
    {
        // Clones belong to the scope of their master, and must outlive this sequence.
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
            Throw(_coinMaster, FullTurnDegrees / numberOfCoins * i).Collected += OnCoinCollected;
            yield return BetweenCoinsMs;
        }

        if (_mysteryBoxMaster != null)
            Throw(_mysteryBoxMaster, Rand.NextFloat(FullTurnDegrees)).SetItem(outfit!, _outfitSprite!);
    }

    private static T Throw<T>(T master, float yaw) where T : Physical
    {
        var reward = master.Clone(RewardedPlayer.Player.Position, Rotations.FromEuler(0, yaw, 0));
        RewardObjects.Add(reward);
        reward.Deleted += _ => RemoveRewardObject(reward);
        return reward;
    }
}
