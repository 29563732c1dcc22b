using Velmont.Curriculum.Data.Objects;

namespace Client.Activities.Monster.Inputs;

/// <summary>Marks an answer as one phonic of a word.</summary>
public sealed class PhonemeAnswer(CurriculumPhonic phonic)
{
    public CurriculumPhonic Phonic { get; } = phonic;

    /// <summary>The letters with which the phonic is written.</summary>
    public string Symbol => Phonic.Grapheme!.Symbol!;

    public override bool Equals(object? obj) => obj is PhonemeAnswer other && other.Phonic.ID == Phonic.ID;

    public override int GetHashCode() => Phonic.ID.GetHashCode();
}
