///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.MemoryMatch.Settings.MemoryMatchActivitySettings.MemoryMatchActivitySettingsLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.MemoryMatch.Settings.MemoryMatchActivitySettings;

/// <summary>
/// Binds the settings screen of the memory match activity: background, two holders with their
/// grids, and the continue button. The constructor creates no buttons or toggles; it only supplies
/// the holders.
/// </summary>
public class MemoryMatchActivitySettingsLayout
{
	public MemoryMatchActivitySettingsLayout(global::GameEngine.SceneObject root)
	{
		BG = root.Get<global::GameEngine.UiImage>()!;
		// Each holder is kept twice, as an object that can serve as a parent and as the grid
		// component that arranges its children.
		ButtonHolder = root.Require("ButtonHolder");
		ButtonHolderGridLayoutGroup = root.Require("ButtonHolder").Get<global::GameEngine.UiGrid>()!;
		// The property name is shorter than the object's name; the path must match the scene, not
		// the property.
		PeripheralHolder = root.Require("PeripheralTogglesHolder");
		PeripheralTogglesHolderGridLayoutGroup = root.Require("PeripheralTogglesHolder").Get<global::GameEngine.UiGrid>()!;
		ContinueButton = root.Require("ContinueButton").Get<global::GameEngine.UiButton>()!;
	}
	
	public global::GameEngine.UiImage BG { get; private set; }
	
	public global::GameEngine.SceneObject ButtonHolder { get; private set; }
	
	public global::GameEngine.UiGrid ButtonHolderGridLayoutGroup { get; private set; }
	
	public global::GameEngine.SceneObject PeripheralHolder { get; private set; }
	
	public global::GameEngine.UiGrid PeripheralTogglesHolderGridLayoutGroup { get; private set; }
	
	public global::GameEngine.UiButton ContinueButton { get; private set; }
}
