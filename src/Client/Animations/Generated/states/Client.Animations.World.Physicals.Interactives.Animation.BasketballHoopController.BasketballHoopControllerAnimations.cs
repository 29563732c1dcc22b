///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.World.Physicals.Interactives.Animation.BasketballHoopController.BasketballHoopControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.World.Physicals.Interactives.Animation.BasketballHoopController;

/// <summary>
/// Names the basketball hoop's animations and the parameters that its controller adds to the
/// inherited ones.
/// </summary>
public class BasketballHoopControllerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation Dunk = new("Dunk");
	public static readonly global::Client.Animation Idle = new("Idle");
	public static readonly global::Client.Animation Swish = new("Swish");
	
	public new class Parameters : global::ActorAnimations.Parameters
	{
		/// <summary>
		/// This is the text of a parameter's name, not a random value. Within this class the simple
		/// name Random means this constant, so System.Random would have to be qualified.
		/// </summary>
		public const string Random = "Random";
		public const string Enter = "Enter";
	}
}
