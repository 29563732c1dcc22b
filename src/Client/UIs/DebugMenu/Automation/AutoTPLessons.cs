using Client.TeacherPlatform.Sections.PlayLessons;

namespace Client.UIs.DebugMenu;

/// <summary>Tells whether a lesson is being played. Not used at present: <see cref="AutoTP"/> and the lesson player's hook do the playing.</summary>
public static class AutoTPLessons
{
    private const float InitialActionSeconds = 1;

    /// <summary>Seconds between two steps.</summary>
    public static float _actionDelay { get; set; } = InitialActionSeconds;

    public static bool InALesson => _aPlayer is { IsDeleted: false };

    private static ActivityPlayer? _aPlayer => PlayLessonsSection.ActivityPlayerInstance;

    public static void DoAutomation()
    {
    }

    public static void ResetActionTimer() => _actionDelay = InitialActionSeconds;
}
