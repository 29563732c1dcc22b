///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.World.Physicals.Interactives.Animation.LampController.LampControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.World.Physicals.Interactives.Animation.LampController;

/// <summary>
/// Names the lamp's animations and the parameter that its controller adds to the inherited ones.
/// </summary>
public class LampControllerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation LampOn = new("Lamp_On");
	public static readonly global::Client.Animation LampOff = new("Lamp_Off");
	/// <summary>
	/// Lamp_TurnOff and Lamp_TurnOn are separate names from Lamp_Off and Lamp_On. The strings
	/// differ only by "Turn", so take care not to exchange them.
	/// </summary>
	public static readonly global::Client.Animation LampTurnOff = new("Lamp_TurnOff");
	public static readonly global::Client.Animation LampTurnOn = new("Lamp_TurnOn");
	
	public new class Parameters : global::ActorAnimations.Parameters
	{
		public const string Enter = "Enter";
	}
}
