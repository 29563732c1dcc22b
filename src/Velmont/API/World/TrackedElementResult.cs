/*
 * Ties a word's Guid key and learning category to whether the answer was correct; one constructor
 * sets all three, the other leaves defaults for the setters to replace.
 */
using System;
using Velmont.Wrenfold.Shared.Learning;

namespace Velmont.Wrenfold.World.API.Models.Shared;

/// <summary>One answer to one word. Not used at present.</summary>
public sealed class TrackedElementResult
{
    public TrackedElementResult()
    {
    }

    public TrackedElementResult(LearningCategory learningCategory, Guid key, bool result)
    {
        Category = learningCategory;
        Key = key;
        Result = result;
    }

    public LearningCategory Category { get; set; }

    public Guid Key { get; set; }

    public bool Result { get; set; }
}
