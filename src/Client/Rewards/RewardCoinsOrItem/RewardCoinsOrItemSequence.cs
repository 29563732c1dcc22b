using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Account;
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

    /// <summary>The time that the controls need to count up to the new number of coins.</summary>
    private const float CounterSeconds = 1.5f;

    /// <summary>The seconds that a present waits for a tap before it is opened for the player.</summary>
    private const float PresentPatienceSeconds = 12;

    private CollectableCoin _coinMaster = null!;
    private MysteryBox? _mysteryBoxMaster;
    private Sprite? _outfitSprite;
    private int _thrownCoins;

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

    /// <summary>
    /// Removes all coins and presents that lie about, and gives them to the player, as well as what the running sequence has not thrown yet. A child who has
    /// earned them should not lose them by going on.
    /// </summary>
    public static void ClearRewardObjects()
    {
        // A running sequence would throw the remaining coins in the next area.
        if (Instance != null)
            Latest!.GiveWhatIsNotThrown();
        RewardedPlayer.AddCoins(RewardObjects.Count(static reward => reward is CollectableCoin));
        foreach (var reward in RewardObjects.ToArray())
        {
            (reward as MysteryBox)?.GiveOutfit();
            reward.Delete();
        }

        RewardObjects.Clear();
    }

    public static void ClearRewardObjects(Area left) => ClearRewardObjects();

    public static void ClearRewardObjects(ActivitySequence started) => ClearRewardObjects();

    public static void RemoveRewardObject(Physical reward) => RewardObjects.Remove(reward);

    /// <summary>A routine that ends when nothing lies about any more. The player gets all coins at once, and presents after a while.</summary>
    public static IEnumerator CollectAll()
    {
        while (IsRunning)
            yield return null;
        var coins = RewardObjects.OfType<CollectableCoin>().ToArray();
        foreach (var coin in coins)
            coin.Collect();
        while (RewardObjects.Exists(static reward => reward is CollectableCoin))
            yield return null;
        // The child should see the counter rise before something covers it.
        if (coins.Length > 0)
            yield return CounterSeconds;

        // Opening a present is half the fun, so the child gets the chance to do it.
        var patience = Clock.Game + PresentPatienceSeconds;
        while (RewardObjects.Find(static reward => reward is MysteryBox) is MysteryBox present)
        {
            // Opening it would show the main controls over a dialogue or a launcher's question.
            var isChildBusy = GameManager.PlayerIsInDialogue() || GameManager.IsLauncherAsking();
            if (Clock.Game > patience && present.CanBeOpened && !isChildBusy)
                present.Interact(RewardedPlayer.Player);
            yield return null;
        }
    }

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
        Pellora.WorldService!.RegisterOpenWork(this, GiveWhatIsNotThrown);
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
            var coin = Throw(_coinMaster, FullTurnDegrees / numberOfCoins * i);
            coin.Collected += OnCoinCollected;
            Pellora.WorldService!.RegisterOpenWork(coin, () => CollectAtOnce(coin));
            _thrownCoins++;
            yield return BetweenCoinsMs;
        }

        if (_mysteryBoxMaster == null)
            yield break;
        var present = Throw(_mysteryBoxMaster, Rand.NextFloat(FullTurnDegrees));
        present.SetItem(outfit!, _outfitSprite!);
        Pellora.WorldService!.RegisterOpenWork(present, present.GiveOutfit);
    }

    /// <summary>Gives the player a coin that still lies about when the program ends.</summary>
    private static void CollectAtOnce(CollectableCoin coin)
    {
        coin.Delete();
        OnCoinCollected();
    }

    /// <summary>Gives the player the coins and the present that this sequence has not thrown yet, and ends it.</summary>
    private void GiveWhatIsNotThrown()
    {
        RewardedPlayer.AddCoins(numberOfCoins - _thrownCoins);
        if (outfit != null)
            GiveOutfit();
        Delete();
    }

    private void GiveOutfit() => PlayerOutfitsOwn.Instance[outfit!.Asset] = true;

    private static T Throw<T>(T master, float yaw) where T : Physical
    {
        var reward = master.Clone(RewardedPlayer.Player.Position, Rotations.FromEuler(0, yaw, 0));
        RewardObjects.Add(reward);
        reward.Deleted += _ => RemoveRewardObject(reward);
        return reward;
    }
}
