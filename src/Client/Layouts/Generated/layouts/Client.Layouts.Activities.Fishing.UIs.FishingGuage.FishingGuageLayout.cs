///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Fishing.UIs.FishingGuage.FishingGuageLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Fishing.UIs.FishingGuage;

public class FishingGuageLayout
{
	public FishingGuageLayout(global::GameEngine.SceneObject root)
	{
		FishingGuage = root;
		Bg = root.Find("Bg")!;
		SweetZone1 = root.Find("SweetZone1")!;
		PerfectZone1 = root.Find("PerfectZone1")!;
		SweetZone2 = root.Find("SweetZone2")!;
		PerfectZone2 = root.Find("PerfectZone2")!;
		SweetZone3 = root.Find("SweetZone3")!;
		PerfectZone3 = root.Find("PerfectZone3")!;
		Indicator = root.Find("Indicator")!;
		Timer = root.Find("Timer")!;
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
