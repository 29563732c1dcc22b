/*
 * Plays the closing scene, in which the rockets counted in the game's HUD are fired.
 * RunWowSequenceInternal moves the camera, turns the avatar, then launches the rockets at
 * intervals and waits for their flights. The HUD count, raised by FireworkGame for flawless
 * rounds, sets how many fly, and Cleanup deletes the HUD afterwards.
 */
using System.Collections;
using System.Numerics;
using Client.Activities.Firework.Physicals;
using GameEngine;
using Tech.General;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentFireworkAnimController.StudentFireworkAnimControllerAnimations;
using RocketMoves =
    Client.Animations.Activities.Firework.Physicals.FireworkRocketInternals.Animations.FireworkRocketController.FireworkRocketControllerAnimations;
using Spots = Client.Areas.Generated.ObservatoryAreaData.FireworkActivity;

namespace Client.Activities.Firework;

/// <summary>The child looks up, and the rockets that were won go off one after another.</summary>
public sealed class FireworkWowMoment(FireworkActivity activity) : ActivityWowMoment(activity)
{
    private const int BetweenRocketsMs = 300;
    private const float TurnSeconds = 1;

    private static readonly Quaternion TowardsTheSky = Rotations.FromEuler(0, 300, 0);

    /// <summary>The greatest distance in metres between a rocket's target and the sentence, along each axis.</summary>
    private static readonly Vector3 Scatter = new(8, 4, 4);

    private FireworkPlayer Child => activity.Game.Player;

    public override IEnumerator Cleanup()
    {
        activity.Game.Hud.Delete();
        yield return base.Cleanup();
    }

    protected override IEnumerator RunWowSequenceInternal()
    {
        activity.ActivityCamera!.MoveTo(Spots.CameraWow);
        yield return TurnToTheSky();
        Child.PlayAnimation(Moves.WowLookUp);
        var flights = NewBarrier();
        // The count is read once at the start, because the launch callbacks lower it while the
        // loop runs. With three rockets won, three are fired even if the first has already brought
        // the count down to 2.
        for (var left = activity.Game.Hud.RocketCount; left > 0; left--)
        {
            flights.Add(Fire());
            yield return BetweenRocketsMs;
        }

        yield return flights;
        Child.PlayAnimation(ActorAnimations.Default);
    }

    /// <summary>
    /// Must finish before WowLookUp is played, since that animation belongs to the controller
    /// pushed here.
    /// </summary>
    private IEnumerator TurnToTheSky()
    {
        var avatar = Child.Actor;
        yield return avatar.NewAnimation(ActorAnimations.Default, FireworkPlayer.CrossfadeDuration);
        // Read only after the wait above, so that the turn begins from the rotation the avatar has
        // at that moment.
        var start = avatar.Rotation;
        yield return NewBarrier(
            PushAnimatorController(avatar, activity.StudentFireworkAnimController),
            AnimateFor(TurnSeconds, progress => avatar.Rotation = Quaternion.Slerp(start, TowardsTheSky, progress)));
    }

    private Rocket Fire()
    {
        var rocket = RocketManager.PlaceBelowSentence(activity);
        // Each random factor lies between -1 and 1 and scales its own axis: factors of 0.5, -1 and
        // 0 shift the target by 4, -4 and 0.
        var target = Spots.Sentence.Position + Scatter * new Vector3(Rand.NextFloat(-1, 1), Rand.NextFloat(-1, 1), Rand.NextFloat(-1, 1));
        // A rocket without a word is a success if the correct word is empty, too.
        rocket.Launch(
            index: 0, correctWord: "", target, onExploded: null,
            () => activity.Game.Hud.RocketCount--, waitUntilEnds: true, RocketMoves.FireworkRocketLaunchInitial);
        return rocket;
    }
}
