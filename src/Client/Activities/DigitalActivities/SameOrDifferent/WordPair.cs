using System.Collections.Generic;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities.DigitalActivities.SameOrDifferent;

/// <summary>The words on the two cards of a round.</summary>
public sealed class WordPair
{
    /// <summary>The IDs of all words that the pair has ever contained.</summary>
    public List<DocumentID> IDsUsed { get; } = [];

    public required CurriculumWord Word1
    {
        get;
        set
        {
            field = value;
            IDsUsed.Add(value.ID);
        }
    }

    public required CurriculumWord Word2
    {
        get;
        set
        {
            field = value;
            IDsUsed.Add(value.ID);
        }
    }

    public bool Same => Word1.ID == Word2.ID;

    /// <summary>Whether the pair has contained both words of another one. Not used at present.</summary>
    public bool ContainsWords(WordPair other) => IDsUsed.Contains(other.Word1.ID) && IDsUsed.Contains(other.Word2.ID);

    public override string ToString() => $"Pair: {Word1}, {Word2}, Same? {Same}";
}
