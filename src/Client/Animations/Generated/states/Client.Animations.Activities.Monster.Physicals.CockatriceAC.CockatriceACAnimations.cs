///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.Monster.Physicals.CockatriceAC.CockatriceACAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.Monster.Physicals.CockatriceAC;

/// <summary>
/// Gathers the cockatrice's animation names and its one extra controller parameter. Grab, Kill,
/// Jump_In, Jump_Out and Run_Carry also appear as strings in ToadACAnimations, but each class
/// builds its own values.
/// </summary>
public class CockatriceACAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation Block = new("Block");
	public static readonly global::Client.Animation Grab = new("Grab");
	public static readonly global::Client.Animation Idle = new("Idle");
	public static readonly global::Client.Animation JumpIn = new("Jump_In");
	public static readonly global::Client.Animation JumpOut = new("Jump_Out");
	public static readonly global::Client.Animation Kill = new("Kill");
	public static readonly global::Client.Animation Run = new("Run");
	public static readonly global::Client.Animation RunCarry = new("Run_Carry");
	
	/// <summary>
	/// Extends the inherited parameter list rather than replacing it: "new" only hides the base's
	/// nested name, and the base class supplies the rest. Panic is a plain string, not a
	/// Client.Animation.
	/// </summary>
	public new class Parameters : global::ActorAnimations.Parameters
	{
		public const string Panic = "Panic";
	}
}
