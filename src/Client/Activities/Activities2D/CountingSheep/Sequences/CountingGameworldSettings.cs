using System;
using System.Linq;
using Client.Activities.Activities2D.CountingSheep.Physicals;
using Tech.General;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities.Activities2D.CountingSheep.Sequences;

/// <summary>The rules of the counting game in the world. In two runs a child counts animals for coins, if possible animals from the word list.</summary>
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

        // The first run may have shown all of them, as the counted animal or as others.
        var unused = animals.Except(ExcludedAnimals).ToList();
        return GetRandomAnimals(Rand.RandomItem(unused.Count > 0 ? unused : animals));
    }
}
