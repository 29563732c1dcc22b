///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.DigitalActivities.LetsCount.LetsCountScene.LetsCountSceneLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.DigitalActivities.LetsCount.LetsCountScene;

/// <summary>
/// Collects the objects and components of the counting scene that other code works with. The
/// constructor first finds the scene's root objects by name, then follows paths below the canvas
/// root to reach the panels and the counter. Results are stored once, so objects swapped into the
/// scene later are not picked up.
/// </summary>
public class LetsCountSceneLayout
{
	public LetsCountSceneLayout(global::GameEngine.Scene scene)
	{
		// First throws InvalidOperationException when no root has the name, so all four roots must
		// exist for construction to succeed. With duplicate names, the earliest in scene.Roots
		// wins.
		var root0 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Main Camera");
		var root1 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "ButtonsGrid");
		var root2 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Canvas");
		var root3 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "EventSystem");
		ButtonsGridGridLayoutGroup = root1.Get<global::GameEngine.UiGrid>()!;
		InsetImage = root2.Require("BottomPanel").Get<global::GameEngine.UiImage>()!;
		CounterText = root2.Require("BottomPanel/CounterText").Get<global::GameEngine.UiText>()!;
		// Comes from the same object as CounterText, so moving that object means changing both
		// paths.
		CounterTextPositionConstraint = root2.Require("BottomPanel/CounterText").Get<global::GameEngine.PositionFollower>()!;
		CountGroupSceneObject = root2.Require("BottomPanel/CountGroup");
		// The property names differ from the object names here: BackgroundImage is the image on
		// "TopPanel", while InsetImage is the one on "BottomPanel".
		BackgroundImage = root2.Require("TopPanel").Get<global::GameEngine.UiImage>()!;
	}
	
	public global::GameEngine.UiGrid ButtonsGridGridLayoutGroup { get; private set; }
	
	public global::GameEngine.UiImage InsetImage { get; private set; }
	
	public global::GameEngine.UiText CounterText { get; private set; }
	
	public global::GameEngine.PositionFollower CounterTextPositionConstraint { get; private set; }
	
	public global::GameEngine.SceneObject CountGroupSceneObject { get; private set; }
	
	public global::GameEngine.UiImage BackgroundImage { get; private set; }
}
