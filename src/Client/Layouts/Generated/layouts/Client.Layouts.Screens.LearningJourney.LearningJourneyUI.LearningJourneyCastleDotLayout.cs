///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.LearningJourney.LearningJourneyUI.LearningJourneyCastleDotLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.LearningJourney.LearningJourneyUI;

/// <summary>
/// Exposes two components of the "Unlocked" child, its tint and its image, so that callers can
/// alter either without a lookup.
/// </summary>
public class LearningJourneyCastleDotLayout
{
	public LearningJourneyCastleDotLayout(global::GameEngine.SceneObject root)
	{
		// Despite the property's name, the type bound here is UiTint, fetched from the same node
		// as the image.
		UnlockedCanvasRenderer = root.Require("Unlocked").Get<global::GameEngine.UiTint>()!;
		UnlockedImage = root.Require("Unlocked").Get<global::GameEngine.UiImage>()!;
	}
	
	public global::GameEngine.UiTint UnlockedCanvasRenderer { get; private set; }
	
	public global::GameEngine.UiImage UnlockedImage { get; private set; }
}
