/*
 * Alternates between turning to the listener and playing a random talking animation, until the
 * listener is deleted.
 */
using System.Collections;
using Client.Areas;
using Client.EditorWorldData;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentAnimController.StudentAnimControllerAnimations;

namespace Client.Physicals.StudentActivities;

/// <summary>Makes a student talk to another one.</summary>
public sealed class StudentSpeaking(Area area, Student student, Student listener, RuntimeObjectCrowdSpot spot)
    : StudentGreetingPlayer(area, student, spot, revertRotation: true)
{
    private static readonly Animation[] Talks = [Moves.SpeechNeutral1, Moves.SpeechNeutral2, Moves.SpeechNeutral3, Moves.SpeechExcited1];

    protected override IEnumerator RunSubBehaviourInternal()
    {
        // When the listener is gone this routine ends, but the student stays and the base class
        // can still make it greet the player.
        while (!listener.IsDeleted)
        {
            yield return Student.LookAt(listener, tween: true);
            PlayAny(Talks);
            yield return SomeDelayBeforeNext;
        }
    }
}
