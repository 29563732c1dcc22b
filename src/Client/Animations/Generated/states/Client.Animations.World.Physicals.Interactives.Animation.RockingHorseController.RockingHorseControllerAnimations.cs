///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.World.Physicals.Interactives.Animation.RockingHorseController.RockingHorseControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.World.Physicals.Interactives.Animation.RockingHorseController;

/// <summary>
/// Names the rocking horse's animations and the parameters that its controller adds to the
/// inherited ones.
/// </summary>
public class RockingHorseControllerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation Enter = new("Enter");
	public static readonly global::Client.Animation Exit = new("Exit");
	public static readonly global::Client.Animation Idle = new("Idle");
	public static readonly global::Client.Animation Loop = new("Loop");
	
	public new class Parameters : global::ActorAnimations.Parameters
	{
		public const string Interacted = "Interacted";
		public const string Random = "Random";
		/// <summary>
		/// Enter and Exit exist twice with equal text: as Animation fields of the outer class and
		/// as string constants here. Inside Parameters the simple name means the constant.
		/// </summary>
		public const string Enter = "Enter";
		public const string Exit = "Exit";
	}
}
