///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.World.Physicals.Actors.Mole.MoleController.MoleControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.World.Physicals.Actors.Mole.MoleController;

/// <summary>
/// Collects the mole's states as shared Animation objects, with separate name groups for
/// above-ground, Ground and Garden states. Eight of them match the class of the same name in
/// Actors.InternalsMole.MoleController, and the rest are found only here. The nested Parameters
/// class adds two controller parameter names to those inherited from ActorAnimations.
/// </summary>
public class MoleControllerAnimations : global::ActorAnimations
{
	/// <summary>
	/// Idle and IdleActual, further down, are two different states with their own strings, so one
	/// cannot stand in for the other.
	/// </summary>
	public static readonly global::Client.Animation Idle = new("Idle");
	public static readonly global::Client.Animation SpeechNeutral = new("Speech_Neutral");
	public static readonly global::Client.Animation SpeechExcited = new("Speech_Excited");
	public static readonly global::Client.Animation GroundIdle = new("Ground_Idle");
	public static readonly global::Client.Animation GroundAppear = new("Ground_Appear");
	public static readonly global::Client.Animation GroundDisappear = new("Ground_Disappear");
	public static readonly global::Client.Animation SpeechNeutral2 = new("Speech_Neutral2");
	public static readonly global::Client.Animation SpeechSad = new("Speech_Sad");
	/// <summary>
	/// The word Hidden comes last here but in the middle of Ground_Hidden_Appear and
	/// Ground_Hidden_Disappear, so the three names cannot be built from one shared prefix.
	/// </summary>
	public static readonly global::Client.Animation GroundIdleHidden = new("Ground_Idle_Hidden");
	public static readonly global::Client.Animation GardenIdle1 = new("Garden_Idle1");
	public static readonly global::Client.Animation GardenIdle2 = new("Garden_Idle2");
	public static readonly global::Client.Animation GardenIdle3 = new("Garden_Idle3");
	public static readonly global::Client.Animation GardenIdle4 = new("Garden_Idle4");
	public static readonly global::Client.Animation GardenIdle5 = new("Garden_Idle5");
	public static readonly global::Client.Animation Walk = new("Walk");
	public static readonly global::Client.Animation WalkWheelbarrow = new("Walk_Wheelbarrow");
	public static readonly global::Client.Animation Dance = new("Dance");
	public static readonly global::Client.Animation GroundSpeechFrantic = new("Ground_Speech_Frantic");
	public static readonly global::Client.Animation StorybookTakeOut = new("Storybook_TakeOut");
	public static readonly global::Client.Animation StorybookPutAway = new("Storybook_PutAway");
	public static readonly global::Client.Animation Wave = new("Wave");
	public static readonly global::Client.Animation IdleActual = new("IdleActual");
	public static readonly global::Client.Animation GroundSpeechNeutral = new("Ground_Speech_Neutral");
	/// <summary>
	/// Separate from Ground_Appear: the hidden pair and the plain pair each have their own appear
	/// and disappear state.
	/// </summary>
	public static readonly global::Client.Animation GroundHiddenAppear = new("Ground_Hidden_Appear");
	public static readonly global::Client.Animation GroundHiddenDisappear = new("Ground_Hidden_Disappear");
	public static readonly global::Client.Animation Attention = new("Attention");
	/// <summary>
	/// Ground variant of Attention; both exist, so a caller has to choose the one that fits where
	/// the mole is.
	/// </summary>
	public static readonly global::Client.Animation GroundAttention = new("Ground_Attention");
	
	public new class Parameters : global::ActorAnimations.Parameters
	{
		/// <summary>
		/// Written with a capital B, unlike the state "Walk_Wheelbarrow". The two strings differ
		/// under a case-sensitive comparison, so copy the constant rather than retyping it.
		/// </summary>
		public const string WheelBarrow = "WheelBarrow";
		public const string DisappearToNothing = "DisappearToNothing";
	}
}
