using System.Collections;
using Client.Physicals;
using Tech.Engine;
using Tech.General;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentMushroomAnimController.StudentMushroomAnimControllerAnimations;

namespace Client.Activities.MushroomCollector;

// Knocks down the students who stand in a wrong place, and gets them up again.
public sealed partial class PresentOptions
{
    private const int ChildIsDownMs = 4000;
    private const int ClassmateIsDownMinMs = 2000;
    private const int ClassmateIsDownMaxMs = 3000;
    private const int EachTapSavesMs = 300;
    private const int GettingUpMs = 800;

    /// <summary>A routine that gets a student up, if it is down.</summary>
    public static IEnumerator IGetBackUp(Student student)
    {
        // A bomb may have lifted the student meanwhile, and will get it up.
        if (!student.IsPlayingAnimation(Moves.MushroomStun) && !student.IsPlayingAnimation(Moves.MushroomStunIdle))
            yield break;
        student.PlayAnimation(Moves.MushroomStunRecover, crossfadeDuration: Actor.UsualCrossfadeSeconds);
        yield return GettingUpMs;
        student.PlayAnimation(ActorAnimations.Default);
        student.ActorController.DenialOfMoving = false;
    }

    private static IEnumerator IGetKnockedDown(Student student)
    {
        student.PlayAnimation(Moves.MushroomStun, crossfadeDuration: Actor.UsualCrossfadeSeconds);
        student.ActorController.DenialOfMoving = true;
        student.ActorController.StopMoving();

        var state = MushroomActivityGameState.GetUserState(student);
        state.KnockDownTime = student is Player ? ChildIsDownMs : Rand.NextInt(ClassmateIsDownMinMs, ClassmateIsDownMaxMs);
        while (state.KnockDownTime > 0)
        {
            yield return null;
            state.KnockDownTime -= DeltaTimeMS;
            if (student is Player && VelmontInput.GetMouseButtonDown(0))
                state.KnockDownTime -= EachTapSavesMs;
        }

        yield return IGetBackUp(student);
    }
}
