using System;
using Velmont.Wrenfold.Shared.Learning;

namespace Velmont.Wrenfold.World.API.Models.Shared;

/// <summary>The player's results for one word in one learning category.</summary>
public sealed class TrackedElement
{
    public TrackedElement()
    {
    }

    public TrackedElement(
        LearningCategory learningCategory, string? key, int embedPoints, DateTime lastMaintained, bool[]? results, bool learningJourney)
    {
        Category = learningCategory;
        Key = key;
        EmbedPoints = embedPoints;
        LastMaintained = lastMaintained;
        Results = results;
        LearningJourney = learningJourney;
    }

    public LearningCategory Category { get; set; }

    /// <summary>The document id of the word.</summary>
    public string? Key { get; set; }

    /// <summary>The points that the backend keeps for the word. Not used at present: the program always sends 0.</summary>
    public int EmbedPoints { get; set; }

    public DateTime LastMaintained { get; set; }

    /// <summary>Whether the answer that a request reports was given in the learning journey.</summary>
    public bool LearningJourney { get; set; }

    /// <summary>The answers, true where correct. A request contains only the newest.</summary>
    public bool[]? Results { get; set; }
}
