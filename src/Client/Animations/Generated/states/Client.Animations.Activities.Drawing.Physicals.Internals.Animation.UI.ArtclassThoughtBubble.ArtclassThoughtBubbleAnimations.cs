///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.Drawing.Physicals.Internals.Animation.UI.ArtclassThoughtBubble.ArtclassThoughtBubbleAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.Drawing.Physicals.Internals.Animation.UI.ArtclassThoughtBubble;

/// <summary>
/// Names the animations and parameters of the art class thought bubble. The player, match and merge
/// animations sit directly on the class, while the teacher's sits in a nested class together with a
/// layer index.
/// </summary>
public class ArtclassThoughtBubbleAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation PlayerThoughtIdle = new("PlayerThoughtIdle");
	public static readonly global::Client.Animation PlayerThoughtShrink = new("PlayerThoughtShrink");
	public static readonly global::Client.Animation PlayerThoughtSmallIdle = new("PlayerThoughtSmallIdle");
	public static readonly global::Client.Animation MatchSuccess = new("MatchSuccess");
	public static readonly global::Client.Animation MatchFailure = new("MatchFailure");
	public static readonly global::Client.Animation MergeComplete = new("MergeComplete");
	
	/// <summary>
	/// Keeps the index beside the animation that belongs to it, so a caller can pass both together;
	/// the outer fields carry no index.
	/// </summary>
	public static class NewLayerLayer
	{
		public const int Index = 1;
		public static readonly global::Client.Animation TeacherThoughtIdle = new("TeacherThoughtIdle");
	}
	
	/// <summary>
	/// Hides the inherited Parameters but also derives from it, so ReturnToDefault, WalkSpeed and
	/// Prance remain reachable through this type.
	/// </summary>
	public new class Parameters : global::ActorAnimations.Parameters
	{
		public const string TeacherStartedThinking = "TeacherStartedThinking";
		public const string TeacherFinishedThinking = "TeacherFinishedThinking";
		public const string PlayerSelectionMade = "PlayerSelectionMade";
		public const string PositiveReaction = "PositiveReaction";
		/// <summary>
		/// A string, unlike the outer MergeComplete, which is an Animation built from the same
		/// text.
		/// </summary>
		public const string MergeComplete = "MergeComplete";
	}
}
