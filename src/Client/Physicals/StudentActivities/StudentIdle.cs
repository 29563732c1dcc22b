using System.Collections;
using Client.Areas;
using Client.EditorWorldData;

namespace Client.Physicals.StudentActivities;

/// <summary>Has nobody to talk to, and is all the more glad to see the child.</summary>
public sealed class StudentIdle(Area area, Student student, RuntimeObjectCrowdSpot spot) : StudentGreetingPlayer(area, student, spot, revertRotation: false)
{
    protected override IEnumerator RunSubBehaviourInternal()
    {
        Play(ActorAnimations.Default);
        yield break;
    }
}
