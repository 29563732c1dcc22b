///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Fishing.UIs.FishingHUD.FishingHUDLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Fishing.UIs.FishingHUD;

/// <summary>
/// Finds the fish accumulation object of the fishing HUD and the icon below it, and keeps both as
/// scene objects.
/// </summary>
public class FishingHUDLayout
{
	public FishingHUDLayout(global::GameEngine.SceneObject root)
	{
		FishAccumulation = root.Require("FishAccumulation");
		// The path starts from root again, so it has to repeat the parent's name.
		FishIcon = root.Require("FishAccumulation/FishIcon");
	}
	
	public global::GameEngine.SceneObject FishAccumulation { get; private set; }
	
	public global::GameEngine.SceneObject FishIcon { get; private set; }
}
