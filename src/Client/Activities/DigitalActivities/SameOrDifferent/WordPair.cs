using Velmont.Curriculum.Data.Objects;

namespace Client.Activities.DigitalActivities.SameOrDifferent;

/// <summary>The words on the two cards of a round.</summary>
public sealed record WordPair(CurriculumWord Word1, CurriculumWord Word2)
{
    public bool Same => Word1.ID == Word2.ID;

    public override string ToString() => $"Pair: {Word1}, {Word2}, Same? {Same}";
}
