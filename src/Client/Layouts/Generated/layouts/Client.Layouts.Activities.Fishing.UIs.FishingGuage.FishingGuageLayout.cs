///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Fishing.UIs.FishingGuage.FishingGuageLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Fishing.UIs.FishingGuage;

/// <summary>
/// Holds the scene objects of a fishing gauge: background, numbered sweet and perfect zones,
/// indicator and timer. The constructor finds them by name and keeps the objects themselves, so a
/// caller that needs a component must get it from the object.
/// </summary>
public class FishingGuageLayout
{
	public FishingGuageLayout(global::GameEngine.SceneObject root)
	{
		// This is the object passed in, not a child of that name.
		FishingGuage = root;
		Bg = root.Require("Bg");
		// Sweet and perfect zones are paired by number only; PerfectZone1 has a path of its own
		// from the root, not one below SweetZone1.
		SweetZone1 = root.Require("SweetZone1");
		PerfectZone1 = root.Require("PerfectZone1");
		SweetZone2 = root.Require("SweetZone2");
		PerfectZone2 = root.Require("PerfectZone2");
		SweetZone3 = root.Require("SweetZone3");
		PerfectZone3 = root.Require("PerfectZone3");
		Indicator = root.Require("Indicator");
		Timer = root.Require("Timer");
	}
	
	public global::GameEngine.SceneObject FishingGuage { get; private set; }
	
	public global::GameEngine.SceneObject Bg { get; private set; }
	
	public global::GameEngine.SceneObject SweetZone1 { get; private set; }
	
	public global::GameEngine.SceneObject PerfectZone1 { get; private set; }
	
	public global::GameEngine.SceneObject SweetZone2 { get; private set; }
	
	public global::GameEngine.SceneObject PerfectZone2 { get; private set; }
	
	public global::GameEngine.SceneObject SweetZone3 { get; private set; }
	
	public global::GameEngine.SceneObject PerfectZone3 { get; private set; }
	
	public global::GameEngine.SceneObject Indicator { get; private set; }
	
	public global::GameEngine.SceneObject Timer { get; private set; }
}
