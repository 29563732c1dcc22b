///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.World.Physicals.Actors.Monkey.MonkeyController.MonkeyControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.World.Physicals.Actors.Monkey.MonkeyController;

/// <summary>
/// Maps the monkey's state names to shared Animation objects. Prefixes split them by setting:
/// Overlay_Left, Overlay_Bottom, Gm and Bedroom, with a few general states such as Idle and Cheer
/// that have no prefix. Callers read a field to get a state and use the nested Parameters constants
/// for parameter names. The objects are created during static initialisation and the fields cannot
/// be reassigned afterwards.
/// </summary>
public class MonkeyControllerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation OverlayLeftEnter = new("Overlay_Left_Enter");
	public static readonly global::Client.Animation OverlayLeftExit = new("Overlay_Left_Exit");
	public static readonly global::Client.Animation OverlayLeftFail = new("Overlay_Left_Fail");
	public static readonly global::Client.Animation OverlayLeftHello = new("Overlay_Left_Hello");
	/// <summary>
	/// The left overlay splits idling into Idle_Pause and Idle_Talk, whereas the bottom overlay has
	/// a plain Idle beside its Idle_Talk.
	/// </summary>
	public static readonly global::Client.Animation OverlayLeftIdlePause = new("Overlay_Left_Idle_Pause");
	public static readonly global::Client.Animation OverlayLeftIdleTalk = new("Overlay_Left_Idle_Talk");
	public static readonly global::Client.Animation OverlayLeftListen = new("Overlay_Left_Listen");
	public static readonly global::Client.Animation OverlayLeftWelcome = new("Overlay_Left_Welcome");
	public static readonly global::Client.Animation OverlayLeftYay = new("Overlay_Left_Yay");
	/// <summary>
	/// The bottom overlay has four states against nine on the left. Swapping Left for Bottom in a
	/// name works for Enter, Exit and Idle_Talk only; Fail, Hello, Listen, Welcome and Yay have no
	/// bottom field here.
	/// </summary>
	public static readonly global::Client.Animation OverlayBottomEnter = new("Overlay_Bottom_Enter");
	public static readonly global::Client.Animation OverlayBottomExit = new("Overlay_Bottom_Exit");
	public static readonly global::Client.Animation OverlayBottomIdleTalk = new("Overlay_Bottom_Idle_Talk");
	public static readonly global::Client.Animation OverlayBottomIdle = new("Overlay_Bottom_Idle");
	public static readonly global::Client.Animation Cheer = new("Cheer");
	public static readonly global::Client.Animation Dance1 = new("Dance1");
	public static readonly global::Client.Animation TalkNegative1 = new("Talk_Negative1");
	public static readonly global::Client.Animation TalkPositive1 = new("Talk_Positive1");
	/// <summary>
	/// The string has a single underscore, "Talk_IdlePositive1", so it does not split into Talk,
	/// Idle and Positive1 the way "Overlay_Left_Idle_Talk" splits into its words.
	/// </summary>
	public static readonly global::Client.Animation TalkIdlePositive1 = new("Talk_IdlePositive1");
	public static readonly global::Client.Animation GmPointing = new("Gm_Pointing");
	/// <summary>
	/// The doubled word is part of the state string, so keep it when copying the name.
	/// </summary>
	public static readonly global::Client.Animation GmPresentPresent = new("Gm_PresentPresent");
	public static readonly global::Client.Animation GmSwingIn = new("Gm_SwingIn");
	public static readonly global::Client.Animation GmExit = new("Gm_Exit");
	public static readonly global::Client.Animation GmOpenPresent = new("Gm_OpenPresent");
	public static readonly global::Client.Animation Idle = new("Idle");
	public static readonly global::Client.Animation BedroomBeckon = new("Bedroom_Beckon");
	public static readonly global::Client.Animation BedroomExit = new("Bedroom_Exit");
	public static readonly global::Client.Animation BedroomIdle = new("Bedroom_Idle");
	public static readonly global::Client.Animation BedroomWelcome = new("Bedroom_Welcome");
	public static readonly global::Client.Animation BedroomSpeak = new("Bedroom_Speak");
	public static readonly global::Client.Animation BedroomEnter = new("Bedroom_Enter");
	/// <summary>
	/// The first beckon state has no number, so the series runs Bedroom_Beckon, Bedroom_Beckon2,
	/// Bedroom_Beckon3. Code that builds names from a counter needs a special case for 1.
	/// </summary>
	public static readonly global::Client.Animation BedroomBeckon2 = new("Bedroom_Beckon2");
	public static readonly global::Client.Animation BedroomBeckon3 = new("Bedroom_Beckon3");
	public static readonly global::Client.Animation BedroomHello = new("Bedroom_Hello");
	public static readonly global::Client.Animation BedroomUnitStart = new("Bedroom_Unit_Start");
	
	public new class Parameters : global::ActorAnimations.Parameters
	{
		/// <summary>
		/// Both constants in this class hold parameter names, not states, so they are plain strings
		/// rather than Animation objects and cannot be passed where an Animation is expected.
		/// </summary>
		public const string IsCrouched = "IsCrouched";
		public const string ShouldPresentUnitStart = "ShouldPresentUnitStart";
	}
}
