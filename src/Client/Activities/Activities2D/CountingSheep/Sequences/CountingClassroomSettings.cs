using System;
using System.Collections.Generic;
using Client.Activities.Activities2D.CountingSheep.Physicals;
using Tech.General;

namespace Client.Activities.Activities2D.CountingSheep.Sequences;

/// <summary>A class counts sheep, as often as it likes.</summary>
public class CountingClassroomSettings(WordListActivityData activityData)
{
    private static readonly AnimalType[] IncludedAnimals = Enum.GetValues<AnimalType>();

    /// <summary>Whether the class may play again after each run.</summary>
    public virtual bool AllowReplay => true;

    public virtual bool RewardPlayer => false;

    public virtual int MinAnimals => 1;

    /// <summary>One more than are ever counted.</summary>
    public virtual int MaxAnimals => 10;

    /// <summary>The kinds that earlier runs have shown.</summary>
    protected List<AnimalType> ExcludedAnimals { get; } = [];

    protected WordListActivityData ActivityData => activityData;

    /// <summary>To be called after each run.</summary>
    public virtual void MarkRoundComplete()
    {
    }

    public virtual bool IsFinished() => false;

    public virtual AnimalSelection GetAnimals() => GetRandomAnimals(AnimalType.Sheep);

    /// <param name="mainAnimal">Null picks that one too.</param>
    public AnimalSelection GetRandomAnimals(AnimalType? mainAnimal)
    {
        if (mainAnimal is { } given)
            AddUniqueExcluded(given);
        return RandomBasedOffExclusion(new AnimalSelection(mainAnimal, default, default));
    }

    /// <summary>Completes a selection with kinds that have not been there yet.</summary>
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

    /// <param name="others">The other kinds of this run, which stay excluded when all have been there and the choice begins anew.</param>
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
