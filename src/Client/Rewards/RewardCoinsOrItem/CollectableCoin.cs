using System;
using System.Collections;
using System.Numerics;
using Client.Animations.Sequences.RewardCoinsAndItem.Physicals.Coin.CoinController;
using Client.Layouts.Sequences.RewardCoinsAndItem.Physicals.Coin.Coin;
using Tech.Engine;
using Tech.Flow;
using Tech.General;
using Sparks = Client.Assets.Common.Effects;

namespace Client.Sequences.RewardCoinsOrItem.Physicals;

/// <summary>A coin that flies to the avatar when it is near. The creator of the coin adds it to the account.</summary>
public sealed class CollectableCoin(Scope scope, float gravitateRange = CollectableCoin.DefaultGravitateRange) : ThrownReward(scope)
{
    public const float DefaultGravitateRange = 1;

    /// <summary>The distance to the avatar at which the coin is collected, in metres.</summary>
    public const float CollectRange = 0.3f;

    /// <summary>
    /// In each frame, the coin moves by a fraction of its distance to the avatar. From frame to frame, the fraction grows by this. Tuned for 60
    /// frames a second.
    /// </summary>
    private const float PullPerFrame = 0.02f;

    private const int LandingAttempts = 4;
    private const float MinimumStrideMetres = 1;
    private const float ExtraStrideMetres = 0.25f;
    private const float BounceSpeedFactor = 1.2f;

    private CoinLayout _layout = null!;
    private Coroutine _waiting = null!;
    private bool _isBeingCollected;

    /// <summary>Raised when the coin has been collected, but not if it is removed first.</summary>
    public event Action? Collected;

    /// <summary>The distance at which the coin starts to fly to the avatar, in metres.</summary>
    public float GravitateRange { get; } = gravitateRange;

    public override object PrefabKey => Assets.Sequences.RewardCoinsAndItem.Physicals.Coin.Coin;

    protected override object[] Effects => [Sparks.CoinCollectGlowEffect, Sparks.CoinDisappearEffect];

    public override bool CanInteract() => false;

    public void Collect()
    {
        if (_isBeingCollected)
            return;
        _isBeingCollected = true;
        _waiting.Delete();
        NewCoroutine(Vanish);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new CoinLayout(SceneObject);
        _waiting = NewCoroutine(WaitForPlayer);
    }

    private static float StrideOf(int attempt) => MinimumStrideMetres + ExtraStrideMetres * attempt + Rand.NextFloat(ExtraStrideMetres);

    private IEnumerator WaitForPlayer()
    {
        var landing = FindLanding(LandingAttempts, StrideOf, [.. Npcs, .. Classmates]);
        yield return Bounce(_layout.CoinAnimAnimator, CoinControllerAnimations.CoinBounce, BounceSpeedFactor, landing);
        while (RewardedPlayer.DistanceTo(Position) > GravitateRange)
            yield return null;
        for (var pull = PullPerFrame; RewardedPlayer.DistanceTo(Position) > CollectRange; pull += PullPerFrame)
        {
            Position = Vector3.Lerp(Position, RewardedPlayer.Player.Position, Math.Min(pull, 1));
            yield return null;
        }

        Collect();
    }

    private IEnumerator Vanish()
    {
        AnimationUtility.Play(_layout.CoinAnimAnimator, CoinControllerAnimations.CoinCollect);
        Attach(Sparks.CoinCollectGlowEffect, _layout.CoinMeshTransform);
        yield return AnimationUtility.GetAnimationLength(_layout.CoinAnimAnimator, CoinControllerAnimations.CoinCollect.Name);
        Spawn(Sparks.CoinDisappearEffect, _layout.CoinMeshTransform.Position);
        Collected?.Invoke();
        Delete();
    }
}
