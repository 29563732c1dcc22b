///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.Common.CommonUI.CommonUILayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.Common.CommonUI;

public class CommonUILayout
{
	public CommonUILayout(global::GameEngine.SceneObject root)
	{
		MainDisplaySceneObject = root.Find("MainDisplay")!;
		QuestArrowsSceneObject = root.Find("MainDisplay/QuestArrows")!;
		CoinsAnimator = root.Find("MainDisplay/TopUI/Coins")!.Get<global::GameEngine.Animator>()!;
		CoinsIconRectTransform = root.Find("MainDisplay/TopUI/Coins/icon")!.Get<global::GameEngine.UiRect>()!;
		CoinsText = root.Find("MainDisplay/TopUI/Coins/text")!.Get<global::GameEngine.UiText>()!;
		MiniReportSceneObject = root.Find("MainDisplay/TopUI/MiniReport")!;
		MiniReportButton = root.Find("MainDisplay/TopUI/MiniReport")!.Get<global::GameEngine.UiButton>()!;
		SettingsButton = root.Find("MainDisplay/TopUI/Settings")!.Get<global::GameEngine.UiButton>()!;
		CrestSceneObject = root.Find("MainDisplay/Crest")!;
		CrestAnimator = root.Find("MainDisplay/Crest")!.Get<global::GameEngine.Animator>()!;
		CrestAnimationEventTrigger = root.Find("MainDisplay/Crest")!.Get<global::AnimationEventTrigger>()!;
		Crown1 = root.Find("MainDisplay/Crest/Crown1/Full")!;
		Crown2 = root.Find("MainDisplay/Crest/Crown2/Full")!;
		Crown3 = root.Find("MainDisplay/Crest/Crown3/Full")!;
		BookRectTransform = root.Find("MainDisplay/Crest/Book")!.Get<global::GameEngine.UiRect>()!;
		StoryBookButton = root.Find("MainDisplay/Crest/Book")!.Get<global::GameEngine.UiButton>()!;
		InGameDisplaySceneObject = root.Find("InGameDisplay")!;
		InGameButton = root.Find("InGameDisplay/Button")!.Get<global::GameEngine.UiButton>()!;
		MainBottomDisplaySceneObject = root.Find("MainBottomDisplay")!;
		WorldMapSceneObject = root.Find("MainBottomDisplay/WorldMap")!;
		WorldMapButton = root.Find("MainBottomDisplay/WorldMap")!.Get<global::GameEngine.UiButton>()!;
		CustomizeBedroomSceneObject = root.Find("MainBottomDisplay/CustomizeBedroom")!;
		CustomizeBedroomButton = root.Find("MainBottomDisplay/CustomizeBedroom")!.Get<global::GameEngine.UiButton>()!;
	}
	
	public global::GameEngine.SceneObject MainDisplaySceneObject { get; private set; }
	
	public global::GameEngine.SceneObject QuestArrowsSceneObject { get; private set; }
	
	public global::GameEngine.Animator CoinsAnimator { get; private set; }
	
	public global::GameEngine.UiRect CoinsIconRectTransform { get; private set; }
	
	public global::GameEngine.UiText CoinsText { get; private set; }
	
	public global::GameEngine.SceneObject MiniReportSceneObject { get; private set; }
	
	public global::GameEngine.UiButton MiniReportButton { get; private set; }
	
	public global::GameEngine.UiButton SettingsButton { get; private set; }
	
	public global::GameEngine.SceneObject CrestSceneObject { get; private set; }
	
	public global::GameEngine.Animator CrestAnimator { get; private set; }
	
	public global::AnimationEventTrigger CrestAnimationEventTrigger { get; private set; }
	
	public global::GameEngine.SceneObject Crown1 { get; private set; }
	
	public global::GameEngine.SceneObject Crown2 { get; private set; }
	
	public global::GameEngine.SceneObject Crown3 { get; private set; }
	
	public global::GameEngine.UiRect BookRectTransform { get; private set; }
	
	public global::GameEngine.UiButton StoryBookButton { get; private set; }
	
	public global::GameEngine.SceneObject InGameDisplaySceneObject { get; private set; }
	
	public global::GameEngine.UiButton InGameButton { get; private set; }
	
	public global::GameEngine.SceneObject MainBottomDisplaySceneObject { get; private set; }
	
	public global::GameEngine.SceneObject WorldMapSceneObject { get; private set; }
	
	public global::GameEngine.UiButton WorldMapButton { get; private set; }
	
	public global::GameEngine.SceneObject CustomizeBedroomSceneObject { get; private set; }
	
	public global::GameEngine.UiButton CustomizeBedroomButton { get; private set; }
}
