///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.World.Physicals.Interactives.Animation.TentController.TentControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.World.Physicals.Interactives.Animation.TentController;

/// <summary>
/// Names the tent's animations and the parameters that its controller adds to the inherited ones.
/// </summary>
public class TentControllerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation TentEnter = new("Tent_Enter");
	public static readonly global::Client.Animation TentExit = new("Tent_Exit");
	public static readonly global::Client.Animation TentIdle = new("Tent_Idle");
	/// <summary>
	/// The string contains a space before the 0, which the identifier cannot show. It is a
	/// different animation name from "Tent_Idle", so neither may replace the other.
	/// </summary>
	public static readonly global::Client.Animation TentIdle0 = new("Tent_Idle 0");
	
	public new class Parameters : global::ActorAnimations.Parameters
	{
		public const string Interacted = "Interacted";
		public const string Random = "Random";
		public const string Enter = "Enter";
		public const string Exit = "Exit";
	}
}
