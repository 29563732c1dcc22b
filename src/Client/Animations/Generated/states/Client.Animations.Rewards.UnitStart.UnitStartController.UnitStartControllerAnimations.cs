///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Rewards.UnitStart.UnitStartController.UnitStartControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Rewards.UnitStart.UnitStartController;

/// <summary>
/// Exposes one shared animation object for the start of a unit and inherits the rest, including the
/// Parameters class, from ActorAnimations.
/// </summary>
public class UnitStartControllerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation UnitStartAnim = new("UnitStartAnim");
}
