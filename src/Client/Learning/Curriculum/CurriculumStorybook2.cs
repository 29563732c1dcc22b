/*
 * Holds the sub-level, name and ID of a reading book, filled by one of two Initialize overloads
 * according to the kind of document that describes the book.
 */
using Velmont.Curriculum.Data;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Objects;

namespace Client.Classroom.Curriculum;

/// <summary>A levelled reading book.</summary>
public sealed class CurriculumStorybook2 : CurriculumObject
{
    public WrenfoldStorybookSubLevel SubLevel { get; set; }

    /// <summary>The document's ID as text.</summary>
    public string? Id { get; set; }

    public bool Simplified { get; set; }

    public void Initialize(Storybook2DataSourceDocument document)
    {
        SubLevel = document.SubLevel;
        Name = document.Name;
        Id = document.ID.ToString();
        Simplified = document.Simplified;
    }

    /// <summary>
    /// This overload sets Simplified to false itself instead of reading it from the document, so an
    /// object that was filled from a Storybook2DataSourceDocument before does not keep its old
    /// value.
    /// </summary>
    public void Initialize(StorybookSubLevelDataSourceDocument document)
    {
        SubLevel = document.SubLevel;
        Name = document.Name;
        Id = document.ID.ToString();
        Simplified = false;
    }
}
