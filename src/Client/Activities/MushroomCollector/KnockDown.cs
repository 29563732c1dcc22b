/*
 * Holds a student down for a time and then stands it up again, in two coroutines of which the
 * first ends by running the second. The remaining time lives in the student's
 * MushroomCollectorState, so the student must take part in a running game, or the lookup throws.
 * Walking is denied at the fall and allowed again after the recovery.
 */
using System.Collections;
using Client.Physicals;
using Tech.Engine;
using Tech.Flow;
using Tech.General;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentMushroomAnimController.StudentMushroomAnimControllerAnimations;

namespace Client.Activities.MushroomCollector;

/// <summary>What becomes of those who stand in the wrong place: they sit down, see stars, and get up again.</summary>
public static class KnockDown
{
    private const int ChildMs = 4000;
    private const int ClassmateLeastMs = 2000;
    private const int ClassmateMostMs = 3000;
    private const int EachTapSavesMs = 300;
    private const int GettingUpMs = 800;
    private const float Crossfade = 0.2f;

    public static IEnumerator IGetKnockedDown(Student student)
    {
        student.PlayAnimation(Moves.MushroomStun, crossfadeDuration: Crossfade);
        student.ActorController.DenialOfMoving = true;
        student.ActorController.StopMoving();

        var state = MushroomActivityGameState.GetUserState(student);
        state.KnockDownTime = student is Player ? ChildMs : Rand.NextInt(ClassmateLeastMs, ClassmateMostMs);
        while (state.KnockDownTime > 0)
        {
            yield return null;
            // Each frame takes off its own duration, and for the child a tap in that frame takes
            // off 300 ms more. With five taps, the 4000 ms are over after about 2500.
            state.KnockDownTime -= Transient.DeltaTimeMS + (student is Player && VelmontInput.GetMouseButtonDown(0) ? EachTapSavesMs : 0);
        }

        yield return IGetBackUp(student);
    }

    public static IEnumerator IGetBackUp(Student student)
    {
        // A bomb may have lifted it meanwhile, and will put it on its feet.
        if (!student.IsPlayingAnimation(Moves.MushroomStun) && !student.IsPlayingAnimation(Moves.MushroomStunIdle))
            yield break;
        student.PlayAnimation(Moves.MushroomStunRecover, crossfadeDuration: Crossfade);
        yield return GettingUpMs;
        student.PlayAnimation(ActorAnimations.Default);
        // Comes last, so that nobody walks off while the recovery is still playing.
        student.ActorController.DenialOfMoving = false;
    }
}
