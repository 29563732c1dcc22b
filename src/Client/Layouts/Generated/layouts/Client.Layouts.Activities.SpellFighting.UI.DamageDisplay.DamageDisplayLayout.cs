///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.SpellFighting.UI.DamageDisplay.DamageDisplayLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.SpellFighting.UI.DamageDisplay;

/// <summary>
/// Binds the damage number display: the rectangle is the root's own, and the text comes from the
/// child "AnchoredDamageAmount", so the display can be positioned through one and its amount
/// written through the other.
/// </summary>
public class DamageDisplayLayout
{
	public DamageDisplayLayout(global::GameEngine.SceneObject root)
	{
		Rect = root.Get<global::GameEngine.UiRect>()!;
		DamageAmount = root.Require("AnchoredDamageAmount").Get<global::GameEngine.UiText>()!;
	}
	
	public global::GameEngine.UiRect Rect { get; private set; }
	
	public global::GameEngine.UiText DamageAmount { get; private set; }
}
