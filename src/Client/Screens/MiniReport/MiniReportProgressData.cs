using System.Collections.Generic;
using Client.Learning;

namespace Client.Screens.MiniReport;

/// <summary>A word in the report, with the English skills that the child has practised or should practise with it.</summary>
public sealed record MiniReportProgressData(string Name, HashSet<EnglishSkill> EnglishSkills)
{
    public override string ToString() => $"{Name}: ({string.Join(", ", EnglishSkills)})";
}
