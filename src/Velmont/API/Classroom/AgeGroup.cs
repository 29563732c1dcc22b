using System;

namespace Velmont.Wrenfold.Shared.Classroom;

/// <summary>The age groups for which a class or an activity is intended. AgeGroup4 is the youngest.</summary>
[Flags]
public enum AgeGroup
{
    None = 0,
    AgeGroup1 = 1,
    AgeGroup2 = 2,
    AgeGroup3 = 4,
    AgeGroup4 = 8,
    All = AgeGroup1 | AgeGroup2 | AgeGroup3 | AgeGroup4,
}
