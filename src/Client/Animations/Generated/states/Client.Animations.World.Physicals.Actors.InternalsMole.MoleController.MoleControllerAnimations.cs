///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.World.Physicals.Actors.InternalsMole.MoleController.MoleControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.World.Physicals.Actors.InternalsMole.MoleController;

/// <summary>
/// Names eight mole states as shared Animation objects. The class in Actors.Mole.MoleController has
/// the same name and repeats these eight fields with equal strings, but they are separate
/// instances, so check the namespace before using either.
/// </summary>
public class MoleControllerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation Idle = new("Idle");
	public static readonly global::Client.Animation SpeechNeutral = new("Speech_Neutral");
	public static readonly global::Client.Animation SpeechExcited = new("Speech_Excited");
	public static readonly global::Client.Animation GroundIdle = new("Ground_Idle");
	public static readonly global::Client.Animation GroundAppear = new("Ground_Appear");
	public static readonly global::Client.Animation GroundDisappear = new("Ground_Disappear");
	public static readonly global::Client.Animation SpeechNeutral2 = new("Speech_Neutral2");
	public static readonly global::Client.Animation SpeechSad = new("Speech_Sad");
	
	/// <summary>
	/// Adds no names to the inherited ones; WheelBarrow and DisappearToNothing exist only on the
	/// Parameters class in Actors.Mole.MoleController.
	/// </summary>
	public new class Parameters : global::ActorAnimations.Parameters
	{
	}
}
