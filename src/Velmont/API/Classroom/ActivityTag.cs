namespace Velmont.Wrenfold.Shared.Course;

/// <summary>Whether an activity takes place on the screen or away from it. Not used at present.</summary>
public enum ActivityTag
{
    Digital = 0,
    Offscreen = 1,
}
