///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.Firework.Physicals.Internals.Animators.Cloze.ClozeAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.Firework.Physicals.Internals.Animators.Cloze;

/// <summary>
/// Names the two animations of the cloze, growing and still, and inherits Default and Dialogue.
/// Both fields are read-only, so the shared values cannot be reassigned at run time.
/// </summary>
public class ClozeAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation ClozeGrowing = new("ClozeGrowing");
	public static readonly global::Client.Animation ClozeStill = new("ClozeStill");
}
