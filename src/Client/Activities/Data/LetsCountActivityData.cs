using System.Collections.Generic;
using System.Linq;
using Client.Classroom.Curriculum;
using Velmont.Curriculum.Data;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities;

/// <summary>The words and the number of cards of a counting game.</summary>
public sealed class LetsCountActivityData : WordListActivityData
{
    public const int DefaultCardCount = 6;

    public LetsCountActivityData(LetsCountDataSourceDocument document)
        : this([.. (document.Words ?? []).Select(static link => link?.GetObject<CurriculumWord>())])
    {
        SourceCurriculumDocumentId = document.ID.ToString();
        CardCount = document.CardCount;
        DisplayName = document.DisplayName?.Current();
    }

    public LetsCountActivityData(List<CurriculumWord?> words)
        : base(words, null) => ConfigureWords(words);

    public int CardCount { get; set; } = DefaultCardCount;

    public LetsCountMode LetsCountMode { get; private set; }

    /// <summary>The title of the curriculum document, or the list of words if it has none.</summary>
    public override string? DisplayName
    {
        get => field ?? base.DisplayName;
        protected set;
    }

    /// <summary>Chooses the mode that suits a list of words.</summary>
    public void ConfigureWords(List<CurriculumWord?> words) =>
        LetsCountMode = words.TrueForAll(static word => word?.PartOfSpeech == PartOfSpeech.Number) ? LetsCountMode.Numbers : LetsCountMode.RandomWords;
}
