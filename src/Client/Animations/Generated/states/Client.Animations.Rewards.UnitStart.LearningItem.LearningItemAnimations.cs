///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Rewards.UnitStart.LearningItem.LearningItemAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Rewards.UnitStart.LearningItem;

/// <summary>
/// Exposes one shared animation object whose single name, "RiseRotateAndLeave", covers the rise,
/// the rotation and the departure, so callers have no separate steps to select.
/// </summary>
public class LearningItemAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation RiseRotateAndLeave = new("RiseRotateAndLeave");
}
