namespace Velmont.Wrenfold.Shared.Course;

/// <summary>Whether an activity takes place on the screen or away from it. The program only returns it, in <c>Class.NextScheduledLesson</c>.</summary>
public enum ActivityTag
{
    Digital = 0,
    Offscreen = 1,
}
