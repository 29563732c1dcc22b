namespace Velmont.Wrenfold.Shared.Course;

/// <summary>The kinds of activities: those on the screen and those without it. Not used at present.</summary>
public enum ActivityTag
{
    Digital = 0,
    Offscreen = 1,
}
