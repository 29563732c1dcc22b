///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.Fishing.Physicals.Pelican.Internals.Animation.PelicanAC.PelicanACAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.Fishing.Physicals.Pelican.Internals.Animation.PelicanAC;

/// <summary>
/// Names the pelican's animations, which fall mainly into an inactive and an active group marked by
/// the prefix of the string. Fields drop the underscores, so ActiveEatAccept is built from
/// "Active_Eat_Accept". Sleep and EnterFlying carry neither prefix, so testing a name for "Active_"
/// or "Inactive_" does not classify them.
/// </summary>
public class PelicanACAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation InactiveIdle = new("Inactive_Idle");
	public static readonly global::Client.Animation InactiveShift = new("Inactive_Shift");
	public static readonly global::Client.Animation ActiveIdle = new("Active_Idle");
	public static readonly global::Client.Animation ActiveExit = new("Active_Exit");
	public static readonly global::Client.Animation ActiveEat = new("Active_Eat");
	public static readonly global::Client.Animation ActiveEatAccept = new("Active_Eat_Accept");
	/// <summary>
	/// Combo exists for accepted food alone; a rejection has one animation whatever the streak.
	/// </summary>
	public static readonly global::Client.Animation ActiveEatAcceptCombo = new("Active_Eat_Accept_Combo");
	public static readonly global::Client.Animation ActiveEatReject = new("Active_Eat_Reject");
	public static readonly global::Client.Animation Sleep = new("Sleep");
	public static readonly global::Client.Animation EnterFlying = new("Enter_Flying");
	public static readonly global::Client.Animation InactiveCrawl = new("Inactive_Crawl");
}
