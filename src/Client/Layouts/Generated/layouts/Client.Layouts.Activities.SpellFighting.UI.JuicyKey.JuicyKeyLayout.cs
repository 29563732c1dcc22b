///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.SpellFighting.UI.JuicyKey.JuicyKeyLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.SpellFighting.UI.JuicyKey;

/// <summary>
/// Binds one key of the on-screen keyboard, split into visuals under "Render" and input under
/// "Button". Because the two branches are siblings, the visuals can be moved or scaled through
/// their own nodes without altering the area that receives input.
/// </summary>
public class JuicyKeyLayout
{
	public JuicyKeyLayout(global::GameEngine.SceneObject root)
	{
		Rect = root.Get<global::GameEngine.UiRect>()!;
		Back = root.Require("Render/Back");
		// Same node as Back, fetched again for its image, so the object can be toggled and the
		// picture changed separately.
		BackImage = root.Require("Render/Back").Get<global::GameEngine.UiImage>()!;
		Success = root.Require("Render/Success").Get<global::GameEngine.UiImage>()!;
		Letter = root.Require("Render/Letter").Get<global::GameEngine.UiText>()!;
		IceEffect = root.Require("Render/IceEffect").Get<global::GameEngine.UiImage>()!;
		FireEffect = root.Require("Render/FireEffect").Get<global::GameEngine.UiImage>()!;
		// The fire effect needs both an image and a group component on one node; the ice effect is
		// bound by its image alone.
		FireEffectCanvasGroup = root.Require("Render/FireEffect").Get<global::GameEngine.UiGroup>()!;
		Button = root.Require("Button").Get<global::GameEngine.UiButton>()!;
		// Click and pointer handling share the "Button" child, which must carry both components.
		EventTrigger = root.Require("Button").Get<global::GameEngine.PointerTriggers>()!;
	}
	
	public global::GameEngine.UiRect Rect { get; private set; }
	
	public global::GameEngine.SceneObject Back { get; private set; }
	
	public global::GameEngine.UiImage BackImage { get; private set; }
	
	public global::GameEngine.UiImage Success { get; private set; }
	
	public global::GameEngine.UiText Letter { get; private set; }
	
	public global::GameEngine.UiImage IceEffect { get; private set; }
	
	public global::GameEngine.UiImage FireEffect { get; private set; }
	
	public global::GameEngine.UiGroup FireEffectCanvasGroup { get; private set; }
	
	public global::GameEngine.UiButton Button { get; private set; }
	
	public global::GameEngine.PointerTriggers EventTrigger { get; private set; }
}
