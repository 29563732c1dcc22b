///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Fishing.UIs.FishingDebugMenu.FishingDebugMenuLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Fishing.UIs.FishingDebugMenu;

/// <summary>
/// Resolves the toggles of a fishing debug menu from its root object and keeps them as typed
/// references. The paths form three groups of two, ControlMenu, FishSpawning and BaitReset. Each
/// toggle is looked up on its own, and nothing here links the two of a group or reads their state.
/// </summary>
public class FishingDebugMenuLayout
{
	public FishingDebugMenuLayout(global::GameEngine.SceneObject root)
	{
		// The null-forgiving operator only silences the compiler; a null from Get would be stored
		// as it is and surface at first use.
		Control1Toggle = root.Require("ControlMenu/Control1").Get<global::GameEngine.UiToggle>()!;
		Control2Toggle = root.Require("ControlMenu/Control2").Get<global::GameEngine.UiToggle>()!;
		RandomizedToggle = root.Require("FishSpawning/Randomized").Get<global::GameEngine.UiToggle>()!;
		ControlledToggle = root.Require("FishSpawning/Controlled").Get<global::GameEngine.UiToggle>()!;
		XYZToggle = root.Require("BaitReset/XYZ").Get<global::GameEngine.UiToggle>()!;
		YZToggle = root.Require("BaitReset/YZ").Get<global::GameEngine.UiToggle>()!;
	}
	
	public global::GameEngine.UiToggle Control1Toggle { get; private set; }
	
	public global::GameEngine.UiToggle Control2Toggle { get; private set; }
	
	public global::GameEngine.UiToggle RandomizedToggle { get; private set; }
	
	public global::GameEngine.UiToggle ControlledToggle { get; private set; }
	
	public global::GameEngine.UiToggle XYZToggle { get; private set; }
	
	public global::GameEngine.UiToggle YZToggle { get; private set; }
}
