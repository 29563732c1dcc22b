/*
 * Answers false to each setting, so a switch added to the interface needs its release value here
 * before the program compiles.
 */
namespace Client.EntrySequence.Build;

/// <summary>The settings of release builds.</summary>
public sealed class ReleaseBuildConfiguration : IBuildConfiguration
{
    public bool ShowDebugMenu => false;

    public bool ShowFPS => false;

    public bool UseSlackBugReporter => false;

    public bool CanDoShowAllCoursesCheat => false;

    public bool AllowCheats => false;

    public bool EnableDebugLogging => false;

    public bool MakeAsserts => false;
}
