///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Drawing.Physicals.PaintThrow.PaintThrowLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Drawing.Physicals.PaintThrow;

/// <summary>
/// Gives typed access to the animator on the root of a paint throw object, read once at
/// construction so callers need not look it up again.
/// </summary>
public class PaintThrowLayout
{
	public PaintThrowLayout(global::GameEngine.SceneObject root)
	{
		PaintThrowAnimator = root.Get<global::GameEngine.Animator>()!;
	}
	
	public global::GameEngine.Animator PaintThrowAnimator { get; private set; }
}
