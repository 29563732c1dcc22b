///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.World.Physicals.Interactives.Animation.AmpController.AmpControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.World.Physicals.Interactives.Animation.AmpController;

/// <summary>
/// Names the amplifier's on and off animations and its two additional parameters.
/// </summary>
public class AmpControllerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation AmpOn = new("Amp_On");
	public static readonly global::Client.Animation AmpOff = new("Amp_Off");
	
	public new class Parameters : global::ActorAnimations.Parameters
	{
		/// <summary>
		/// Enter and Exit are parameters and not animations; the animations are AmpOn and AmpOff,
		/// and nothing here ties one pair to the other.
		/// </summary>
		public const string Enter = "Enter";
		public const string Exit = "Exit";
	}
}
