namespace Velmont.Wrenfold.Shared.Course;

/// <summary>Whether an activity needs the screen.</summary>
public enum ActivityTag
{
    Digital = 0,
    Offscreen = 1,
}
