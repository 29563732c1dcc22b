using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Client.Account;
using Client.Activities;
using Client.Areas;
using Client.Entities.ActivityLauncher;
using Client.Physicals;
using Client.Screens;
using Client.Sequences.EndGameReward.Physicals;
using Client.Sequences.RewardCoinsOrItem.Physicals;
using GameEngine;
using Tech.Engine;
using Tech.General;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Sequences.EndGameReward;

/// <summary>A shower of coins in the hub for a player who has completed all levels. It ends when the player leaves or starts an activity.</summary>
public sealed class EndGameRewardSequence() : Scope(keepScreenActive: false)
{
    /// <summary>The maximum number of coins that exist at the same time.</summary>
    public const int MaxActiveCoins = 50;

    /// <summary>The maximum number of coins that an account can ever collect in this way.</summary>
    public const int MaxCoinsCollected = 1000;

    /// <summary>The average number of falling coins per second.</summary>
    public const float CoinDropsPerSecond = 3;

    // Delays are in seconds, ranges in metres.
    private const float CoinDropDelay = 1 / CoinDropsPerSecond;
    private const float CoinDropRandomDelay = 0.25f;
    private const float CoinShowerRange = 5;
    private const float StartDelay = 0.8f;
    private const float CoinMagnetRange = 2.5f;

    private static readonly AreaNames[] ShowerAreas = [AreaNames.World];

    private readonly List<Physical> _rewardObjects = [];
    private readonly NavPath _path = new();
    private CollectableCoin _coinMaster = null!;
    private MeteorCoin _meteorMaster = null!;
    private PhysicalGeneric _rainbowTrail = null!;
    private int _activeCoins;
    private int _coinsCollected = Pellora.WorldService!.FlagStore.GetValue(InGameFlags.EndGameCoins, 0);

    /// <summary>Always false, because the sequence can load behind the welcome screen, which the icon would cover.</summary>
    public override bool ShouldShowLoadingIcon => false;

    /// <summary>Picks a random point in a sphere, and returns the nearest point on the navmesh, or null if there is none within the range.</summary>
    public static Vector3? GetRandomNavMeshPosition(float range, Vector3 center)
    {
        var pitch = float.RadiansToDegrees(MathF.Asin(Rand.NextFloat(-1, 1)));
        var direction = Vector3.Transform(Vector3.UnitZ, Rotations.FromEuler(pitch, Rand.NextFloat(360), 0));
        var distance = MathF.Cbrt(Rand.NextFloat()) * range;
        return Navigation.NearestPoint(center + direction * distance, range, NavMeshMasks.AllAreas, out var ground) ? ground : null;
    }

    /// <summary>Ends the shower, and removes the rainbow trail and all coins that have not been collected.</summary>
    public void EndSequence()
    {
        ClearRewardObjects();
        Delete();
    }

    public void EndSequence(Area left) => EndSequence();

    public void EndSequence(ActivitySequence started) => EndSequence();

    /// <summary>Creates a collectable coin where a falling one has landed.</summary>
    public void SpawnCoin(Vector3 spawnPoint)
    {
        var coin = _coinMaster.Clone(spawnPoint);
        coin.Collected += OnCoinCollected;
        coin.Deleted += _ => OnCoinDeleted(coin);
        _rewardObjects.Add(coin);
    }

    /// <summary>Adds a coin to the account, and counts it towards <see cref="MaxCoinsCollected"/>.</summary>
    public void OnCoinCollected()
    {
        RewardedPlayer.AddCoins(1);
        _coinsCollected++;
        Pellora.WorldService!.FlagStore.Set(InGameFlags.EndGameCoins, _coinsCollected);
    }

    public void OnCoinDeleted(Physical coin)
    {
        _activeCoins--;
        _rewardObjects.Remove(coin);
    }

    /// <summary>Removes all coins that have landed and have not been collected.</summary>
    public void ClearRewardObjects()
    {
        foreach (var coin in _rewardObjects.ToArray())
            coin.Delete();
    }

    public void ResetCoinsCollected() => _coinsCollected = 0;

    public void SetCoinsToMax() => _coinsCollected = MaxCoinsCollected;

    protected override void CreatePhysicals()
    {
        _coinMaster = new CollectableCoin(this, CoinMagnetRange);
        _meteorMaster = new MeteorCoin(this);
        _rainbowTrail = new PhysicalGeneric(this, Client.Assets.Common.Effects.RainbowTrail);
    }

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();

        // The sequence can be created during a change of areas, or while the world is still loading.
        while (GameWorldRuntime.PlayerOrNull is not { IsInstatiated: true } || AreaManager.Instance?.Current == null || AreaManager.InTransition)
            yield return null;
    }

    protected override void PostLoad()
    {
        var areas = AreaManager.Instance!;
        var activities = ActivityManager.Instance!;
        areas.AreaExited += EndSequence;
        activities.ActivityStarted += EndSequence;
        Deleted += _ =>
        {
            areas.AreaExited -= EndSequence;
            activities.ActivityStarted -= EndSequence;
        };
        NewCoroutine(DropCoins);
    }

    private IEnumerator DropCoins()
    {
        _rainbowTrail.Instantiate();
        _rainbowTrail.SetParentAndReset(RewardedPlayer.Player.SceneObject);
        yield return StartDelay;
        while (Array.Exists(ShowerAreas, AreaManager.CurrentAreaIs) && _activeCoins + _coinsCollected < MaxCoinsCollected)
        {
            if (_activeCoins >= MaxActiveCoins || ScreenManager.Current is not GameWorldRuntime || FindTarget() is not { } target)
            {
                yield return null;
                continue;
            }

            _activeCoins++;
            _meteorMaster.Clone(target).OnImpact += SpawnCoin;
            yield return CoinDropDelay + Rand.NextFloat(-CoinDropRandomDelay, CoinDropRandomDelay);
        }
    }

    /// <summary>Picks a random point near the player. Returns null if the player can't walk there.</summary>
    private Vector3? FindTarget()
    {
        var agent = RewardedPlayer.Player.ActorController.Agent;
        if (agent is not { Enabled: true, IsOnMesh: true })
            return null;
        if (GetRandomNavMeshPosition(CoinShowerRange, RewardedPlayer.Player.Position) is not { } target)
            return null;
        return agent.FindPath(target, _path) && _path.Status == NavPathStatus.Complete ? target : null;
    }
}
