///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.Drawing.Physicals.Internals.Animation.PaintThrow.PaintSplatController.PaintSplatControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.Drawing.Physicals.Internals.Animation.PaintThrow.PaintSplatController;

/// <summary>
/// Names the paint throwing animations, with the inherited ones beside them. The digits are part of
/// the names and do not pair up: there are two splats but a single throw, so a throw number cannot
/// be turned into a splat number by rule.
/// </summary>
public class PaintSplatControllerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation Throw1 = new("Throw1");
	public static readonly global::Client.Animation Splat1 = new("Splat1");
	public static readonly global::Client.Animation Splat2 = new("Splat2");
}
