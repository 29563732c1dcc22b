using System;
using System.Collections.Generic;
using Velmont.Wrenfold.API.Models.Shared;
using Velmont.Wrenfold.Shared.World;

namespace Velmont.Wrenfold.World.API.Models.Shared;

/// <summary>The player's account record. A guest's contains only an empty learning journey.</summary>
public sealed class WorldUser
{
    public Guid Id { get; set; }

    public string? UserName { get; set; }

    public string? FullName { get; set; }

    public string? EnglishName { get; set; }

    /// <summary>The avatar; null until one has been saved.</summary>
    public Avatar? Avatar { get; set; }

    public WorldFeatureLevel FeatureLevel { get; set; }

    public LearningJourney? LearningJourney { get; set; }

    /// <summary>Whether the backend requests a device survey.</summary>
    public bool RequiresSurvey { get; set; }

    /// <summary>The product flags of the account.</summary>
    public Dictionary<string, string?>? Flags { get; set; }
}
