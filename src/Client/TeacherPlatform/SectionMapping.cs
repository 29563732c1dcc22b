using System.Collections.Generic;
using Client.TeacherPlatform.Sections.Common;

namespace Client.TeacherPlatform;

/// <summary>Maps sections to the objects that show them in the open classroom. A section that cannot be opened has none.</summary>
public static class SectionMapping
{
    public static Dictionary<Section, TeacherPlatformSection?> Mapping { get; private set; } = [];

    public static bool Has(Section section) => Mapping.GetValueOrDefault(section) != null;

    public static void Initialize(TeacherPlatformNavigation navigation) => Mapping = new()
    {
        [Section.LevelSelect] = navigation.LevelSelectSection,
        [Section.InspectClass] = navigation.InspectClass,
        [Section.MyLessonsSection] = navigation.MyLessonsSection,
        [Section.LessonPreview] = navigation.LessonPreview,
        [Section.Library] = navigation.Library,
        [Section.LibraryCategories] = navigation.LibraryCategoriesSection,
        [Section.PlayLessons] = navigation.PlayLessons,
        [Section.LevelLessonSelect] = navigation.LessonSelectSection,
        [Section.ClassStudents] = navigation.InspectClass,
    };

    /// <summary>Releases the sections of a classroom that closes.</summary>
    public static void Clear() => Mapping = [];
}
