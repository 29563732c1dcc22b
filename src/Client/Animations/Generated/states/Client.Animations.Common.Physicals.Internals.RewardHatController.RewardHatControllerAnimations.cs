///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Common.Physicals.Internals.RewardHatController.RewardHatControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Common.Physicals.Internals.RewardHatController;

/// <summary>
/// Supplies shared Client.Animation objects for a hat reward: zooming in to and out from the kid, a
/// cancel variant, the idle hat and the monkey's presentation. Nothing here sets a playing order;
/// the calling code chooses which object to use.
/// </summary>
public class RewardHatControllerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation ZoomingOutFromKid = new("ZoomingOutFromKid");
	public static readonly global::Client.Animation ZoomingInToKid = new("ZoomingInToKid");
	public static readonly global::Client.Animation ZoomingOutFromKidCancel = new("ZoomingOutFromKidCancel");
	public static readonly global::Client.Animation HatIdle = new("HatIdle");
	public static readonly global::Client.Animation MonkeyPresentsHat = new("MonkeyPresentsHat");
}
