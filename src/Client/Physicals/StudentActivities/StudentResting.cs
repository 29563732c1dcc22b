using System.Collections;
using Client.Areas;
using Client.EditorWorldData;
using Tech.General;

namespace Client.Physicals.StudentActivities;

/// <summary>Stays at a place of its own, in one of some postures.</summary>
public abstract class StudentResting(Area area, Student student, RuntimeObject place, params Animation[] postures) : StudentBehaviour(area, student)
{
    public RuntimeObject Place { get; } = place;

    protected override IEnumerator StartInternal()
    {
        Student.SetActive(true);
        Student.ActorController.SetAsStatic();
        Student.ActorController.Warp(Place);
        // Somewhere within it, or neighbours would move and blink as one.
        Student.PlayAnimation(postures[Rand.NextInt(postures.Length)], startTime: Rand.NextFloat());
        yield break;
    }
}
