using Client.TeacherPlatform.Levels;
using GameEngine;

namespace Client.TeacherPlatform.Sections.InspectClass;

/// <summary>A course in the list from which a teacher selects the one to schedule.</summary>
public sealed class CourseOptionData(CurriculumCourse course) : UiDropdownOption((course.DisplayName ?? "").ReplaceLineEndings(" "))
{
    public CurriculumCourse Course { get; } = course;
}
