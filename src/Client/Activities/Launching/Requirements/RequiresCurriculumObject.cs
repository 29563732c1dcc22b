using System;

namespace Client.Entities.ActivityLauncher.Requirements;

/// <summary>The activity is played with a ready-made object of the curriculum, not with chosen words.</summary>
public sealed class RequiresCurriculumObject(Type curriculumObject) : ActivityRequirement
{
    public Type CurriculumObject { get; } = curriculumObject;
}
