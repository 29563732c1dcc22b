///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Sequences.RewardCoinsAndItem.Physicals.MysteryBox.MysteryBox.MysteryBoxLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Sequences.RewardCoinsAndItem.Physicals.MysteryBox.MysteryBox;

/// <summary>
/// Binds the mystery box's animator to a typed property; the component is read from the root object
/// itself, so no child name is involved.
/// </summary>
public class MysteryBoxLayout
{
	public MysteryBoxLayout(global::GameEngine.SceneObject root)
	{
		MysteryBoxAnimator = root.Get<global::GameEngine.Animator>()!;
	}
	
	public global::GameEngine.Animator MysteryBoxAnimator { get; private set; }
}
