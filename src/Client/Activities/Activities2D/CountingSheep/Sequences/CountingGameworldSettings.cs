using System;
using System.Linq;
using Client.Activities.Activities2D.CountingSheep.Physicals;
using Tech.General;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities.Activities2D.CountingSheep.Sequences;

/// <summary>A child counts the animals among its words, twice, for coins.</summary>
public sealed class CountingGameworldSettings(WordListActivityData activityData) : CountingClassroomSettings(activityData)
{
    private int _fullRuns;

    public override bool AllowReplay => false;

    public override bool RewardPlayer => true;

    public override void MarkRoundComplete() => _fullRuns++;

    public override bool IsFinished() => _fullRuns > 1;

    public override AnimalSelection GetAnimals()
    {
        var words = (ActivityData.CurriculumWords ?? []).OfType<CurriculumWord>().Select(static word => word.Text.UppercaseFirst()).ToList();
        var animals = Enum.GetValues<AnimalType>().Where(animal => words.Contains(animal.ToString())).ToList();
        if (animals.Count == 0)
            return GetRandomAnimals(null);

        // A single animal among the words is counted in both runs.
        var unused = animals.Except(ExcludedAnimals).ToList();
        return GetRandomAnimals(Rand.RandomItem(unused.Count > 0 ? unused : animals));
    }
}
