///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Screens.Common.Internals.Animations.FastTravel.FastTravelAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Screens.Common.Internals.Animations.FastTravel;

/// <summary>
/// Combines four shared shoe animations with the parameter name ClickShoe.
/// </summary>
public class FastTravelAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation ShoeIdle = new("ShoeIdle");
	public static readonly global::Client.Animation ShoeActive = new("ShoeActive");
	/// <summary>
	/// Distinct from both ShoeIdle and ShoeActive: the active shoe has an idle of its own.
	/// </summary>
	public static readonly global::Client.Animation ShoeActiveIdle = new("ShoeActiveIdle");
	public static readonly global::Client.Animation ShoeExit = new("ShoeExit");
	
	/// <summary>
	/// The "new" modifier marks deliberate hiding of the inherited Parameters; deriving from it
	/// keeps the base constants reachable here.
	/// </summary>
	public new class Parameters : global::ActorAnimations.Parameters
	{
		public const string ClickShoe = "ClickShoe";
	}
}
