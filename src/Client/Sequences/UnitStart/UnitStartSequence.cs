/*
 * Plays a scene around the monkey: Run turns the avatar, attaches handlers to three cues of the
 * monkey's animation, starts that animation with a puff effect and yields its length. The banner
 * and the cheer are driven by the cues and not by Run, so their timing lies in the animation.
 * CreatePhysicals has to come first, since it makes the banner that the handlers use.
 */
using System.Collections;
using Client.Animations.World.Physicals.Actors.Monkey.MonkeyController;
using Client.Animations.World.Physicals.Actors.Player.StudentAnimController;
using Client.Physicals;
using Client.Physicals.Characters;
using Banner = Client.Sequences.UnitStart.Physicals.UnitStart;

namespace Client.Sequences.UnitStart;

/// <summary>The tutor conjures up the banner of a new unit, and the avatar cheers. It runs for whoever creates it; no flow of the game does.</summary>
public sealed class UnitStartSequence(Monkey monkey) : SequenceScope<UnitStartSequence>(keepScreenActive: false)
{
    private const Client.Assets.Common.Effects Puff = Client.Assets.Common.Effects.HatMonkeyTakeOutEffect;

    private Banner _unitStart = null!;

    public static string MakeUnitStateKey(int unitNumber) => $"DidStartForUnit{unitNumber}";

    /// <summary>The entry point is switched off: the routine ends at once.</summary>
    public static IEnumerator TryRun(Monkey monkey)
    {
        yield break;
    }

    protected override void CreatePhysicals()
    {
        _unitStart = new Banner(this);
        Effect.Initialize(this, Puff);
    }

    protected override IEnumerator Run()
    {
        yield return Avatar.Player.LookAt(GameCamera.Instance!.ControllerPosition, tween: true);
        // The handlers are attached before the animation starts, so that a cue at its very
        // beginning is not missed.
        On("unitstart_start", _ => _unitStart.Instantiate());
        On("unitstart_end", _ => _unitStart.Exit());
        On("kid_cheer", static _ => Avatar.Player.PlayAnimation(StudentAnimControllerAnimations.Cheer1));
        monkey.PlayAnimation(MonkeyControllerAnimations.BedroomUnitStart, crossfadeDuration: 0.2f);
        Effect.Spawn(this, Puff, monkey, deleteWhenFinished: true);
        yield return AnimationUtility.GetAnimationLength(monkey.ActorController.Animator, MonkeyControllerAnimations.BedroomUnitStart.Name);
    }

    private void On(string cue, System.Action<string> act)
    {
        var cues = monkey.SceneObject.Get<AnimationEventTrigger>()!;
        cues.AddEventTriggerListener(cue, act);
        // Removal needs the same delegate that was added. Without it the monkey, which comes from
        // outside, would keep calling handlers of a deleted sequence.
        Deleted += _ => cues.RemoveEventTriggerListener(cue, act);
    }
}
