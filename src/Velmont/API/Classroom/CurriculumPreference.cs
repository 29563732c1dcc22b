namespace Velmont.Wrenfold.Shared.School;

/// <summary>The kind of courses that a school uses. Not used at present.</summary>
public enum CurriculumPreference
{
    All = 0,
    Blended = 1,
    Digital = 2,
}
