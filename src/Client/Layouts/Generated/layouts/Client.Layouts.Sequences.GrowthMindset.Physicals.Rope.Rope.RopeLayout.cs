///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Sequences.GrowthMindset.Physicals.Rope.Rope.RopeLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Sequences.GrowthMindset.Physicals.Rope.Rope;

/// <summary>
/// Binds the rope's animator to a typed property, reading it from the root object, which must
/// therefore carry that component itself.
/// </summary>
public class RopeLayout
{
	public RopeLayout(global::GameEngine.SceneObject root)
	{
		RopeAnimator = root.Get<global::GameEngine.Animator>()!;
	}
	
	public global::GameEngine.Animator RopeAnimator { get; private set; }
}
