using System;
using System.Collections;
using Client.Animations.World.Physicals.Actors.Monkey.MonkeyController;
using Client.Animations.World.Physicals.Actors.Player.StudentAnimController;
using Client.Physicals;
using Client.Physicals.Characters;
using Banner = Client.Sequences.UnitStart.Physicals.UnitStart;

namespace Client.Sequences.UnitStart;

/// <summary>The sequence in which the tutor reveals the banner of a new unit and the avatar cheers. Not used at present.</summary>
public sealed class UnitStartSequence(Monkey monkey) : SequenceScope<UnitStartSequence>(keepScreenActive: false)
{
    private const Client.Assets.Common.Effects Puff = Client.Assets.Common.Effects.HatMonkeyTakeOutEffect;

    private Banner _unitStart = null!;

    /// <summary>Whether the sequence has loaded and is running. Not used at present.</summary>
    public static new bool IsRunning => Instance != null;

    /// <summary>Not used at present.</summary>
    public static string MakeUnitStateKey(int unitNumber) => $"DidStartForUnit{unitNumber}";

    /// <summary>Does nothing, because the sequence is disabled.</summary>
    public static IEnumerator TryRun(Monkey monkey)
    {
        yield break;
    }

    /// <summary>Shows the banner.</summary>
    public void UnitStartStart(string cue) => _unitStart.Instantiate();

    /// <summary>Hides the banner, if it is visible.</summary>
    public void UnitStartEnd(string cue) => _unitStart.Exit();

    public void KidCheer(string cue) => RewardedPlayer.Player.PlayAnimation(StudentAnimControllerAnimations.Cheer1);

    protected override void CreatePhysicals()
    {
        _unitStart = new Banner(this);
        Effect.Initialize(this, Puff);
    }

    protected override IEnumerator Run()
    {
        yield return RewardedPlayer.Player.LookAt(GameCamera.Instance!.ControllerPosition, tween: true);
        Listen("unitstart_start", UnitStartStart);
        Listen("unitstart_end", UnitStartEnd);
        Listen("kid_cheer", KidCheer);
        monkey.PlayAnimation(MonkeyControllerAnimations.BedroomUnitStart, crossfadeDuration: Actor.UsualCrossfadeSeconds);
        Effect.Spawn(this, Puff, monkey, deleteWhenFinished: true);
        yield return AnimationUtility.GetAnimationLength(monkey.ActorController.Animator, MonkeyControllerAnimations.BedroomUnitStart.Name);
    }

    /// <summary>Handles an event of the tutor's animation until the sequence ends.</summary>
    private void Listen(string cue, Action<string> listener)
    {
        var trigger = monkey.SceneObject.Get<AnimationEventTrigger>()!;
        trigger.AddEventTriggerListener(cue, listener);
        Deleted += _ => trigger.RemoveEventTriggerListener(cue, listener);
    }
}
