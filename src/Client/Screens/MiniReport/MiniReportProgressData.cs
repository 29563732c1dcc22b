using System.Collections.Generic;
using Client.Learning;

namespace Client.Screens.MiniReport;

/// <summary>A word of the report, with the skills that it is named for.</summary>
public sealed record MiniReportProgressData(string Name, HashSet<EnglishSkill> EnglishSkills)
{
    public override string ToString() => $"{Name}: ({string.Join(", ", EnglishSkills)})";
}
