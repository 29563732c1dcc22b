/*
 * Runs a coin from its landing to its credit in the child's account. Once instantiated,
 * WaitForChild lets the coin bounce, waits until the avatar is in range and pulls the coin towards
 * it. Collect ends that wait and starts Vanish, which plays the effects, adds the coin, raises
 * Collected and deletes the coin. Other code may call Collect earlier, but only after
 * PostInstantiate, which sets the coroutine that it deletes.
 */
using System;
using System.Collections;
using System.Numerics;
using Client.Account;
using Client.Animations.Sequences.RewardCoinsAndItem.Physicals.Coin.CoinController;
using Client.Layouts.Sequences.RewardCoinsAndItem.Physicals.Coin.Coin;
using Client.Screens.Common;
using Tech.Engine;
using Tech.Flow;
using Tech.General;
using Velmont.Wrenfold.API.Models.Shared;
using Sparks = Client.Assets.Common.Effects;

namespace Client.Sequences.RewardCoinsOrItem.Physicals;

/// <summary>A coin that flies to the avatar when it comes near, and then goes to the child's account.</summary>
public sealed class CollectableCoin(Scope scope, float gravitateRange = CollectableCoin.DefaultGravitateRange) : ThrownReward(scope)
{
    public const float DefaultGravitateRange = 1;
    public const float CollectRange = 0.3f;

    private const float PullPerFrame = 0.02f;

    private CoinLayout _layout = null!;
    private Coroutine _waiting = null!;
    private bool _isBeingCollected;

    public event Action? Collected;

    public float GravitateRange { get; } = gravitateRange;

    public override object PrefabKey => Assets.Sequences.RewardCoinsAndItem.Physicals.Coin.Coin;

    protected override object[] Effects => [Sparks.CoinCollectGlowEffect, Sparks.CoinDisappearEffect];

    public override bool CanInteract() => false;

    public void Collect()
    {
        // A coin counts once: a second call while Vanish is playing would otherwise start it again
        // and add another coin.
        if (_isBeingCollected)
            return;
        _isBeingCollected = true;
        _waiting.Delete();
        NewCoroutine(Vanish);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        // Set before the coroutine starts, because WaitForChild needs the layout's animator.
        _layout = new CoinLayout(SceneObject);
        _waiting = NewCoroutine(WaitForChild);
    }

    private static void AddToAccount()
    {
        var flags = Pellora.WorldService!.FlagStore;
        // The coin is stored before the interface is looked up, so it counts even where no game
        // world interface is there to show it.
        flags.Set(InGameFlags.Coins, flags.GetValue(InGameFlags.Coins, 0) + 1);
        if (CommonUI.Instance is not CommonUIGameWorld ui)
            return;
        ui.PlayCollectCoinAnimation();
        ui.UpdateCoins();
    }

    private IEnumerator WaitForChild()
    {
        // Later attempts yield larger values: attempt 2 gives 1.5 up to 1.75.
        var landing = FindLanding(4, static attempt => 1 + 0.25f * attempt + Rand.NextFloat(0.25f), [.. Animals, .. Classmates]);
        yield return Bounce(_layout.CoinAnimAnimator, CoinControllerAnimations.CoinBounce, 1.2f, landing);
        while (Avatar.DistanceTo(Position) > GravitateRange)
            yield return null;
        // Each frame covers a larger share of the remaining way: 2 %, then 4 %, and from frame 50
        // all of it. With the avatar standing still at distance 1, the coin is at 0.98, then about
        // 0.94, and comes within 0.3 on frame 11. Walking out of the gravitate range no longer
        // stops it.
        for (var pull = PullPerFrame; Avatar.DistanceTo(Position) > CollectRange; pull += PullPerFrame)
        {
            Position = Vector3.Lerp(Position, Avatar.Player.Position, Math.Min(pull, 1));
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
        AddToAccount();
        // Raised after the account has grown and before the coin is deleted, so listeners find the
        // new total and a coin that still exists.
        Collected?.Invoke();
        Delete();
    }
}
