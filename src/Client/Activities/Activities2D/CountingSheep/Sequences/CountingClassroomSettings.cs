using System;
using System.Collections.Generic;
using Client.Activities.Activities2D.CountingSheep.Physicals;
using Tech.General;

namespace Client.Activities.Activities2D.CountingSheep.Sequences;

/// <summary>The rules of the counting game in the classroom. A class counts sheep, and can play as often as it likes.</summary>
public class CountingClassroomSettings(WordListActivityData activityData)
{
    private static readonly AnimalType[] IncludedAnimals = Enum.GetValues<AnimalType>();

    /// <summary>Whether the class may play again after each run.</summary>
    public virtual bool AllowReplay => true;

    public virtual bool RewardPlayer => false;

    public virtual int MinAnimals => 1;

    /// <summary>The exclusive upper limit for the number of animals that are counted.</summary>
    public virtual int MaxAnimals => 10;

    /// <summary>The kinds that have been shown. The animals beside the counted ones are of other kinds, until all kinds have been shown.</summary>
    protected List<AnimalType> ExcludedAnimals { get; } = [];

    protected WordListActivityData ActivityData => activityData;

    /// <summary>Called at the end of each run of three rounds.</summary>
    public virtual void MarkRoundComplete()
    {
    }

    public virtual bool IsFinished() => false;

    public virtual AnimalSelection GetAnimals() => GetRandomAnimals(AnimalType.Sheep);

    /// <summary>Picks the animals of a run.</summary>
    /// <param name="mainAnimal">The kind that is counted; null picks one at random.</param>
    public AnimalSelection GetRandomAnimals(AnimalType? mainAnimal)
    {
        if (mainAnimal is { } given)
            AddUniqueExcluded(given);
        return RandomBasedOffExclusion(new AnimalSelection(mainAnimal, default, default));
    }

    /// <summary>Completes a selection with other kinds of animals, if possible with ones that have not been used yet.</summary>
    public AnimalSelection RandomBasedOffExclusion(AnimalSelection selection)
    {
        var main = selection.MainAnimal ?? PickUnused();
        var secondary = PickUnused(main);
        return new AnimalSelection(main, secondary, PickUnused(main, secondary));
    }

    public void AddUniqueExcluded(AnimalType animal)
    {
        if (!ExcludedAnimals.Contains(animal))
            ExcludedAnimals.Add(animal);
    }

    /// <summary>Picks a kind that has not been used yet. When all have been used, all are available again.</summary>
    /// <param name="others">The other kinds of this run, which are never picked.</param>
    private AnimalType PickUnused(params AnimalType[] others)
    {
        if (ExcludedAnimals.Count == IncludedAnimals.Length)
        {
            ExcludedAnimals.Clear();
            ExcludedAnimals.AddRange(others);
        }

        var animal = Rand.RandomItem(IncludedAnimals, ExcludedAnimals);
        AddUniqueExcluded(animal);
        return animal;
    }
}
