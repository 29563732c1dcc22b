namespace Velmont.Curriculum.Data.Documents;

/// <summary>A part of a week in a course template: blocks of lesson templates, and the subject that provides their content.</summary>
public sealed partial class SubWeek
{
    /// <summary>Not used at present.</summary>
    public SubjectDocument? ToSubject() => Subject?.Get();
}
