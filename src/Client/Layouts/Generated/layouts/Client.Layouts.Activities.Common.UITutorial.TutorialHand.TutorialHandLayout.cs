///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Common.UITutorial.TutorialHand.TutorialHandLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Common.UITutorial.TutorialHand;

/// <summary>
/// Looks up one scene object for each hand gesture, by name directly under the root, and exposes it
/// for a tutorial to use. The gestures are independent objects, not states of one animator, and no
/// code here makes them mutually exclusive, so a caller switching gestures has to handle the
/// previous one itself.
/// </summary>
public class TutorialHandLayout
{
	public TutorialHandLayout(global::GameEngine.SceneObject root)
	{
		Tapping = root.Require("Tapping");
		Pointing = root.Require("Pointing");
		NoNo = root.Require("NoNo");
		// The string has to match the scene object's name exactly as spelled here, so the two must
		// be renamed together.
		ThumpUp = root.Require("ThumpUp");
		Okay = root.Require("Okay");
		Grasp = root.Require("Grasp");
		Flicking = root.Require("Flicking");
		TapAndHold = root.Require("TapAndHold");
		Sliding = root.Require("Sliding");
		Swipe = root.Require("Swipe");
		// Object is a child of Swipe, which makes this the one lookup that goes below the gesture
		// level.
		SwipeObject = root.Require("Swipe/Object");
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
