///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Mindfulness.MindfulnessScene.MindfulnessSceneLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Mindfulness.MindfulnessScene;

/// <summary>
/// Binds the camera, kid character, canvas buttons and timeline of the mindfulness scene. The
/// constructor works in two stages: it finds the root objects by name, then takes components and
/// children from those it needs. The properties are references only, so starting the timeline,
/// moving the kid and handling the buttons are left to the calling code.
/// </summary>
public class MindfulnessSceneLayout
{
	public MindfulnessSceneLayout(global::GameEngine.Scene scene)
	{
		// Each First call throws when its name is missing, so the lookups also demand that all
		// eight roots exist, even those that feed no property, such as Directional Light.
		var root0 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Main Camera");
		var root1 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Directional Light");
		var root2 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Environment");
		var root3 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "KidBobUpDown");
		var root4 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Canvas");
		var root5 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "EventSystem");
		var root6 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "WhiteFade");
		var root7 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "MindfulnessTimeline");
		Camera = root0.Get<global::GameEngine.Camera>()!;
		// Kid is a child of KidBobUpDown, so these four references concern the child, not the root
		// above it.
		KidSceneObject = root3.Require("Kid");
		KidTransform = root3.Require("Kid").Transform;
		KidAnimator = root3.Require("Kid").Get<global::GameEngine.Animator>()!;
		KidNavMeshAgent = root3.Require("Kid").Get<global::GameEngine.NavAgent>()!;
		CanvasRectTransform = root4.Get<global::GameEngine.UiRect>()!;
		SkipButton = root4.Require("SkipButton").Get<global::GameEngine.UiButton>()!;
		// Begin, Continue and End are kept as scene objects, unlike SkipButton, which is the
		// button component; a caller has to get the component from them before using it.
		BeginButton = root4.Require("BeginButton");
		ContinueButton = root4.Require("ContinueButton");
		EndButton = root4.Require("EndButton");
		Timeline = root7.Get<global::GameEngine.TimelineDirector>()!;
	}
	
	/// <summary>
	/// The property shares its name with its type; the global:: prefix keeps the type reference
	/// unambiguous.
	/// </summary>
	public global::GameEngine.Camera Camera { get; private set; }
	
	public global::GameEngine.SceneObject KidSceneObject { get; private set; }
	
	public global::GameEngine.Transform KidTransform { get; private set; }
	
	public global::GameEngine.Animator KidAnimator { get; private set; }
	
	public global::GameEngine.NavAgent KidNavMeshAgent { get; private set; }
	
	public global::GameEngine.UiRect CanvasRectTransform { get; private set; }
	
	public global::GameEngine.UiButton SkipButton { get; private set; }
	
	public global::GameEngine.SceneObject BeginButton { get; private set; }
	
	public global::GameEngine.SceneObject ContinueButton { get; private set; }
	
	public global::GameEngine.SceneObject EndButton { get; private set; }
	
	public global::GameEngine.TimelineDirector Timeline { get; private set; }
}
