using System.Collections;
using Client.Account;
using Client.Areas;
using Client.EditorWorldData;
using Tech.Flow;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentAnimController.StudentAnimControllerAnimations;

namespace Client.Physicals.StudentActivities;

/// <summary>Keeps a little ball in the air with both feet.</summary>
public sealed class StudentHackysack(Area area, Student student, RuntimeObjectCrowdSpot spot) : StudentInvitingPlayer(area, student, spot)
{
    protected override InteractiveWorldObserver.Action Joining => InteractiveWorldObserver.Action.JoinHackysack;

    protected override IEnumerator StartInternal()
    {
        yield return Run.NewBarrier(base.StartInternal(), LoadMaster(static scope => new Hackysack(scope)));
        PlaceIntoPropbone<Hackysack>(Student);
    }

    protected override IEnumerator RunFunStuffInternal()
    {
        yield return SomeDelayBeforeBegin;
        Play(Moves.HackysackEnter);
    }

    protected override void Join(Player player, Transient visit)
    {
        PlaceIntoPropbone<Hackysack>(player).DependsOn(visit);
        Play(Moves.HackysackEnter, player);
    }
}
