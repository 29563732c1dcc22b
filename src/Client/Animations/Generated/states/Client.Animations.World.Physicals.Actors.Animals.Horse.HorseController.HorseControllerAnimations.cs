///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.World.Physicals.Actors.Animals.Horse.HorseController.HorseControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.World.Physicals.Actors.Animals.Horse.HorseController;

/// <summary>
/// Pairs the horse's shared animations, including those for mounting and dismounting, with four
/// parameter names.
/// </summary>
public class HorseControllerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation Idle = new("Idle");
	/// <summary>
	/// The breaks are not declared in numeric order, so go by the number in the name and not by
	/// position.
	/// </summary>
	public static readonly global::Client.Animation Break2 = new("Break2");
	public static readonly global::Client.Animation Break1 = new("Break1");
	public static readonly global::Client.Animation Activate = new("Activate");
	public static readonly global::Client.Animation Walk = new("Walk");
	public static readonly global::Client.Animation Break3 = new("Break3");
	public static readonly global::Client.Animation Break4 = new("Break4");
	public static readonly global::Client.Animation Mount = new("Mount");
	public static readonly global::Client.Animation Dismount = new("Dismount");
	/// <summary>
	/// An idle of its own for the mounted horse, with the string "Mount_Idle"; plain Idle is a
	/// separate object.
	/// </summary>
	public static readonly global::Client.Animation MountIdle = new("Mount_Idle");
	
	public new class Parameters : global::ActorAnimations.Parameters
	{
		public const string Interacted = "Interacted";
		public const string Random = "Random";
		/// <summary>
		/// Enter and Exit have no animation of the same name in this class; the riding animations
		/// are called Mount and Dismount.
		/// </summary>
		public const string Enter = "Enter";
		public const string Exit = "Exit";
	}
}
