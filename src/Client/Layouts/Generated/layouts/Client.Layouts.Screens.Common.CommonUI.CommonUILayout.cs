///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.Common.CommonUI.CommonUILayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.Common.CommonUI;

/// <summary>
/// Exposes the widgets shared across screens in three sections that are siblings under root:
/// MainDisplay with coins, report, settings and crest, InGameDisplay with its single button, and
/// MainBottomDisplay with the world map and bedroom entries. The constructor resolves them once and
/// keeps the references. Since the section objects are exposed as well, a caller can address a
/// whole section or a single widget in it.
/// </summary>
public class CommonUILayout
{
	public CommonUILayout(global::GameEngine.SceneObject root)
	{
		// Covers the quest arrows, the TopUI entries and the crest. The world map and bedroom
		// buttons are not below it but under MainBottomDisplay, so acting on this object alone
		// does not reach them.
		MainDisplaySceneObject = root.Require("MainDisplay");
		QuestArrowsSceneObject = root.Require("MainDisplay/QuestArrows");
		CoinsAnimator = root.Require("MainDisplay/TopUI/Coins").Get<global::GameEngine.Animator>()!;
		// Rect of the coin icon alone, a child of the Coins object that carries CoinsAnimator.
		CoinsIconRectTransform = root.Require("MainDisplay/TopUI/Coins/icon").Get<global::GameEngine.UiRect>()!;
		CoinsText = root.Require("MainDisplay/TopUI/Coins/text").Get<global::GameEngine.UiText>()!;
		MiniReportSceneObject = root.Require("MainDisplay/TopUI/MiniReport");
		MiniReportButton = root.Require("MainDisplay/TopUI/MiniReport").Get<global::GameEngine.UiButton>()!;
		SettingsButton = root.Require("MainDisplay/TopUI/Settings").Get<global::GameEngine.UiButton>()!;
		CrestSceneObject = root.Require("MainDisplay/Crest");
		CrestAnimator = root.Require("MainDisplay/Crest").Get<global::GameEngine.Animator>()!;
		// Animator and event trigger sit on the same Crest object, so the trigger belongs to the
		// crest's own animation.
		CrestAnimationEventTrigger = root.Require("MainDisplay/Crest").Get<global::AnimationEventTrigger>()!;
		// Each crown property points at the Full child, not at the CrownN object above it.
		// Changing Crown1 therefore affects only that child and leaves the rest of the crown
		// object as it is.
		Crown1 = root.Require("MainDisplay/Crest/Crown1/Full");
		Crown2 = root.Require("MainDisplay/Crest/Crown2/Full");
		Crown3 = root.Require("MainDisplay/Crest/Crown3/Full");
		// BookRectTransform and StoryBookButton come from one object, Book, which lies inside the
		// crest.
		BookRectTransform = root.Require("MainDisplay/Crest/Book").Get<global::GameEngine.UiRect>()!;
		StoryBookButton = root.Require("MainDisplay/Crest/Book").Get<global::GameEngine.UiButton>()!;
		InGameDisplaySceneObject = root.Require("InGameDisplay");
		InGameButton = root.Require("InGameDisplay/Button").Get<global::GameEngine.UiButton>()!;
		MainBottomDisplaySceneObject = root.Require("MainBottomDisplay");
		// World map and bedroom entries are each exposed as both object and button, so a caller
		// can address the whole entry or just its UiButton.
		WorldMapSceneObject = root.Require("MainBottomDisplay/WorldMap");
		WorldMapButton = root.Require("MainBottomDisplay/WorldMap").Get<global::GameEngine.UiButton>()!;
		CustomizeBedroomSceneObject = root.Require("MainBottomDisplay/CustomizeBedroom");
		CustomizeBedroomButton = root.Require("MainBottomDisplay/CustomizeBedroom").Get<global::GameEngine.UiButton>()!;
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
