///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.World.Physicals.ActivityLaunchers.Controllers.BeanstalkActivityLauncherController.BeanstalkActivityLauncherControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.World.Physicals.ActivityLaunchers.Controllers.BeanstalkActivityLauncherController;

/// <summary>
/// Provides shared idle and activate animations for the beanstalk launcher. There is no base class,
/// so the inherited members that other animation classes get from ActorAnimations are not available
/// through this one.
/// </summary>
public class BeanstalkActivityLauncherControllerAnimations
{
	public static readonly global::Client.Animation Idle = new("Idle");
	public static readonly global::Client.Animation Activate = new("Activate");
}
