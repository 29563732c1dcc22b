/*
 * Builds a tree of level objects from a LevelDocument, following its links to lessons and
 * sub-levels. The public Initialize starts with an empty path; the private one fills in this
 * level, creates its lessons through Targets and Lesson, then creates a new child for each
 * sub-level and calls itself on it. The path holds the IDs from the root down and ends the
 * recursion when a level links back to one above it.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Tech.General;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Objects;

namespace Client.Classroom.Curriculum;

/// <summary>A level with its own copies of its lessons and sub-levels, shared with no other course.</summary>
public sealed class CurriculumLevel : CurriculumObject
{
    public string? DisplayName { get; set; }

    public string? BookGuideSummary { get; set; }

    public List<CurriculumLesson> Lessons { get; set; } = [];

    public List<CurriculumLevel> SubLevels { get; set; } = [];

    public CurriculumIcon? Icon { get; set; }

    public void Initialize(LevelDocument document) => Initialize(document, []);

    private static CurriculumLesson Lesson(LessonDocument document)
    {
        var lesson = new CurriculumLesson();
        lesson.Initialize(document);
        return lesson;
    }

    /// <summary>
    /// A null list counts as empty and null entries are dropped, but a link whose document cannot
    /// be found throws once the sequence reaches it.
    /// </summary>
    private static IEnumerable<T> Targets<T>(List<DocumentLink<T>>? links) =>
        (links ?? []).Where(static link => link is not null)
            .Select(static link => link.Get() ?? throw new InvalidOperationException($"There is no {typeof(T).Name} {link.ID}"));

    /// <summary>
    /// The path holds the IDs of the levels above this one, without its own. If A links to B and B
    /// links back to A, then B has deeper = [A, B], so A is logged and skipped there. Siblings are
    /// not in the path, so two branches may both include the same level and each gets its own
    /// object.
    /// </summary>
    private void Initialize(LevelDocument document, IReadOnlyCollection<DocumentID> path)
    {
        Name = document.Name;
        ID = document.ID;
        Icon = CurriculumIcon.From(document.Icon);
        // The texts are read as plain strings in the language or culture active now, so a later
        // switch does not change them until Initialize runs again.
        DisplayName = document.DisplayName.Current();
        BookGuideSummary = document.BookGuideSummary.Current();
        Lessons = [.. Targets(document.Lessons).Select(Lesson)];
        // A new list keeps a second call from adding to the children of the first.
        SubLevels = [];
        DocumentID[] deeper = [.. path, document.ID];
        foreach (var child in Targets(document.SubLevels))
        {
            if (deeper.Contains(child.ID))
            {
                Log.Error($"The level {child} contains itself");
                continue;
            }

            var level = new CurriculumLevel();
            level.Initialize(child, deeper);
            SubLevels.Add(level);
        }
    }
}
