using System.Collections;
using Client.Areas;
using Client.EditorWorldData;
using Tech.General;

namespace Client.Physicals.StudentActivities;

/// <summary>Makes a student rest at a certain place in one of several postures.</summary>
public abstract class StudentResting(Area area, Student student, RuntimeObject place, params Animation[] postures) : StudentBehaviour(area, student)
{
    private const float MaxSecondsIntoPosture = 1;

    public RuntimeObject Place { get; } = place;

    protected override IEnumerator StartInternal()
    {
        Student.SetActive(true);
        Student.ActorController.SetAsStatic();
        Student.ActorController.Warp(Place);
        Student.LocalScale = Place.LocalScale;
        // A random start time keeps neighbours from moving and blinking in sync.
        var start = Rand.NextFloat(MaxSecondsIntoPosture);
        Student.PlayAnimation(Rand.RandomItem(postures), startTime: start, crossfadeDuration: CrossfadeDuration);
        yield break;
    }
}
