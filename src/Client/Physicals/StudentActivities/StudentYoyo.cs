using System.Collections;
using Client.Account;
using Client.Areas;
using Client.EditorWorldData;
using Tech.Flow;
using Tech.General;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentAnimController.StudentAnimControllerAnimations;

namespace Client.Physicals.StudentActivities;

/// <summary>Plays with a yo-yo, and tries a trick now and then.</summary>
public sealed class StudentYoyo(Area area, Student student, RuntimeObjectCrowdSpot spot) : StudentInvitingPlayer(area, student, spot)
{
    protected override InteractiveWorldObserver.Action Joining => InteractiveWorldObserver.Action.JoinYoyo;

    protected override IEnumerator StartInternal()
    {
        yield return Run.NewBarrier(base.StartInternal(), LoadMaster(static scope => new Yoyo(scope)));
        PlaceIntoPropbone<Yoyo>(Student);
    }

    protected override IEnumerator RunFunStuffInternal()
    {
        yield return SomeDelayBeforeBegin;
        while (true)
        {
            ChooseMove(Student);
            yield return SomeDelayBeforeNext;
        }
    }

    protected override void Join(Player player, Transient visit)
    {
        PlaceIntoPropbone<Yoyo>(player).DependsOn(visit);
        ChooseMove(player);
        visit.NewSchedule(Interval, () =>
        {
            if (Rand.NextBool(0.5f))
                ChooseMove(player);
        });
    }

    private void ChooseMove(Student who)
    {
        var move = Rand.NextBool(0.5f) ? Moves.YoyoLoop : Moves.YoyoTrick;
        if (!who.IsPlayingAnimation(move))
            Play(move, who);
    }
}
