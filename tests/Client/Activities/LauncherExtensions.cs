using System;
using Client.Physicals;
using Tests.Support;

namespace Tests.Activities;

/// <summary>Finds activity launchers in end-to-end tests.</summary>
internal static class LauncherExtensions
{
    /// <summary>Waits until the current area has a launcher that matches, and returns it.</summary>
    public static ActivityLauncherPhysical FindLauncher(this EndToEndTestBase test, Predicate<ActivityLauncherPhysical> match)
    {
        test.Until(() => GameState.Here.ActivityLauncherManager.Launchers.Exists(match));
        return GameState.Here.ActivityLauncherManager.Launchers.Find(match)!;
    }
}
