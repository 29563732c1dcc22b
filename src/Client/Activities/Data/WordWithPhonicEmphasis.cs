using Velmont.Curriculum.Data.Objects;

namespace Client.Activities;

/// <summary>A word, and the letters in it that matter.</summary>
public sealed class WordWithPhonicEmphasis
{
    public CurriculumPhonic? Phonic { get; set; }

    public CurriculumWord? Word { get; set; }
}
