using System;

namespace Client.Entities.ActivityLauncher.Requirements;

/// <summary>Requires a curriculum object of a certain type instead of chosen words.</summary>
public sealed class RequiresCurriculumObject(Type curriculumObject) : ActivityRequirement
{
    public Type CurriculumObject { get; } = curriculumObject;
}
