using System;

namespace Tests.General.Samples;

/// <summary>A flags enumeration whose members differ only by case, or have a negative value.</summary>
[Flags]
public enum Pets
{
    Nothing = 0,
    dog = 4,
    Dog = 1,
    Cat = 2,
    Fish = 8,
    None = -1,
}
