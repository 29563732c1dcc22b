using System.Collections.Generic;
using Client.TeacherPlatform.Sections.Common;

namespace Client.TeacherPlatform;

/// <summary>Maps each <see cref="Section"/> to the object that shows it in the open classroom.</summary>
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
}
