using System.Collections;
using Client.Areas;
using Client.EditorWorldData;
using Client.Screens;
using Tech.Engine;
using Tech.FMOD;
using Tech.General;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentAnimController.StudentAnimControllerAnimations;
using Voice = Client.Assets.Activities.VoiceOver.Student;

namespace Client.Physicals.StudentActivities;

/// <summary>Waves and says hello, once, when the child comes near.</summary>
/// <param name="revertRotation">Whether the student turns back afterwards.</param>
public abstract class StudentGreetingPlayer(Area area, Student student, RuntimeObjectCrowdSpot spot, bool revertRotation)
    : StudentNonTraversal(area, student, spot)
{
    public const float GreetingRange = 3;

    private static readonly Voice[] Greetings = [Voice.HelloE, Voice.HelloThere, Voice.Hey, Voice.HiE, Voice.Hello1];

    protected override IEnumerator RunInternal()
    {
        yield return StartInternal();
        var pastime = Run.NewCoroutine(RunSubBehaviourInternal);
        while (GameWorldRuntime.Player is not { } player || player.Position.Distance2D(Student.Position) >= GreetingRange)
            yield return null;
        pastime.Delete();
        yield return GreetingPlayer();
        yield return RunSubBehaviourInternal();
    }

    /// <summary>What the student does before and after the greeting.</summary>
    protected abstract IEnumerator RunSubBehaviourInternal();

    private IEnumerator GreetingPlayer()
    {
        var before = Student.LocalRotation;
        // One after the other: the steps of the turn would cut the wave short.
        yield return Student.LookAt(GameWorldRuntime.Player, tween: true);
        Student.PlayAnimationOnce(Moves.Wave1, crossfadeDuration: CrossfadeDuration);
        yield return Run.SetDependant(FMODEvent.PlayOneShotWithAsset(AreaScope, Greetings[Rand.NextInt(Greetings.Length)]));
        yield return Student.ActorController.WaitForDefaultAnimation();
        if (revertRotation)
            yield return Student.LookAt(before, tween: true);
    }
}
