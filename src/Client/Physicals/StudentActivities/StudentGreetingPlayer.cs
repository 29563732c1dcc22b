using System.Collections;
using System.Numerics;
using Client.Areas;
using Client.EditorWorldData;
using Client.Screens;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Tech.General;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentAnimController.StudentAnimControllerAnimations;
using Voice = Client.Assets.Activities.VoiceOver.Student;

namespace Client.Physicals.StudentActivities;

/// <summary>Makes a student greet the player once, when the player comes near.</summary>
/// <param name="revertRotation">Whether the student turns back afterwards.</param>
public abstract class StudentGreetingPlayer(Area area, Student student, RuntimeObjectCrowdSpot spot, bool revertRotation)
    : StudentNonTraversal(area, student, spot)
{
    /// <summary>The student greets a player who is nearer than this, in metres.</summary>
    public const float GreetingRange = 3;

    private const float SecondsToTurnBack = 1;

    private static readonly Voice[] Greetings = [Voice.HelloE, Voice.HelloThere, Voice.Hey, Voice.HiE, Voice.Hello1];

    protected override IEnumerator RunInternal()
    {
        yield return StartInternal();
        var activity = Run.NewCoroutine(RunSubBehaviourInternal);
        while (GameWorldRuntime.PlayerOrNull is not { } player || player.Position.Distance2D(Student.Position) >= GreetingRange)
            yield return null;
        activity.Delete();
        yield return GreetingPlayer();
        yield return RunSubBehaviourInternal();
    }

    /// <summary>A routine that runs before the greeting, and again after it.</summary>
    protected abstract IEnumerator RunSubBehaviourInternal();

    private IEnumerator GreetingPlayer()
    {
        var before = new Vector3(0, Yaw.Of(Student.LocalRotation), 0);
        // Turn first, because the steps would interrupt the wave.
        yield return Student.LookAt(GameWorldRuntime.Player, tween: true);
        Student.PlayAnimationOnce(Moves.Wave1, crossfadeDuration: CrossfadeDuration);
        // The wave has a greeting of its own, which would be heard at the same time.
        Student.AnimationSounds?.MuteWhile(Student.ActorController.WaitWhileAnyAnimStateIs(Moves.Wave1));
        var greeting = Run.SetDependant(FMODEvent.PlayOneShotWithAsset(AreaScope, Rand.RandomItem(Greetings)));
        Student.ActorController.Animator.SpeakWhile(greeting);
        yield return greeting;
        if (revertRotation)
            yield return TurnBack(before);
    }

    private Transient TurnBack(Vector3 rotation)
    {
        var turn = Run.SetDependant(Glidex.RotateTo(Student.SceneObject, rotation, SecondsToTurnBack, Glidex.EaseType.linear));
        // If another tween replaces this one, the behaviour must still continue.
        turn.Canceled += static turn => turn.Delete();
        return turn;
    }
}
