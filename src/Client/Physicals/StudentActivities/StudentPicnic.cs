/*
 * Seats a student at a crowd spot and changes its sitting pose at random intervals. With
 * sfxEnabled, StartInternal also loads and clones the cloth and the PicnicSFX, both of which end
 * with the run. RunFunStuffInternal sits the student down once and then loops over poses, while
 * Join does much the same for the player on a timer that the base class deletes in Leave.
 */
using System.Collections;
using Client.Account;
using Client.Areas;
using Client.EditorWorldData;
using Tech.General;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentAnimController.StudentAnimControllerAnimations;

namespace Client.Physicals.StudentActivities;

/// <summary>Makes a student sit at a picnic, which the player can join.</summary>
/// <param name="sfxEnabled">Whether this student brings the cloth and holds the <see cref="PicnicSFX"/>.</param>
public sealed class StudentPicnic(Area area, Student student, RuntimeObjectCrowdSpot spot, bool sfxEnabled) : StudentInvitingPlayer(area, student, spot)
{
    private static readonly Animation[] SittingDown =
        [Moves.IdleSittingTransition11, Moves.IdleSittingTransition21, Moves.IdleSittingTransition31, Moves.IdleSittingTransition41];

    private static readonly Animation[] Sitting = [Moves.IdleSitting1, Moves.IdleSitting2, Moves.IdleSitting3, Moves.IdleSitting4];

    protected override IEnumerator StartInternal()
    {
        // The barrier lets the student settle while the masters load, so the start takes as long
        // as the slowest of the three.
        yield return sfxEnabled ? Run.NewBarrier(base.StartInternal(), LayCloth(), TakeSFX()) : base.StartInternal();
    }

    protected override IEnumerator RunFunStuffInternal()
    {
        PlayAny(SittingDown);
        while (true)
        {
            yield return SomeDelayBeforeNext;
            PlayAny(Sitting);
        }
    }

    protected override void Join(Player player)
    {
        base.Join(player);
        PlayAny(SittingDown, player);
        RepeatSchedule = Run.NewSchedule(Interval, () =>
        {
            // One chance in two at each 5-second tick, so a pose lasts 10 seconds on average.
            if (Rand.NextBool(0.5f))
                PlayAny(Sitting, player);
        });
        InteractiveWorldObserver.Report(InteractiveWorldObserver.Action.JoinPicnic, null);
    }

    private IEnumerator TakeSFX()
    {
        yield return LoadMaster(static scope => new PicnicSFX(scope));
        PlaceIntoPropbone(AreaScope.CloneMaster<PicnicSFX>(), Student);
    }

    private IEnumerator LayCloth()
    {
        yield return LoadMaster(static scope => new PicnicCloth(scope));
        Run.SetDependant(AreaScope.CloneMaster<PicnicCloth>()).Position = OnNavMesh(Spot.Position);
    }
}
