///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.SpellFighting.UI.JuicyKeyboardShort.JuicyKeyboardShortLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.SpellFighting.UI.JuicyKeyboardShort;

/// <summary>
/// Binds the two rectangles of the short keyboard, using the same child paths as the full one;
/// "KeysSpace" must remain directly under "Panel", because the lookup spells out that path.
/// </summary>
public class JuicyKeyboardShortLayout
{
	public JuicyKeyboardShortLayout(global::GameEngine.SceneObject root)
	{
		Panel = root.Require("Panel").Get<global::GameEngine.UiRect>()!;
		KeysSpace = root.Require("Panel/KeysSpace").Get<global::GameEngine.UiRect>()!;
	}
	
	public global::GameEngine.UiRect Panel { get; private set; }
	
	public global::GameEngine.UiRect KeysSpace { get; private set; }
}
