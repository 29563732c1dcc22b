namespace Client.TeacherPlatform;

/// <summary>The pages of the classroom. Their names appear in the links of the bread crumbs and in usage statistics.</summary>
public enum Section
{
    /// <summary>There is no administration page. This is the current section until the first page has opened.</summary>
    AdminSection = 0,

    LevelSelect = 1,
    InspectClass = 2,
    MyLessonsSection = 3,
    LessonPreview = 4,
    Library = 5,
    LibraryCategories = 6,

    /// <summary>Not used at present. The tab for the teacher's classes opens <see cref="InspectClass"/>.</summary>
    MyClasses = 7,

    PlayLessons = 8,
    LevelLessonSelect = 9,

    /// <summary>Opens <see cref="InspectClass"/> at the tab with the students. Not used at present.</summary>
    ClassStudents = 11,
}
