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

/// <summary>For a child who has cleared every level it rains coins in the hub, until the child leaves it or begins an activity.</summary>
public sealed class EndGameRewardSequence() : Scope(keepScreenActive: false)
{
    public const int MaxActiveCoins = 50;

    /// <summary>In the whole life of an account.</summary>
    public const int MaxCoinsCollected = 1000;

    /// <summary>On average.</summary>
    public const float CoinDropsPerSecond = 3;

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

    /// <summary>The sequence is made while the world still loads, and would cover the welcome screen with the icon.</summary>
    public override bool ShouldShowLoadingIcon => false;

    /// <summary>Draws a point from a sphere, and takes the nearest ground.</summary>
    /// <returns>Null if there is no ground within the range.</returns>
    public static Vector3? GetRandomNavMeshPosition(float range, Vector3 center)
    {
        var pitch = float.RadiansToDegrees(MathF.Asin(Rand.NextFloat(-1, 1)));
        var direction = Vector3.Transform(Vector3.UnitZ, Rotations.FromEuler(pitch, Rand.NextFloat(360), 0));
        var distance = MathF.Cbrt(Rand.NextFloat()) * range;
        return Navigation.NearestPoint(center + direction * distance, range, NavMeshMasks.AllAreas, out var ground) ? ground : null;
    }

    /// <summary>Takes away the trail, and all coins that were not collected.</summary>
    public void EndSequence()
    {
        ClearRewardObjects();
        Delete();
    }

    public void EndSequence(Area left) => EndSequence();

    public void EndSequence(ActivitySequence started) => EndSequence();

    /// <summary>Puts a coin where a meteor has fallen.</summary>
    public void SpawnCoin(Vector3 spawnPoint)
    {
        var coin = (CollectableCoin)_coinMaster.CloneInstantiate(spawnPoint);
        coin.Collected += OnCoinCollected;
        coin.Deleted += _ => OnCoinDeleted(coin);
        _rewardObjects.Add(coin);
    }

    /// <summary>Adds a coin to the child's account, and counts it towards the limit.</summary>
    public void OnCoinCollected()
    {
        Avatar.AddCoin();
        Pellora.WorldService!.FlagStore.Set(InGameFlags.EndGameCoins, ++_coinsCollected);
    }

    public void OnCoinDeleted(Physical coin)
    {
        _activeCoins--;
        _rewardObjects.Remove(coin);
    }

    /// <summary>Takes away all coins that were not collected.</summary>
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

        // That all levels are cleared is found out while the world still loads, or in the middle of an activity.
        while (GameWorldRuntime.Player is not { IsInstatiated: true } || AreaManager.Instance?.Current == null || AreaManager.InTransition)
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
        NewCoroutine(Shower);
    }

    private IEnumerator Shower()
    {
        _rainbowTrail.Instantiate();
        _rainbowTrail.SetParentAndReset(Avatar.Player.SceneObject);
        yield return StartDelay;
        while (Array.Exists(ShowerAreas, AreaManager.CurrentAreaIs) && _activeCoins + _coinsCollected < MaxCoinsCollected)
        {
            if (_activeCoins >= MaxActiveCoins || ScreenManager.Current is not GameWorldRuntime || FindTarget() is not { } target)
            {
                yield return null;
                continue;
            }

            _activeCoins++;
            ((MeteorCoin)_meteorMaster.CloneInstantiate(target)).OnImpact += SpawnCoin;
            yield return CoinDropDelay + Rand.NextFloat(-CoinDropRandomDelay, CoinDropRandomDelay);
        }
    }

    /// <summary>Tries one place near the avatar; none if the child could not walk there.</summary>
    private Vector3? FindTarget()
    {
        var legs = Avatar.Player.ActorController.Agent;
        return legs is { Enabled: true, IsOnMesh: true }
            && GetRandomNavMeshPosition(CoinShowerRange, Avatar.Player.Position) is { } target
            && legs.FindPath(target, _path) && _path.Status == NavPathStatus.Complete
                ? target
                : null;
    }
}
