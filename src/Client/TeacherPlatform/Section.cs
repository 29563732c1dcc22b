namespace Client.TeacherPlatform;

/// <summary>The pages of the classroom. Their names appear in the links of the bread crumbs and in usage statistics.</summary>
public enum Section
{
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
    ClassStudents = 11,
}
