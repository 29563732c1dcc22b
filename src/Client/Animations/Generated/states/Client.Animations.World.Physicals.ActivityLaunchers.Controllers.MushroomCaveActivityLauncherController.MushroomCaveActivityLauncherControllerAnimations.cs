///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.World.Physicals.ActivityLaunchers.Controllers.MushroomCaveActivityLauncherController.MushroomCaveActivityLauncherControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.World.Physicals.ActivityLaunchers.Controllers.MushroomCaveActivityLauncherController;

/// <summary>
/// Provides shared activate and idle animations for the mushroom cave launcher. Its name strings
/// equal those of the barn launcher, so the class used, not the text, tells the two apart.
/// </summary>
public class MushroomCaveActivityLauncherControllerAnimations
{
	public static readonly global::Client.Animation Activate = new("Activate");
	public static readonly global::Client.Animation Idle = new("Idle");
}
