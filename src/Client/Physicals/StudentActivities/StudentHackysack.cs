/*
 * Gives the student a footbag and one kicking animation, and gives a player who joins a separate
 * footbag. The base class runs StartInternal first, then RunFunStuffInternal beside a routine that
 * calls Join and Leave as the player comes and goes. Both footbags are clones of one master, which
 * StartInternal loads.
 */
using System.Collections;
using Client.Account;
using Client.Areas;
using Client.EditorWorldData;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentAnimController.StudentAnimControllerAnimations;

namespace Client.Physicals.StudentActivities;

/// <summary>Makes a student kick a footbag. The player can join in.</summary>
public sealed class StudentHackysack(Area area, Student student, RuntimeObjectCrowdSpot spot) : StudentInvitingPlayer(area, student, spot)
{
    private Hackysack? _hackysackForPlayer;

    protected override IEnumerator StartInternal()
    {
        // Both routines run side by side, and the clone below needs the master to be loaded.
        yield return Run.NewBarrier(base.StartInternal(), LoadMaster(static scope => new Hackysack(scope)));
        PlaceIntoPropbone(AreaScope.CloneMaster<Hackysack>(), Student);
    }

    protected override IEnumerator RunFunStuffInternal()
    {
        yield return SomeDelayBeforeBegin;
        Play(Moves.HackysackEnter);
    }

    protected override void Join(Player player)
    {
        base.Join(player);
        _hackysackForPlayer = AreaScope.CloneMaster<Hackysack>();
        PlaceIntoPropbone(_hackysackForPlayer, player);
        Play(Moves.HackysackEnter, player);
        InteractiveWorldObserver.Report(InteractiveWorldObserver.Action.JoinHackysack, null);
    }

    protected override void Leave(Player player)
    {
        base.Leave(player);
        // The player's footbag would otherwise stay until the end of the run.
        _hackysackForPlayer?.Delete();
    }
}
