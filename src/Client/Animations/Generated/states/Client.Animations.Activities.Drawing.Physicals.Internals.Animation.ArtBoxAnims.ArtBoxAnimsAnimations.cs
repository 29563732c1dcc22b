///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.Drawing.Physicals.Internals.Animation.ArtBoxAnims.ArtBoxAnimsAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.Drawing.Physicals.Internals.Animation.ArtBoxAnims;

/// <summary>
/// Names the art box's animations beyond the inherited ones. There is an Open but no closing
/// counterpart, so code that needs one must first have a field and a name for it.
/// </summary>
public class ArtBoxAnimsAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation Open = new("Open");
	public static readonly global::Client.Animation Idle = new("Idle");
}
