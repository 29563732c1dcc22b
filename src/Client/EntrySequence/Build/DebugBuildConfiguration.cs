/*
 * Fixes the development settings: the switches are on, except the one that offers all courses,
 * which is off as in release builds.
 */
namespace Client.EntrySequence.Build;

/// <summary>The settings of development builds.</summary>
public sealed class DebugBuildConfiguration : IBuildConfiguration
{
    public bool ShowDebugMenu => true;

    public bool ShowFPS => true;

    public bool UseSlackBugReporter => true;

    public bool CanDoShowAllCoursesCheat => false;

    public bool AllowCheats => true;

    public bool EnableDebugLogging => true;

    public bool MakeAsserts => true;
}
