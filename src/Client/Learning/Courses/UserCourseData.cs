using System.Collections.Generic;
using System.Linq;
using Client.Account;
using Client.TeacherPlatform.Levels;
using Tech.General;
using Velmont.Curriculum.Data.Documents;
using Velmont.Wrenfold.Classroom.API.Models.Shared;

namespace Client.TeacherPlatform.CourseData;

/// <summary>The courses that the teacher may use, and the one that a class follows.</summary>
public static class UserCourseData
{
    private const string CoursesFlag = "Courses";

    public static IEnumerable<DocumentID> GetUserCourseIDs() =>
        Pellora.BaseService?.ProductFlags.GetValue(CoursesFlag)?.Split(',').Select(static id => (DocumentID)id) ?? [];

    public static IEnumerable<CurriculumCourse> GetAllUserCourses() => Courses(GetUserCourseIDs());

    public static IEnumerable<CurriculumCourse> GetCoursesThatUserCanSchedule() =>
        Courses(GetUserCourseIDs().Except(StaticCourseData.CoursesToExcludeFromScheduler));

    public static bool HasPreferredCourse(Class classData) => classData.CourseId != null;

    public static CurriculumCourse? GetPreferredCourse(Class classData) =>
        classData.CourseId is { } id ? GetAllUserCourses().FirstOrDefault(course => course.ID == id) : null;

    /// <summary>Returns the class's course or, if it has none, the one that the teacher prefers. If that is not available, it is the first course.</summary>
    /// <remarks>A teacher without a course that can be scheduled gets the digital lessons, if there are any.</remarks>
    public static CurriculumCourse? GetDefaultCourse(Class classData)
    {
        var schedulable = GetCoursesThatUserCanSchedule().ToList();
        if (schedulable.Count == 0)
        {
            Log.Error($"User has no available courses: {classData}");
            return CollectionManager.CourseCollection.FirstOrDefault(static course => course.ID == StaticCourseData.DigitalLessons);
        }

        var candidate = HasPreferredCourse(classData) ? GetPreferredCourse(classData) : ChosenCourse(schedulable);
        return candidate ?? schedulable[0];
    }

    private static CurriculumCourse? ChosenCourse(List<CurriculumCourse> schedulable)
    {
        var choice = TeacherPlatform.Instance?.CurriculumChoice ?? CurriculumChoice.Undefined;
        if (choice == CurriculumChoice.Undefined || choice.HasFlag(CurriculumChoice.Blended))
            return schedulable.Find(static course => course.ID == StaticCourseData.BlendedLessons);
        return choice.HasFlag(CurriculumChoice.Digital) ? schedulable.Find(static course => course.ID == StaticCourseData.DigitalLessons) : null;
    }

    private static IEnumerable<CurriculumCourse> Courses(IEnumerable<DocumentID> ids) =>
        ids.Select(static id => CollectionManager.CourseCollection.FirstOrDefault(course => course.ID == id)).OfType<CurriculumCourse>();
}
