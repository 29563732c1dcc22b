///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.SpellFighting.UI.Scroll.ScrollLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.SpellFighting.UI.Scroll;

/// <summary>
/// Binds the spell scroll: the rectangle belongs to the root, and the text is found two levels down
/// at "Scroll/ScrollText", so both names and their nesting must be kept.
/// </summary>
public class ScrollLayout
{
	public ScrollLayout(global::GameEngine.SceneObject root)
	{
		ScrollRect = root.Get<global::GameEngine.UiRect>()!;
		ScrollText = root.Require("Scroll/ScrollText").Get<global::GameEngine.UiText>()!;
	}
	
	public global::GameEngine.UiRect ScrollRect { get; private set; }
	
	public global::GameEngine.UiText ScrollText { get; private set; }
}
