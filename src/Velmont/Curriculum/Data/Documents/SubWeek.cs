namespace Velmont.Curriculum.Data.Documents;

/// <summary>Some lessons in a row on one subject.</summary>
public partial class SubWeek
{
    public SubjectDocument? ToSubject() => Subject?.Get();
}
