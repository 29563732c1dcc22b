using System;
using System.Collections;
using System.Numerics;
using Client.Layouts.Sequences.EndGameReward.Physicals.MeteorCoin;
using Tech.Engine;
using Tech.FMOD;

namespace Client.Sequences.EndGameReward.Physicals;

/// <summary>A coin that falls from the sky. Where it lands, a <see cref="RewardCoinsOrItem.Physicals.CollectableCoin"/> takes its place.</summary>
public sealed class MeteorCoin(Scope scope) : Physical(scope)
{
    /// <summary>The time from the impact to the deletion of the object, in which its particles fade, in seconds.</summary>
    public const float TimeToDeath = 1.5f;

    /// <summary>Raised with the position at which the coin has landed.</summary>
    public event Action<Vector3>? OnImpact;

    public override object PrefabKey => Assets.Sequences.EndGameReward_.Physicals.MeteorCoin;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        NewCoroutine(Fall);
    }

    private IEnumerator Fall()
    {
        var layout = new MeteorCoinLayout(SceneObject);
        FMODEvent.PlayOneShot(Scope, FMOD.Banks.GMSequence.sfx.Activities.GMSequence.Coinsparkle, Transform);
        yield return AnimationUtility.GetCurrentAnimationLength(layout.MeteorCoinAnimator);

        layout.SpawnParticle.Play();
        FMODEvent.PlayOneShot(Scope, FMOD.Banks.World.sfx.World._Misc_.sparklePuff, Transform);
        OnImpact?.Invoke(Position);
        layout.CoinRenderer.Enabled = false;
        layout.ShadowRenderer.Enabled = false;
        yield return TimeToDeath;
        Delete();
    }
}
