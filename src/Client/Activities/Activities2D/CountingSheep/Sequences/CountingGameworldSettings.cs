using System;
using System.Linq;
using Client.Activities.Activities2D.CountingSheep.Physicals;
using Tech.General;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities.Activities2D.CountingSheep.Sequences;

/// <summary>The rules of the counting game in the world. A child counts animals from its word list in two games, and gets coins for them.</summary>
public sealed class CountingGameworldSettings(WordListActivityData activityData) : CountingClassroomSettings(activityData)
{
    private const int RunsPerGame = 2;

    private int _finishedRuns;

    public override bool AllowReplay => false;

    public override bool RewardPlayer => true;

    public override void MarkRoundComplete() => _finishedRuns++;

    public override bool IsFinished() => _finishedRuns >= RunsPerGame;

    public override AnimalSelection GetAnimals()
    {
        var words = (ActivityData.CurriculumWords ?? []).OfType<CurriculumWord>().Select(static word => word.Text.UppercaseFirst()).ToList();
        var animals = Enum.GetValues<AnimalType>().Where(animal => words.Contains(animal.ToString())).ToList();
        if (animals.Count == 0)
            return GetRandomAnimals(null);

        // If the words contain only one animal, it is counted both times.
        var unused = animals.Except(ExcludedAnimals).ToList();
        return GetRandomAnimals(Rand.RandomItem(unused.Count > 0 ? unused : animals));
    }
}
