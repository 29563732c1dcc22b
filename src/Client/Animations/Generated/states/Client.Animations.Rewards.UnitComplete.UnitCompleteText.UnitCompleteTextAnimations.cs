///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Rewards.UnitComplete.UnitCompleteText.UnitCompleteTextAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Rewards.UnitComplete.UnitCompleteText;

/// <summary>
/// Exposes one shared text animation for unit completion, on top of the inherited ActorAnimations
/// members.
/// </summary>
public class UnitCompleteTextAnimations : global::ActorAnimations
{
	/// <summary>
	/// The lower-case "c" in "Unitcomplete" is part of the name string, unlike the class name's
	/// spelling.
	/// </summary>
	public static readonly global::Client.Animation UnitcompleteTextAnim = new("UnitcompleteTextAnim");
}
