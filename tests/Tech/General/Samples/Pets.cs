using System;

namespace Tests.General.Samples;

/// <summary>A flags enumeration with two members that differ only by case, and one with a negative value.</summary>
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
