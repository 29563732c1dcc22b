using System;
using System.Collections.Generic;
using System.Linq;
using Tech.Localisation;
using Velmont.Curriculum.Data.Documents;

namespace Velmont.Curriculum.Data.Objects;

/// <summary>A word in the current teaching culture. The same object is updated when the culture changes.</summary>
[RequiresReload(typeof(CurriculumWordDocument))]
public sealed class CurriculumWord : CurriculumObject
{
    public string? Text { get; set; }

    public PartOfSpeech PartOfSpeech { get; set; }

    /// <summary>Not used at present.</summary>
    [Obsolete]
    public IReadOnlyList<WrenfoldPhonicsLevel>? WrenfoldPhonicsLevelList { get; set; }

    /// <summary>Always null at present, because words that are built from documents have no legacy topics.</summary>
    [Obsolete]
    public IReadOnlyList<WrenfoldTopic>? WrenfoldTopicList { get; set; }

    public IReadOnlyList<CurriculumPhonic?>? Phonics { get; set; }

    /// <summary>The words that a game must not offer beside this one, because either could be taken for the other.</summary>
    public IReadOnlyList<CurriculumWord> RelatedWords { get; set; } = [];

    public void Initialize(CurriculumWordDocument document, TeachingCulture culture)
    {
        Text = document.Text?.GetValue(culture);
        PartOfSpeech = document.PartOfSpeech;
        RelatedWords = [.. document.RelatedWords.Select(static link => link.GetObject<CurriculumWord>()).OfType<CurriculumWord>()];
        if (document.Phonics != null)
            Phonics = document.Phonics.GetValue(culture)?.Select(static link => link?.GetObject<CurriculumPhonic>()).ToList();
    }
}
