///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.World.Physicals.Actors.Stork.StorkController.StorkControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.World.Physicals.Actors.Stork.StorkController;

/// <summary>
/// Names the stork controller's animations and the parameters that it adds to the common ones. A
/// large group belongs to the art class and shares the prefix "Artclass_"; the others cover
/// talking, the storybook, the flute and attention. The class holds names only, so which parameter
/// leads to which animation cannot be read from it.
/// </summary>
public class StorkControllerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation ArtclassLookPainting1 = new("Artclass_LookPainting1");
	public static readonly global::Client.Animation TalkSitting = new("Talk_Sitting");
	public static readonly global::Client.Animation ArtclassJumpOffBox = new("Artclass_JumpOffBox");
	public static readonly global::Client.Animation ArtclassWow = new("Artclass_Wow");
	public static readonly global::Client.Animation StorybookPutAway = new("Storybook_PutAway");
	public static readonly global::Client.Animation StorybookTakeOut = new("Storybook_TakeOut");
	public static readonly global::Client.Animation SongsFluteIdle = new("Songs_Flute_Idle");
	public static readonly global::Client.Animation SongsFluteEnd = new("Songs_Flute_End");
	public static readonly global::Client.Animation Attention = new("Attention");
	public static readonly global::Client.Animation ArtclassYay = new("Artclass_Yay");
	public static readonly global::Client.Animation ArtclassLookIdlePainting = new("Artclass_Look_Idle_Painting");
	public static readonly global::Client.Animation ArtclassLookIdleBubble = new("Artclass_Look_Idle_Bubble");
	/// <summary>
	/// The 2 is part of the name and does not imply a first variant: neither
	/// "Artclass_Look_Closer1" nor "Artclass_Talk_Enter1" is declared.
	/// </summary>
	public static readonly global::Client.Animation ArtclassLookCloser2 = new("Artclass_Look_Closer2");
	public static readonly global::Client.Animation ArtclassLookCloserIdle = new("Artclass_Look_Closer_Idle");
	public static readonly global::Client.Animation ArtclassTalkCrossout = new("Artclass_Talk_Crossout");
	public static readonly global::Client.Animation ArtclassTalkEnter2 = new("Artclass_Talk_Enter2");
	public static readonly global::Client.Animation ArtclassTalkLoop = new("Artclass_Talk_Loop");
	public static readonly global::Client.Animation ArtclassNay = new("Artclass_Nay");
	
	/// <summary>
	/// Hides the inherited Parameters but derives from it, so the common names remain available
	/// beside these.
	/// </summary>
	public new class Parameters : global::ActorAnimations.Parameters
	{
		public const string PositiveReaction = "PositiveReaction";
		public const string Sitting = "Sitting";
		/// <summary>
		/// The constants write "ArtClass" with a capital C, whereas the animation names write
		/// "Artclass". Copying the prefix from one group to the other gives a string that differs
		/// in case.
		/// </summary>
		public const string ArtClassLookCloserIdleTime = "ArtClassLookCloserIdleTime";
		public const string FinishedLooking = "FinishedLooking";
		public const string FinishedTalking = "FinishedTalking";
		public const string StudentWroteIncorrectAnswer = "StudentWroteIncorrectAnswer";
		public const string PlayerAnswerSelected = "PlayerAnswerSelected";
		public const string StartedTalking = "StartedTalking";
		public const string BubbleMergeComplete = "BubbleMergeComplete";
	}
}
