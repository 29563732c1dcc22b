///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.World.Physicals.Actors.Animals.Seagull.SeagullController2.SeagullController2Animations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.World.Physicals.Actors.Animals.Seagull.SeagullController2;

/// <summary>
/// Gives each seagull state name one shared Animation object, so callers choose a state through a
/// typed field rather than a loose string, and pairs those objects with parameter names held as
/// constants.
/// </summary>
public class SeagullController2Animations : global::ActorAnimations
{
	public static readonly global::Client.Animation Break1 = new("Break1");
	public static readonly global::Client.Animation Break2 = new("Break2");
	public static readonly global::Client.Animation Break3 = new("Break3");
	public static readonly global::Client.Animation Break4 = new("Break4");
	public static readonly global::Client.Animation Idle = new("Idle");
	
	public new class Parameters : global::ActorAnimations.Parameters
	{
		/// <summary>
		/// As a const, this text is compiled into the code that uses it, so an assembly built
		/// separately keeps the old value until it is rebuilt.
		/// </summary>
		public const string Interacted = "Interacted";
		public const string Random = "Random";
	}
}
