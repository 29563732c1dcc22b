using System.Collections.Generic;
using System.IO;
using System.Linq;
using GameWorld.Learning.Core;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities;

/// <summary>A list of words, which also serves as the display name.</summary>
public class WordListActivityData : ActivityData
{
    public WordListActivityData()
    {
    }

    /// <param name="name">Not used: the display name always lists the words.</param>
    public WordListActivityData(List<CurriculumWord?> words, string? name) => CurriculumWords = words;

    /// <exception cref="InvalidDataException">The document has no list of words, or the list contains null.</exception>
    public WordListActivityData(WordListDataSourceDocument document)
    {
        SourceCurriculumDocumentId = document.ID.ToString();
        if (document.Words == null)
            throw new InvalidDataException($"Word list {document.Name} - {document.ID} has a null word list");
        if (document.Words.Contains(null!))
            throw new InvalidDataException($"Word list {document.Name} - {document.ID} has words that are null");
        CurriculumWords = [.. document.Words.Select(static link => link.GetObject<CurriculumWord>())];
    }

    /// <param name="learningElements">The words that were chosen for the player, each with a learning category.</param>
    protected WordListActivityData(IEnumerable<LearningElement> learningElements) =>
        CurriculumWords = [.. learningElements.Select(static element => element.CurriculumObject as CurriculumWord)];

    public static WordListActivityData DefaultWordListActivityData => new([], null);

    public List<CurriculumWord?>? CurriculumWords { get; set; }

    public override string? DisplayName => CurriculumWords == null ? null : string.Join(", ", CurriculumWords.Select(static word => word?.Text));

    /// <summary>Not used at present.</summary>
    public void SetWordList(List<CurriculumWord?> words) => CurriculumWords = words;

    public override string ToString() => DisplayName ?? "Empty ActivityData";
}
