using System.Collections;
using Client.Areas;
using Client.EditorWorldData;

namespace Client.Physicals.StudentActivities;

/// <summary>Makes a student without a partner stand still and greet the player.</summary>
public sealed class StudentIdle(Area area, Student student, RuntimeObjectCrowdSpot spot) : StudentGreetingPlayer(area, student, spot, revertRotation: false)
{
    protected override IEnumerator RunSubBehaviourInternal()
    {
        Play(ActorAnimations.Default);
        yield break;
    }
}
