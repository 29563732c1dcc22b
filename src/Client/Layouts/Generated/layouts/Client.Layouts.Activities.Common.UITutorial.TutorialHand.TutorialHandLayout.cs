///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Common.UITutorial.TutorialHand.TutorialHandLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Common.UITutorial.TutorialHand;

public class TutorialHandLayout
{
	public TutorialHandLayout(global::GameEngine.SceneObject root)
	{
		Tapping = root.Find("Tapping")!;
		Pointing = root.Find("Pointing")!;
		NoNo = root.Find("NoNo")!;
		ThumpUp = root.Find("ThumpUp")!;
		Okay = root.Find("Okay")!;
		Grasp = root.Find("Grasp")!;
		Flicking = root.Find("Flicking")!;
		TapAndHold = root.Find("TapAndHold")!;
		Sliding = root.Find("Sliding")!;
		Swipe = root.Find("Swipe")!;
		SwipeObject = root.Find("Swipe/Object")!;
	}
	
	public global::GameEngine.SceneObject Tapping { get; private set; }
	
	public global::GameEngine.SceneObject Pointing { get; private set; }
	
	public global::GameEngine.SceneObject NoNo { get; private set; }
	
	public global::GameEngine.SceneObject ThumpUp { get; private set; }
	
	public global::GameEngine.SceneObject Okay { get; private set; }
	
	public global::GameEngine.SceneObject Grasp { get; private set; }
	
	public global::GameEngine.SceneObject Flicking { get; private set; }
	
	public global::GameEngine.SceneObject TapAndHold { get; private set; }
	
	public global::GameEngine.SceneObject Sliding { get; private set; }
	
	public global::GameEngine.SceneObject Swipe { get; private set; }
	
	public global::GameEngine.SceneObject SwipeObject { get; private set; }
}
