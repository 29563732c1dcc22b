using System.Collections.Generic;
using System.Linq;
using Tech.General;
using Velmont.Curriculum.Data.Documents;

namespace Velmont.Curriculum.Data;

/// <summary>Traverses the levels and lessons of courses, skipping missing levels and any level that appears again below itself.</summary>
/// <remarks>Not used at present: the program uses the levels and lessons of CurriculumCourse.</remarks>
public static class ExtensionMethods
{
    /// <summary>Returns the levels that have no sub-levels.</summary>
    public static List<LevelDocument> GetAllLevels(this CourseDocument course) =>
        [.. Resolve(course.Levels, []).SelectMany(static level => Leaves(level, []))];

    public static List<LessonDocument?> GetAllLessons(this CourseDocument course) =>
        [.. Resolve(course.Levels, []).SelectMany(GetAllLessons)];

    /// <summary>Returns all lessons, starting with those of the sub-levels, with null for each missing one.</summary>
    public static IEnumerable<LessonDocument?> GetAllLessons(this LevelDocument level) => Lessons(level, []);

    private static IEnumerable<LevelDocument> Leaves(LevelDocument level, IReadOnlyCollection<DocumentID> path)
    {
        if (level.SubLevels is not { Count: > 0 })
            return [level];
        DocumentID[] deeper = [.. path, level.ID];
        return Resolve(level.SubLevels, deeper).SelectMany(child => Leaves(child, deeper));
    }

    private static IEnumerable<LessonDocument?> Lessons(LevelDocument level, IReadOnlyCollection<DocumentID> path)
    {
        DocumentID[] deeper = [.. path, level.ID];
        return Resolve(level.SubLevels, deeper).SelectMany(child => Lessons(child, deeper))
            .Concat((level.Lessons ?? []).Select(static link => link?.Get()));
    }

    private static IEnumerable<LevelDocument> Resolve(IEnumerable<DocumentLink<LevelDocument>>? links, IReadOnlyCollection<DocumentID> path)
    {
        foreach (var link in links ?? [])
        {
            if (link?.Get() is not { } level)
                continue;
            if (path.Contains(level.ID))
                Log.Error($"The level {level} contains itself");
            else
                yield return level;
        }
    }
}
