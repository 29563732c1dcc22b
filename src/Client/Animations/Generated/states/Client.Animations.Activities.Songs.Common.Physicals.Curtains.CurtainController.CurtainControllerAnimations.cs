///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.Songs.Common.Physicals.Curtains.CurtainController.CurtainControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.Songs.Common.Physicals.Curtains.CurtainController;

/// <summary>
/// Names the curtain animations as static fields: two resting states and the opening and closing
/// moves.
/// </summary>
public class CurtainControllerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation CurtainsIdle = new("Curtains_Idle");
	public static readonly global::Client.Animation CurtainsOpen = new("Curtains_Open");
	/// <summary>
	/// A separate name from "Curtains_Idle"; code that wants the curtains resting after
	/// Curtains_Open has to choose this one, as the two strings differ only by their ending.
	/// </summary>
	public static readonly global::Client.Animation CurtainsIdleOpened = new("Curtains_IdleOpened");
	public static readonly global::Client.Animation CurtainsClose = new("Curtains_Close");
}
