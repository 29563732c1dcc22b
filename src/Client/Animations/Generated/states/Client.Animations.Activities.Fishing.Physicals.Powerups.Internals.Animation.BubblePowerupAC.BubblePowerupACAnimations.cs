///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.Fishing.Physicals.Powerups.Internals.Animation.BubblePowerupAC.BubblePowerupACAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.Fishing.Physicals.Powerups.Internals.Animation.BubblePowerupAC;

/// <summary>
/// Names the bubble powerup's animations and the parameters that go with them, both extending the
/// sets in ActorAnimations.
/// </summary>
public class BubblePowerupACAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation Blinking = new("Blinking");
	public static readonly global::Client.Animation Collect = new("Collect");
	public static readonly global::Client.Animation Despawn = new("Despawn");
	public static readonly global::Client.Animation Idle = new("Idle");
	public static readonly global::Client.Animation Spawn = new("Spawn");
	
	/// <summary>
	/// Deriving from the base Parameters keeps its constants available here, so
	/// BubblePowerupACAnimations.Parameters.ReturnToDefault still compiles. These are names only;
	/// the type of value each parameter takes is not recorded.
	/// </summary>
	public new class Parameters : global::ActorAnimations.Parameters
	{
		public const string IsCollected = "IsCollected";
		public const string IsBlinking = "IsBlinking";
		public const string IsLeaving = "IsLeaving";
	}
}
