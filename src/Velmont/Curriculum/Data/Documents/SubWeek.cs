namespace Velmont.Curriculum.Data.Documents;

/// <summary>A run of consecutive lessons on one subject.</summary>
public partial class SubWeek
{
    public SubjectDocument? ToSubject() => Subject?.Get();
}
