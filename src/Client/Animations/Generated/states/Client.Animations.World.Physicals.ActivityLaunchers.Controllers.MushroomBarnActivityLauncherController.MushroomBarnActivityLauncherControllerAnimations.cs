///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.World.Physicals.ActivityLaunchers.Controllers.MushroomBarnActivityLauncherController.MushroomBarnActivityLauncherControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.World.Physicals.ActivityLaunchers.Controllers.MushroomBarnActivityLauncherController;

/// <summary>
/// Provides shared activate and idle animations for the mushroom barn launcher. The type stands
/// alone without a base class, so it cannot be passed where an ActorAnimations type is required.
/// </summary>
public class MushroomBarnActivityLauncherControllerAnimations
{
	public static readonly global::Client.Animation Activate = new("Activate");
	public static readonly global::Client.Animation Idle = new("Idle");
}
