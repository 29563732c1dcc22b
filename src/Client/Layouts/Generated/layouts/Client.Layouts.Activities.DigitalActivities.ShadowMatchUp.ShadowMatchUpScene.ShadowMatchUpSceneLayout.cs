///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.DigitalActivities.ShadowMatchUp.ShadowMatchUpScene.ShadowMatchUpSceneLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.DigitalActivities.ShadowMatchUp.ShadowMatchUpScene;

/// <summary>
/// Collects the shadow matching scene's canvas, background image, grid centre components and two
/// root objects. The constructor finds six roots by name, then reads components from the canvas and
/// grid centre and keeps the other two roots as objects. Properties are filled only at that point.
/// </summary>
public class ShadowMatchUpSceneLayout
{
	public ShadowMatchUpSceneLayout(global::GameEngine.Scene scene)
	{
		// A missing name makes First throw InvalidOperationException; with repeated names, the
		// first in scene.Roots is used.
		var root0 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Main Camera");
		var root1 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Canvas");
		var root2 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "EventSystem");
		var root3 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "GridCenter");
		var root4 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "VocabPosition");
		var root5 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "ThumbsUp");
		// The canvas component comes from the canvas root itself, whereas the background image
		// below belongs to its "SceneBG" child.
		Canvas = root1.Get<global::GameEngine.UiCanvas>()!;
		SceneBGImage = root1.Require("SceneBG").Get<global::GameEngine.UiImage>()!;
		GridCenterRectTransform = root3.Get<global::GameEngine.UiRect>()!;
		// The rectangle and the grid layout are two components on the same "GridCenter" root, so
		// both must stay on that object.
		GridCenterLayoutGroup = root3.Get<global::GameEngine.UiGrid>()!;
		VocabPositionSceneObject = root4;
		ThumbsUpSceneObject = root5;
	}
	
	public global::GameEngine.UiCanvas Canvas { get; private set; }
	
	public global::GameEngine.UiImage SceneBGImage { get; private set; }
	
	public global::GameEngine.UiRect GridCenterRectTransform { get; private set; }
	
	public global::GameEngine.UiGrid GridCenterLayoutGroup { get; private set; }
	
	public global::GameEngine.SceneObject VocabPositionSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject ThumbsUpSceneObject { get; private set; }
}
