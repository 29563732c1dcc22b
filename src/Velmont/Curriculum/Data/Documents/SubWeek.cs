namespace Velmont.Curriculum.Data.Documents;

/// <summary>A run of consecutive lessons on one subject.</summary>
public sealed partial class SubWeek
{
    public SubjectDocument? ToSubject() => Subject?.Get();
}
