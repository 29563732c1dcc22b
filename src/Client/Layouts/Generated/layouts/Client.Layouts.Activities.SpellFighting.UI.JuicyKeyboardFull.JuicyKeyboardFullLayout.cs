///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.SpellFighting.UI.JuicyKeyboardFull.JuicyKeyboardFullLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.SpellFighting.UI.JuicyKeyboardFull;

/// <summary>
/// Binds the two rectangles of the full keyboard: the panel and, nested inside it, the space for
/// the keys. Since KeysSpace is a child of Panel, moving the panel moves the key area with it.
/// </summary>
public class JuicyKeyboardFullLayout
{
	public JuicyKeyboardFullLayout(global::GameEngine.SceneObject root)
	{
		Panel = root.Require("Panel").Get<global::GameEngine.UiRect>()!;
		KeysSpace = root.Require("Panel/KeysSpace").Get<global::GameEngine.UiRect>()!;
	}
	
	public global::GameEngine.UiRect Panel { get; private set; }
	
	public global::GameEngine.UiRect KeysSpace { get; private set; }
}
