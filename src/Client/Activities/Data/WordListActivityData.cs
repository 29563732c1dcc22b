using System.Collections.Generic;
using System.IO;
using System.Linq;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities;

/// <summary>Some words; its name lists them.</summary>
public class WordListActivityData : ActivityData
{
    public WordListActivityData()
    {
    }

    /// <param name="name">Of no use: the words are the name.</param>
    public WordListActivityData(List<CurriculumWord?> words, string? name) => CurriculumWords = words;

    /// <exception cref="InvalidDataException">The document has no words, or empty places among them.</exception>
    public WordListActivityData(WordListDataSourceDocument document)
    {
        SourceCurriculumDocumentId = document.ID.ToString();
        if (document.Words == null)
            throw new InvalidDataException($"Word list {document.Name} - {document.ID} has a null word list");
        if (document.Words.Contains(null!))
            throw new InvalidDataException($"Word list {document.Name} - {document.ID} has words that are null");
        CurriculumWords = [.. document.Words.Select(static link => link.GetObject<CurriculumWord>())];
        IconOverride = CurriculumIcon.From(document.IconOverride);
    }

    public static WordListActivityData DefaultWordListActivityData => new([], null);

    public List<CurriculumWord?>? CurriculumWords { get; set; }

    public override string? DisplayName => CurriculumWords == null ? null : string.Join(", ", CurriculumWords.Select(static word => word?.Text));

    public void SetWordList(List<CurriculumWord?> words) => CurriculumWords = words;

    public override string ToString() => DisplayName ?? "Empty ActivityData";
}
