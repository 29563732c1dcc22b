/*
 * Gives the student and a joining player a yo-yo each, both cloned from one master that
 * StartInternal loads first. The student's loop and the player's schedule run independently, but
 * both pick moves through ChooseMove, which starts the same animation on the actor and on the
 * yo-yo's own animator to keep them matched.
 */
using System.Collections;
using Client.Account;
using Client.Areas;
using Client.EditorWorldData;
using Tech.General;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentAnimController.StudentAnimControllerAnimations;

namespace Client.Physicals.StudentActivities;

/// <summary>Makes a student play with a yo-yo. The player can join in.</summary>
public sealed class StudentYoyo(Area area, Student student, RuntimeObjectCrowdSpot spot) : StudentInvitingPlayer(area, student, spot)
{
    private static readonly Animation[] YoyoAnimationList = [Moves.YoyoLoop, Moves.YoyoTrick];

    private Yoyo _yoyo = null!;
    private Yoyo? _yoyoForPlayer;

    protected override IEnumerator StartInternal()
    {
        yield return Run.NewBarrier(base.StartInternal(), LoadMaster(static scope => new Yoyo(scope)));
        _yoyo = AreaScope.CloneMaster<Yoyo>();
        PlaceIntoPropbone(_yoyo, Student);
    }

    protected override IEnumerator RunFunStuffInternal()
    {
        yield return SomeDelayBeforeBegin;
        // Ends the loop once the yo-yo is gone, as its animator is needed for each move.
        while (!_yoyo.IsDeleted)
        {
            ChooseMove(Student, _yoyo, crossfadeDuration: null);
            yield return SomeDelayBeforeNext;
        }
    }

    protected override void Join(Player player)
    {
        base.Join(player);
        var yoyo = AreaScope.CloneMaster<Yoyo>();
        _yoyoForPlayer = yoyo;
        PlaceIntoPropbone(yoyo, player);
        // The callback captures the local yo-yo, so it stays with the one from this join. Half of
        // the ticks draw no move, hence the direct call below that starts the first one at once.
        RepeatSchedule = Run.NewSchedule(Interval, () =>
        {
            if (Rand.NextBool(0.5f))
                ChooseMove(player, yoyo, CrossfadeDuration);
        });
        ChooseMove(player, yoyo, CrossfadeDuration);
        InteractiveWorldObserver.Report(InteractiveWorldObserver.Action.JoinYoyo, null);
    }

    protected override void Leave(Player player)
    {
        base.Leave(player);
        _yoyoForPlayer?.Delete();
    }

    /// <param name="crossfadeDuration">The duration of the crossfade in seconds; null for none.</param>
    private static void ChooseMove(Student who, Yoyo yoyo, float? crossfadeDuration)
    {
        var move = Rand.RandomItem(YoyoAnimationList);
        // Drawing the move that is already playing lets it run on; restarting it would make both
        // animations jump.
        if (who.IsPlayingAnimation(move))
            return;
        who.PlayAnimation(move, crossfadeDuration: crossfadeDuration);
        yoyo.Animator.Enter(move, layer: 0, startTime: null, crossfadeDuration);
    }
}
