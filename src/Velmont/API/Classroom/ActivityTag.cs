namespace Velmont.Wrenfold.Shared.Course;

/// <summary>The kinds of activities: those on the screen and those without it. Not read by the program.</summary>
public enum ActivityTag
{
    Digital = 0,
    Offscreen = 1,
}
