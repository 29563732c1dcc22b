/*
 * Keeps a list of words with their emphasised phonics, and the same words grouped by phonic. The
 * groups are built once, at construction, so later changes to the words do not reach them.
 * Curriculum objects and documents hold links, which Resolve turns into objects before the public
 * constructor groups them.
 */
using System.Collections.Generic;
using System.Linq;
using Client.Classroom.Curriculum;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities;

/// <summary>Words, each with the phonic in it that the activity emphasises.</summary>
public sealed class PhonicsWordListActivityData : ActivityData
{
    public PhonicsWordListActivityData(IEnumerable<WordWithPhonicEmphasis> words, string? displayName)
    {
        Words = words;
        DisplayName = displayName;
        foreach (var pair in words)
        {
            // A word without an emphasised phonic belongs to no group.
            if (pair.Phonic == null)
                continue;
            // The first word of a phonic creates its group and later ones join it in list order.
            // The pairs sh/ship, null/cat and sh/shop give one group with ship and shop, while
            // Words keeps all three.
            if (!WordsGroupByEmphasisPhonic.TryGetValue(pair.Phonic, out var group))
                WordsGroupByEmphasisPhonic[pair.Phonic] = group = [];
            group.Add(pair.Word);
        }
    }

    public PhonicsWordListActivityData(CurriculumPhonicsWordList list)
        : this(list.Words, source: list.Id)
    {
    }

    public PhonicsWordListActivityData(PhonicsWordListDataSourceDocument document)
        : this(document.Words, source: document.ID.ToString())
    {
    }

    /// <summary>
    /// The display name is set afterwards because it is built from the resolved words. A missing
    /// word leaves an empty place between the commas.
    /// </summary>
    private PhonicsWordListActivityData(IEnumerable<WordWithPhonic>? words, string? source)
        : this(Resolve(words), displayName: null)
    {
        SourceCurriculumDocumentId = source;
        DisplayName = string.Join(", ", Words.Select(static pair => pair.Word?.Text));
    }

    public IEnumerable<WordWithPhonicEmphasis> Words { get; }

    public Dictionary<CurriculumPhonic, List<CurriculumWord?>> WordsGroupByEmphasisPhonic { get; } = [];

    /// <summary>
    /// Builds a real list, since the words are enumerated more than once. A null input gives an
    /// empty list, and a missing link gives a null member in its pair.
    /// </summary>
    private static List<WordWithPhonicEmphasis> Resolve(IEnumerable<WordWithPhonic>? words) =>
    [
        .. (words ?? []).Select(static pair => new WordWithPhonicEmphasis
        {
            Phonic = pair.Phonic?.GetObject<CurriculumPhonic>(),
            Word = pair.Word?.GetObject<CurriculumWord>(),
        }),
    ];
}
