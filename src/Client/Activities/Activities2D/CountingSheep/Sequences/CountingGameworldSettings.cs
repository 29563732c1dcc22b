using System;
using System.Collections.Generic;
using System.Linq;
using Client.Activities.Activities2D.CountingSheep.Physicals;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities.Activities2D.CountingSheep.Sequences;

/// <summary>A child counts the animals among its words, twice, for coins.</summary>
public sealed class CountingGameworldSettings(List<CurriculumWord> words) : CountingClassroomSettings
{
    public const int Runs = 2;

    public override bool AllowReplay => false;

    protected override IEnumerable<AnimalType> MainCandidates =>
        Enum.GetValues<AnimalType>().Where(kind => words.Exists(word => kind.ToString().Equals(word.Text, StringComparison.OrdinalIgnoreCase)));
}
