using System;
using System.Collections.Generic;
using System.Linq;
using Client.Activities.Activities2D.CountingSheep.Physicals;
using Tech.General;

namespace Client.Activities.Activities2D.CountingSheep.Sequences;

/// <summary>A class counts sheep, as often as it likes.</summary>
public class CountingClassroomSettings
{
    public const int MinAnimals = 1;

    /// <summary>One more than are ever counted.</summary>
    public const int MaxAnimals = 10;

    private readonly List<AnimalType> _used = [];

    public virtual bool AllowReplay => true;

    protected virtual IEnumerable<AnimalType> MainCandidates => [AnimalType.Sheep];

    /// <summary>Three different kinds; those that have not been there yet come first.</summary>
    public AnimalSelection GetAnimals()
    {
        var all = Enum.GetValues<AnimalType>();
        var main = Pick(MainCandidates.Any() ? MainCandidates : all);
        var secondary = Pick(all.Except([main]));
        return new AnimalSelection(main, secondary, Pick(all.Except([main, secondary])));
    }

    private AnimalType Pick(IEnumerable<AnimalType> kinds)
    {
        var fresh = kinds.Except(_used).ToList();
        _used.Add(Rand.RandomItem(fresh.Count > 0 ? fresh : kinds.ToList()));
        return _used[^1];
    }
}
