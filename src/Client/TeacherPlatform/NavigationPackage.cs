using System;
using System.Collections.Generic;
using Client.TeacherPlatform.Levels;
using Client.TeacherPlatform.Sections.Common;
using Velmont.Curriculum.Data.Documents.Library;

namespace Client.TeacherPlatform;

/// <summary>A request to open a section, with the content to show there.</summary>
public class NavigationPackage
{
    public Section Section { get; set; }

    public ClassroomLesson? Lesson { get; set; }

    public string? OverrideBreadCrumbsName
    {
        get;
        set => field = string.IsNullOrEmpty(value) ? "Unknown" : value.Replace("\r\n", " ").Replace('\n', ' ');
    }

    public LevelsSectionDisplayMode LevelsSectionDisplayMode { get; set; }

    /// <summary>The activities to play if there is no lesson.</summary>
    public List<ClassroomActivity>? Activities { get; set; }

    public LessonCollectionNode? LessonCollectionNode { get; set; }

    public CourseNode? CourseNode { get; set; }

    public IEnumerable<Level>? Levels { get; set; }

    public IEnumerable<CurriculumCourse>? Courses { get; set; }

    /// <summary>The letter that identifies the workbook of the levels. Not set at present.</summary>
    public char Series { get; set; }

    public CurriculumLibraryCategory? ActivityCategory { get; set; }

    public string? AnalyticsName { get; set; }

    /// <summary>Not used at present.</summary>
    public IEnumerable<LibraryResourceEntryDocument>? Resources { get; set; }

    public string BreadCrumbName => OverrideBreadCrumbsName ?? GetSection().BreadCrumbName(this);

    /// <exception cref="InvalidOperationException">The classroom has no such section.</exception>
    public TeacherPlatformSection GetSection() => SectionMapping.Mapping.GetValueOrDefault(Section)
        ?? throw new InvalidOperationException("NavigateTo was provided with no destination section");

    public override string ToString() => Section.ToString();
}
