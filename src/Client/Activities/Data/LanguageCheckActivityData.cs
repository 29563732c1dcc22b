/*
 * Holds the questions and sentences of a language check. They come from a document, whose links
 * are resolved at construction, or from a curriculum object; the parameterless constructor leaves
 * both lists empty.
 */
using System.Collections.Generic;
using System.Linq;
using Client.Classroom.Curriculum;
using Client.CurriculumObjects;
using Velmont.Curriculum.Data.Documents;

namespace Client.Activities;

/// <summary>The content of a language check: questions with their answers, and sentences without a question.</summary>
public sealed class LanguageCheckActivityData : ActivityData
{
    public LanguageCheckActivityData()
    {
    }

    public LanguageCheckActivityData(LanguageCheckActivityDataDocument document)
    {
        SourceCurriculumDocumentId = document.ID.ToString();
        // A null link becomes a null entry instead of being dropped, so three links give three
        // entries and readers have to expect null.
        Questions = [.. document.QuestionAnswers.Select(static link => link?.GetObject<CurriculumQuestion>())];
        Structures = [.. document.Structures.Select(static link => link?.GetObject<CurriculumStructure>())];
    }

    /// <summary>Not used at present.</summary>
    public LanguageCheckActivityData(CurriculumLanguageCheck check)
    {
        // The lists are assigned without being copied here.
        SourceCurriculumDocumentId = check.Id;
        Questions = check.Questions;
        Structures = check.Structures;
    }

    public List<CurriculumQuestion?> Questions { get; } = [];

    public List<CurriculumStructure?> Structures { get; } = [];
}
