///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.World.Physicals.ActivityLaunchers.Controllers.FishbucketActivityLauncherController.FishbucketActivityLauncherControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.World.Physicals.ActivityLaunchers.Controllers.FishbucketActivityLauncherController;

/// <summary>
/// Provides shared idle and activate animations for the fish bucket launcher. These objects are
/// separate from the same-named fields in the beanstalk class, even though the name strings are
/// equal.
/// </summary>
public class FishbucketActivityLauncherControllerAnimations
{
	public static readonly global::Client.Animation Idle = new("Idle");
	public static readonly global::Client.Animation Activate = new("Activate");
}
