///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.DigitalActivities.SoundSort.UIs.PhonemeSlot.PhonemeSlotLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.DigitalActivities.SoundSort.UIs.PhonemeSlot;

public class PhonemeSlotLayout
{
	public PhonemeSlotLayout(global::GameEngine.SceneObject root)
	{
		PhonemeSlotRectTransform = root.Get<global::GameEngine.UiRect>()!;
		YellowBGRendererSceneObject = root.Find("YellowBGRenderer")!;
		BrownBGRendererSceneObject = root.Find("BrownBGRenderer")!;
		TextSceneObject = root.Find("Text")!;
		Text = root.Find("Text")!.Get<global::GameEngine.WorldText>()!;
	}
	
	public global::GameEngine.UiRect PhonemeSlotRectTransform { get; private set; }
	
	public global::GameEngine.SceneObject YellowBGRendererSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject BrownBGRendererSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject TextSceneObject { get; private set; }
	
	public global::GameEngine.WorldText Text { get; private set; }
}
