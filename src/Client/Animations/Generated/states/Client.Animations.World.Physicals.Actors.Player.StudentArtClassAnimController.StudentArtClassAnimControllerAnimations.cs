///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.World.Physicals.Actors.Player.StudentArtClassAnimController.StudentArtClassAnimControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.World.Physicals.Actors.Player.StudentArtClassAnimController;

/// <summary>
/// Gives callers typed names for one player animation controller, so a mistyped identifier fails at
/// compile time where a mistyped raw string would not. Members at the outer level stand beside two
/// nested classes that pair a layer index with that layer's own animations, and Parameters holds
/// plain string keys. There are no methods and no changing state: the Animation fields are filled
/// once by static initialisers and the rest are constants. Deriving from ActorAnimations makes its
/// accessible static members reachable through this class name too. The header marks the code as
/// generated, so a hand edit may be lost when it is produced again.
/// </summary>
public class StudentArtClassAnimControllerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation ArtclassEaselUnpack = new("Artclass_EaselUnpack");
	public static readonly global::Client.Animation ArtclassIdle = new("Artclass_Idle");
	public static readonly global::Client.Animation ArtclassPaintingVigorous = new("Artclass_PaintingVigorous");
	public static readonly global::Client.Animation ArtclassPaintingAdmireWork = new("Artclass_PaintingAdmireWork");
	public static readonly global::Client.Animation ArtclassPaintingTouchUp = new("Artclass_PaintingTouchUp");
	public static readonly global::Client.Animation ArtclassPaintingTouchUp2 = new("Artclass_PaintingTouchUp2");
	public static readonly global::Client.Animation ArtclassPaintingMixColours = new("Artclass_PaintingMixColours");
	public static readonly global::Client.Animation ArtclassTalkEnter = new("Artclass_TalkEnter");
	public static readonly global::Client.Animation ArtclassZoomIdle = new("Artclass_ZoomIdle");
	public static readonly global::Client.Animation ArtclassTalk = new("Artclass_Talk");
	/// <summary>
	/// The number sits inside the name, not at its end, so Wow1 to Wow4 are four differently named
	/// animations and cannot be reached by appending a counter to a common stem.
	/// </summary>
	public static readonly global::Client.Animation ArtclassWow1Prancing = new("Artclass_Wow1Prancing");
	public static readonly global::Client.Animation ArtclassWow2PaintSlash = new("Artclass_Wow2PaintSlash");
	public static readonly global::Client.Animation ArtclassWow3HarrowgastPlatoon = new("Artclass_Wow3HarrowgastPlatoon");
	public static readonly global::Client.Animation ArtclassWow4JumpUpDown = new("Artclass_Wow4JumpUpDown");
	public static readonly global::Client.Animation ArtclassWowSit1Fistpump = new("Artclass_WowSit1Fistpump");
	public static readonly global::Client.Animation ArtclassWowSit2Clapping = new("Artclass_WowSit2Clapping");
	public static readonly global::Client.Animation ArtclassWowSplash = new("Artclass_WowSplash");
	public static readonly global::Client.Animation ArtclassEaselPack = new("Artclass_EaselPack");
	public static readonly global::Client.Animation ArtclassPaintingThrowPaint = new("Artclass_PaintingThrowPaint");
	public static readonly global::Client.Animation ArtclassPickup = new("Artclass_Pickup");
	public static readonly global::Client.Animation ArtclassYay = new("Artclass_Yay");
	public static readonly global::Client.Animation ArtclassWriting = new("Artclass_Writing");
	public static readonly global::Client.Animation ArtclassSelect = new("Artclass_Select");
	public static readonly global::Client.Animation ArtclassNay = new("Artclass_Nay");
	/// <summary>
	/// The identifier is the string with its underscores removed, so Artclass_Idle_Look_Left
	/// becomes ArtclassIdleLookLeft. Only the string is passed to Animation, so renaming the field
	/// alone leaves the animation name as it was.
	/// </summary>
	public static readonly global::Client.Animation ArtclassIdleLookLeft = new("Artclass_Idle_Look_Left");
	public static readonly global::Client.Animation ArtclassIdleLookUp = new("Artclass_Idle_Look_Up");
	public static readonly global::Client.Animation ArtclassIdleThinking = new("Artclass_Idle_Thinking");
	public static readonly global::Client.Animation IdleSitting1 = new("Idle_Sitting_1");
	public static readonly global::Client.Animation IdleSitting2 = new("Idle_Sitting_2");
	public static readonly global::Client.Animation IdleSitting3 = new("Idle_Sitting_3");
	public static readonly global::Client.Animation IdleSitting4 = new("Idle_Sitting_4");
	/// <summary>
	/// Transition names end in two digits, the first running from 1 to 4 and the second being 1 or
	/// 2, which gives eight in all. They are not declared in numeric order: 22 comes last, after
	/// 42. Order has no effect, because each initialiser uses only its own literal.
	/// </summary>
	public static readonly global::Client.Animation IdleSittingTransition11 = new("Idle_Sitting_Transition_11");
	public static readonly global::Client.Animation IdleSittingTransition12 = new("Idle_Sitting_Transition_12");
	public static readonly global::Client.Animation IdleSittingTransition21 = new("Idle_Sitting_Transition_21");
	public static readonly global::Client.Animation IdleSittingTransition31 = new("Idle_Sitting_Transition_31");
	public static readonly global::Client.Animation IdleSittingTransition32 = new("Idle_Sitting_Transition_32");
	public static readonly global::Client.Animation IdleSittingTransition41 = new("Idle_Sitting_Transition_41");
	public static readonly global::Client.Animation IdleSittingTransition42 = new("Idle_Sitting_Transition_42");
	public static readonly global::Client.Animation IdleSittingTransition22 = new("Idle_Sitting_Transition_22");
	public static readonly global::Client.Animation Dance = new("Dance");
	public static readonly global::Client.Animation Dance2 = new("Dance2");
	
	/// <summary>
	/// Kept as a nested type so that its names are qualified by layer. That lets TopLayer.NewState
	/// and FaceLayer.NewState coexist even though both are built from the same text.
	/// </summary>
	public static class TopLayer
	{
		/// <summary>
		/// As a const, this is copied into the code that uses it, so assemblies compiled against it
		/// must be rebuilt if the number changes.
		/// </summary>
		public const int Index = 1;
		public static readonly global::Client.Animation MushroomGrab = new("Mushroom_Grab");
		/// <summary>
		/// The text contains a space, unlike the underscore-separated names around it, and the
		/// space must stay because the string is passed on exactly as written.
		/// </summary>
		public static readonly global::Client.Animation NewState = new("New State");
	}
	
	public static class FaceLayer
	{
		/// <summary>
		/// Pass this together with animations from FaceLayer, not with those of TopLayer, whose
		/// index is 1. Nothing in the types ties an animation to its layer, so a mismatched pair
		/// still compiles.
		/// </summary>
		public const int Index = 2;
		public static readonly global::Client.Animation NewState = new("New State");
		public static readonly global::Client.Animation FaceBlink1 = new("Face_Blink1");
		public static readonly global::Client.Animation FaceLookLeft1 = new("Face_LookLeft1");
		public static readonly global::Client.Animation FaceLookRight1 = new("Face_LookRight1");
		public static readonly global::Client.Animation FaceLookUp1 = new("Face_LookUp1");
	}
	
	/// <summary>
	/// The new modifier states that this deliberately hides the nested Parameters of
	/// ActorAnimations. Inheriting from that same type keeps its accessible constants available
	/// here, and it is also why this cannot be a static class, since C# static classes cannot
	/// inherit from another class.
	/// </summary>
	public new class Parameters : global::ActorAnimations.Parameters
	{
		public const string SpellSize = "SpellSize";
		public const string Prop = "Prop";
		public const string TurnSpeed = "TurnSpeed";
		public const string TurnAmount = "TurnAmount";
		/// <summary>
		/// This and the four constants below it extend the set of four above, which the other
		/// student controllers here also declare. Code written against another controller's
		/// Parameters will not find these five there.
		/// </summary>
		public const string ArtClassPlayerStartThinking = "ArtClassPlayerStartThinking";
		public const string ArtClassPlayerFinishedThinking = "ArtClassPlayerFinishedThinking";
		public const string ArtClassStorkThoughtBubbleDisplayed = "ArtClassStorkThoughtBubbleDisplayed";
		public const string ArtClassStorkFinishedTalking = "ArtClassStorkFinishedTalking";
		public const string ArtClassPlayerWasCorrect = "ArtClassPlayerWasCorrect";
	}
}
