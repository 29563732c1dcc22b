using Client.TeacherPlatform.Levels;
using GameEngine;

namespace Client.TeacherPlatform.Sections.InspectClass;

/// <summary>One course to plan lessons from.</summary>
public sealed class CourseOptionData(CurriculumCourse course) : UiDropdownOption((course.DisplayName ?? "").ReplaceLineEndings(" "))
{
    public CurriculumCourse Course { get; } = course;
}
