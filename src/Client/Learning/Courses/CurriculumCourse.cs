/*
 * Turns a course document into an object holding its levels, texts, icon and library categories.
 * Initialize resolves the level links and hands each document to Build, which fills a
 * CurriculumLevel and wraps it in a Level.
 */
using System.Collections.Generic;
using System.Linq;
using Client.Classroom.Curriculum;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Objects;

namespace Client.TeacherPlatform.Levels;

/// <summary>A course: its levels and lessons, and the content that it adds to the library.</summary>
public sealed class CurriculumCourse : CurriculumObject
{
    public string? DisplayName { get; set; }

    public CurriculumIcon? Icon { get; set; }

    public List<Level> Levels { get; set; } = [];

    public List<CurriculumLibraryCategory>? Categories { get; set; }

    public void Initialize(CourseDocument document)
    {
        ID = document.ID;
        DisplayName = document.DisplayName.Current();
        // Links that are null or resolve to nothing are dropped by OfType, so three links with one
        // missing give two levels, still in document order.
        Levels = [.. (document.Levels ?? []).Select(static link => link?.Get()).OfType<LevelDocument>().Select(Build)];
        Icon = CurriculumIcon.From(document.Icon);
        // Without categories in the document the property keeps its value, null on a new course,
        // whereas Levels becomes an empty list.
        if (document.Categories != null)
            Categories = [.. CurriculumLibraryCategory.From(document.Categories)];
    }

    private static Level Build(LevelDocument document)
    {
        // The Level constructor copies its values and parses the id, so the CurriculumLevel must
        // be initialized before it is wrapped.
        var level = new CurriculumLevel();
        level.Initialize(document);
        return new Level(level);
    }
}
