/*
 * Runs the celebration in two steps. First the player gets the activity's animator controller back
 * while turning to the wow view, to which the camera travels. Then the creatures' ring and the
 * player's victory animation run side by side before the creatures settle. The controller must be
 * in place before the victory animation is started.
 */
using System.Collections;
using Client.Physicals;
using Client.Screens;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentSpellfightingAnimController.StudentSpellfightingAnimControllerAnimations;

namespace Client.Activities.Monster;

/// <summary>The celebration after a monster game: the creatures that were saved hop into a ring around the child.</summary>
public sealed class MonsterWowMoment(ActivityMainLoop activityMainLoop) : ActivityWowMoment(activityMainLoop)
{
    private const int StarsForSuperWow = 4;
    private const float CameraSeconds = 0.5f;

    public static IEnumerator PlayerAnim(bool isSuperWow)
    {
        var player = GameWorldRuntime.Player;
        var victory = isSuperWow ? Moves.SpellfightingSuperwow : Moves.SpellfightingWow;
        player.PlayAnimation(victory, crossfadeDuration: Actor.UsualCrossfadeSeconds);
        yield return AnimationUtility.GetAnimationLength(player.Controller.Animator, victory.Name);
    }

    protected override IEnumerator RunWowSequenceInternal()
    {
        var activity = (MonsterActivity)Activity;
        var player = GameWorldRuntime.Player;
        var creatures = activity.CreaturesContainer;
        // Three stars give the ordinary victory animation, four or more the super one.
        var isSuperWow = activity.StarAccumulation.StarCount >= StarsForSuperWow;
        var view = activity.AreaDetail.WowCamera!;

        // The main loop has already popped the controller that has the victory animations.
        yield return NewBarrier(
            PushAnimatorController(player, activity.PlayerAnimatorController),
            player.LookAt(view.Position, tween: true),
            activity.ActivityCamera!.MoveTo(view, CameraSeconds));
        // The creatures hop until Calm stops them, so it waits for both the ring clip and the
        // victory clip.
        yield return NewBarrier(creatures.MakeCircle(), PlayerAnim(isSuperWow));
        yield return creatures.Calm();
    }
}
