using System.Collections;
using Client.Account;
using Client.Areas;
using Client.EditorWorldData;
using Tech.General;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentAnimController.StudentAnimControllerAnimations;

namespace Client.Physicals.StudentActivities;

/// <summary>Plays with a yo-yo, and tries a trick now and then.</summary>
public sealed class StudentYoyo(Area area, Student student, RuntimeObjectCrowdSpot spot) : StudentInvitingPlayer(area, student, spot)
{
    private Yoyo? _yoyoForPlayer;

    protected override IEnumerator StartInternal()
    {
        yield return Run.NewBarrier(base.StartInternal(), LoadMaster(static scope => new Yoyo(scope)));
        PlaceIntoPropbone(AreaScope.CloneMaster<Yoyo>(), Student);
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

    protected override void Join(Player player)
    {
        base.Join(player);
        _yoyoForPlayer = AreaScope.CloneMaster<Yoyo>();
        PlaceIntoPropbone(_yoyoForPlayer, player);
        RepeatSchedule = Run.NewSchedule(Interval, () =>
        {
            if (Rand.NextBool(0.5f))
                ChooseMove(player);
        });
        ChooseMove(player);
        InteractiveWorldObserver.Report(InteractiveWorldObserver.Action.JoinYoyo, null);
    }

    protected override void Leave(Player player)
    {
        base.Leave(player);
        _yoyoForPlayer?.Delete();
    }

    private void ChooseMove(Student who)
    {
        var move = Rand.NextBool(0.5f) ? Moves.YoyoLoop : Moves.YoyoTrick;
        if (!who.IsPlayingAnimation(move))
            Play(move, who);
    }
}
