///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Screens.LearningJourney.Animations.DotAnimator.DotAnimatorAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Screens.LearningJourney.Animations.DotAnimator;

/// <summary>
/// Pairs two shared dot animations, a bobble while incomplete and a fill on completion, with the
/// parameter name Complete.
/// </summary>
public class DotAnimatorAnimations
{
	public static readonly global::Client.Animation IncompleteBobble = new("IncompleteBobble");
	public static readonly global::Client.Animation CompleteFill = new("CompleteFill");
	
	public class Parameters : global::ActorAnimations.Parameters
	{
		/// <summary>
		/// This is a plain string and differs from the animation name "CompleteFill", so neither
		/// can stand in for the other.
		/// </summary>
		public const string Complete = "Complete";
	}
}
