using Velmont.Curriculum.Data.Objects;

namespace Client.Activities;

/// <summary>A word, and the phonic in it that an activity emphasises.</summary>
public sealed class WordWithPhonicEmphasis
{
    public CurriculumPhonic? Phonic { get; set; }

    public CurriculumWord? Word { get; set; }
}
