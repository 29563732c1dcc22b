/*
 * Identifies a book by reading level and by whether its simplified pages are wanted, and holds its
 * title for each teaching culture. All constructors go through the one that takes the level and
 * the flag, which leaves the titles empty. A curriculum object then adds one title, while a
 * document supplies its whole set.
 */
using Client.Classroom.Curriculum;
using Client.Localisation;
using Velmont.Curriculum.Data;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Translatables;

namespace Client.Activities;

/// <summary>The book that an activity reads, identified by its reading level.</summary>
public sealed class Storybook2ActivityData : ActivityData
{
    public Storybook2ActivityData(CurriculumStorybook2 book)
        : this(book.SubLevel, book.Simplified)
    {
        SourceCurriculumDocumentId = book.Id;
        // Goes through the setter below, so the name is stored only under the teaching culture
        // that is set at this moment.
        DisplayName = book.Name;
    }

    public Storybook2ActivityData(WrenfoldStorybookSubLevel subLevel, bool simplified)
    {
        StorybookSubLevel = subLevel;
        Simplified = simplified;
    }

    public Storybook2ActivityData(Storybook2DataSourceDocument document)
        : this(document.SubLevel, document.Simplified)
    {
        SourceCurriculumDocumentId = document.ID.ToString();
        // Replaces the empty set, so titles for other cultures stay available. A document without
        // titles gets an empty set, which keeps the property from being null.
        TeachingCultureDependentDisplayName = document.DisplayName ?? new TeachingTranslatable<string>();
    }

    public static Storybook2ActivityData DefaultStorybook2 { get; } = new(WrenfoldStorybookSubLevel.Introductions, false);

    public WrenfoldStorybookSubLevel StorybookSubLevel { get; }

    /// <summary>Whether to read the simplified pages, if the book has them.</summary>
    public bool Simplified { get; }

    public TeachingTranslatable<string> TeachingCultureDependentDisplayName { get; } = new();

    public override string? DisplayName
    {
        // Looks up the culture on each read, so the title follows a change of teaching culture.
        get => TeachingCultureDependentDisplayName[LocalisationManager.TeachingCulture];
        protected set => TeachingCultureDependentDisplayName[LocalisationManager.TeachingCulture] = value;
    }
}
