///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.World.Physicals.ActivityLaunchers.Controllers.MushroomGreenhouseActivityLauncherController.MushroomGreenhouseActivityLauncherControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.World.Physicals.ActivityLaunchers.Controllers.MushroomGreenhouseActivityLauncherController;

/// <summary>
/// Provides shared activate and idle animations for the mushroom greenhouse launcher. As the fields
/// are static and readonly, each reference is set once and callers cannot replace it with another
/// animation.
/// </summary>
public class MushroomGreenhouseActivityLauncherControllerAnimations
{
	public static readonly global::Client.Animation Activate = new("Activate");
	public static readonly global::Client.Animation Idle = new("Idle");
}
