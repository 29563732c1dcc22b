using Client.TeacherPlatform.Sections.PlayLessons;

namespace Client.UIs.DebugMenu;

/// <summary>Tells automation code whether a lesson is being played. <see cref="AutoTP"/> and the lesson player's hook do the playing.</summary>
public static class AutoTPLessons
{
    private const float InitialActionDelay = 1;

    /// <summary>Seconds between two steps.</summary>
    public static float _actionDelay { get; set; } = InitialActionDelay;

    public static bool InALesson => _aPlayer is { IsDeleted: false };

    private static ActivityPlayer? _aPlayer => PlayLessonsSection.ActivityPlayerInstance;

    public static void DoAutomation()
    {
    }

    public static void ResetActionTimer() => _actionDelay = InitialActionDelay;
}
