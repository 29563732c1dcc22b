namespace Velmont.Wrenfold.Shared.School;

/// <summary>Which kind of courses a school works with.</summary>
public enum CurriculumPreference
{
    All = 0,
    Blended = 1,
    Digital = 2,
}
