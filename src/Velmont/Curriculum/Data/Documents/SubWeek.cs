namespace Velmont.Curriculum.Data.Documents;

/// <summary>A run of consecutive lessons on one subject.</summary>
public sealed partial class SubWeek
{
    /// <summary>Not used at present.</summary>
    public SubjectDocument? ToSubject() => Subject?.Get();
}
