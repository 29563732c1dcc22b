///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.SpellFighting.UI.JuicyKey.JuicyKeyLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.SpellFighting.UI.JuicyKey;

public class JuicyKeyLayout
{
	public JuicyKeyLayout(global::GameEngine.SceneObject root)
	{
		Rect = root.Get<global::GameEngine.UiRect>()!;
		Back = root.Find("Render/Back")!;
		BackImage = root.Find("Render/Back")!.Get<global::GameEngine.UiImage>()!;
		Success = root.Find("Render/Success")!.Get<global::GameEngine.UiImage>()!;
		Letter = root.Find("Render/Letter")!.Get<global::GameEngine.UiText>()!;
		IceEffect = root.Find("Render/IceEffect")!.Get<global::GameEngine.UiImage>()!;
		FireEffect = root.Find("Render/FireEffect")!.Get<global::GameEngine.UiImage>()!;
		FireEffectCanvasGroup = root.Find("Render/FireEffect")!.Get<global::GameEngine.UiGroup>()!;
		Button = root.Find("Button")!.Get<global::GameEngine.UiButton>()!;
		EventTrigger = root.Find("Button")!.Get<global::GameEngine.PointerTriggers>()!;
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
