///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.Firework.Physicals.FireworkRocketInternals.Animations.FireworkRocketController.FireworkRocketControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.Firework.Physicals.FireworkRocketInternals.Animations.FireworkRocketController;

/// <summary>
/// Names the firework rocket's animations, from spawning and activation to launch outcomes, with
/// Default and Dialogue inherited. Fields drop the underscore of the strings, so
/// FireworkRocketSpawn is built from "FireworkRocket_Spawn". The class holds names only; choosing
/// an outcome and ordering the animations is up to its callers.
/// </summary>
public class FireworkRocketControllerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation FireworkRocketIdleActive = new("FireworkRocket_IdleActive");
	/// <summary>
	/// Successful launches are numbered 1 to 5, as are failed ones, and the fields are not declared
	/// side by side. No array groups them, so code that picks a variant needs its own mapping, for
	/// instance 3 to FireworkRocketLaunchSuccess3, and a sixth variant would have to be added there
	/// as well.
	/// </summary>
	public static readonly global::Client.Animation FireworkRocketLaunchSuccess1 = new("FireworkRocket_LaunchSuccess1");
	public static readonly global::Client.Animation FireworkRocketActivate = new("FireworkRocket_Activate");
	public static readonly global::Client.Animation FireworkRocketSpawn = new("FireworkRocket_Spawn");
	public static readonly global::Client.Animation FireworkRocketHidden = new("FireworkRocket_Hidden");
	public static readonly global::Client.Animation FireworkRocketIdle = new("FireworkRocket_Idle");
	public static readonly global::Client.Animation FireworkRocketLaunchFail1 = new("FireworkRocket_LaunchFail1");
	public static readonly global::Client.Animation FireworkRocketDeactivate = new("FireworkRocket_Deactivate");
	public static readonly global::Client.Animation FireworkRocketLaunchSuccess2 = new("FireworkRocket_LaunchSuccess2");
	public static readonly global::Client.Animation FireworkRocketLaunchSuccess3 = new("FireworkRocket_LaunchSuccess3");
	public static readonly global::Client.Animation FireworkRocketLaunchSuccess4 = new("FireworkRocket_LaunchSuccess4");
	public static readonly global::Client.Animation FireworkRocketLaunchSuccess5 = new("FireworkRocket_LaunchSuccess5");
	public static readonly global::Client.Animation FireworkRocketLaunchFail2 = new("FireworkRocket_LaunchFail2");
	public static readonly global::Client.Animation FireworkRocketLaunchFail3 = new("FireworkRocket_LaunchFail3");
	public static readonly global::Client.Animation FireworkRocketLaunchFail4 = new("FireworkRocket_LaunchFail4");
	public static readonly global::Client.Animation FireworkRocketLaunchFail5 = new("FireworkRocket_LaunchFail5");
	/// <summary>
	/// Has no number and no success or fail part, so it belongs to neither numbered set.
	/// </summary>
	public static readonly global::Client.Animation FireworkRocketLaunchInitial = new("FireworkRocket_LaunchInitial");
}
