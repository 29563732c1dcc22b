///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.World.Physicals.ActivityLaunchers.Controllers.FishingrodActivityLauncherController.FishingrodActivityLauncherControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.World.Physicals.ActivityLaunchers.Controllers.FishingrodActivityLauncherController;

/// <summary>
/// Provides shared idle and activate animations for the fishing rod launcher.
/// </summary>
public class FishingrodActivityLauncherControllerAnimations
{
	/// <summary>
	/// Unlike the other launchers' plain "Idle" and "Activate", these names start with
	/// "ActivityLauncher_", so code shared between launchers cannot assume one spelling.
	/// </summary>
	public static readonly global::Client.Animation ActivityLauncherIdle = new("ActivityLauncher_Idle");
	public static readonly global::Client.Animation ActivityLauncherActivate = new("ActivityLauncher_Activate");
}
