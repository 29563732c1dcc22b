///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.SpellFighting.UI.FighterFooter.FighterFooterLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.SpellFighting.UI.FighterFooter;

/// <summary>
/// Binds the footer under a fighter: the rectangle is taken from the root itself and the word's
/// text component from the child named "Word", both resolved once during construction.
/// </summary>
public class FighterFooterLayout
{
	public FighterFooterLayout(global::GameEngine.SceneObject root)
	{
		Rect = root.Get<global::GameEngine.UiRect>()!;
		Word = root.Require("Word").Get<global::GameEngine.UiText>()!;
	}
	
	public global::GameEngine.UiRect Rect { get; private set; }
	
	public global::GameEngine.UiText Word { get; private set; }
}
