using System;

namespace Velmont.Wrenfold.World.API.Models.Shared;

/// <summary>The learning journey that is assigned to a player.</summary>
public sealed class LearningJourney
{
    public Guid[]? InstanceIds { get; set; }

    /// <summary>The documents that make up the journey.</summary>
    public Guid[]? ActivityDataSources { get; set; }

    public DateTime CreatedAt { get; set; }

    public bool Completed { get; set; }
}
