///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.SpellFighting.UI.EncounterActive.EncounterActiveLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.SpellFighting.UI.EncounterActive;

/// <summary>
/// Binds the marker for the active encounter: the root's rectangle and three images found by child
/// name.
/// </summary>
public class EncounterActiveLayout
{
	public EncounterActiveLayout(global::GameEngine.SceneObject root)
	{
		Rect = root.Get<global::GameEngine.UiRect>()!;
		DownArrow = root.Require("DownArrow").Get<global::GameEngine.UiImage>()!;
		// Two property names differ from the child names they come from: FlameBorder is the image
		// on "Active", and GoldArrow is the image on "Arrow". Search for the child names when
		// editing the prefab.
		FlameBorder = root.Require("Active").Get<global::GameEngine.UiImage>()!;
		GoldArrow = root.Require("Arrow").Get<global::GameEngine.UiImage>()!;
	}
	
	public global::GameEngine.UiRect Rect { get; private set; }
	
	public global::GameEngine.UiImage DownArrow { get; private set; }
	
	public global::GameEngine.UiImage FlameBorder { get; private set; }
	
	public global::GameEngine.UiImage GoldArrow { get; private set; }
}
