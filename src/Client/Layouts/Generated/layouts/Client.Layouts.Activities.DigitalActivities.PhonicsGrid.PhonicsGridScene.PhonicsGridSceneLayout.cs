///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.DigitalActivities.PhonicsGrid.PhonicsGridScene.PhonicsGridSceneLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.DigitalActivities.PhonicsGrid.PhonicsGridScene;

/// <summary>
/// Collects the phonics grid scene's background image, focus grid, focus element and grid centre.
/// The constructor first finds six roots by name, then keeps some as objects and reads components
/// from them or from objects just below. Each property is assigned once, so later changes to the
/// scene's objects are not reflected.
/// </summary>
public class PhonicsGridSceneLayout
{
	public PhonicsGridSceneLayout(global::GameEngine.Scene scene)
	{
		// First stops at the earliest match and throws InvalidOperationException when there is
		// none, so root names should be unique and all six must exist.
		var root0 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Main Camera");
		var root1 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "Canvas");
		var root2 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "EventSystem");
		var root3 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "FocusPhonicGrid");
		var root4 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "FocusPhonicElement");
		var root5 = global::System.Linq.Enumerable.First(scene.Roots, static thing => thing.Name == "GridCenter");
		SceneBGImage = root1.Require("SceneBG").Get<global::GameEngine.UiImage>()!;
		FocusPhonicGridSceneObject = root3;
		FocusPhonicElementSceneObject = root4;
		// The sprite and the letter are children of the focus element root, not scene roots, so
		// they are looked up relative to root4.
		FocusPhonicElementSpriteRenderer = root4.Require("Sprite").Get<global::GameEngine.SpriteRenderer>()!;
		FocusPhonicElementLetterText = root4.Require("Letter").Get<global::GameEngine.WorldText>()!;
		GridCenterSceneObject = root5;
		// GridCenter is exposed twice: as the object above and as its rectangle here. Both refer
		// to the same root.
		GridCenterRectTransform = root5.Get<global::GameEngine.UiRect>()!;
	}
	
	public global::GameEngine.UiImage SceneBGImage { get; private set; }
	
	public global::GameEngine.SceneObject FocusPhonicGridSceneObject { get; private set; }
	
	public global::GameEngine.SceneObject FocusPhonicElementSceneObject { get; private set; }
	
	public global::GameEngine.SpriteRenderer FocusPhonicElementSpriteRenderer { get; private set; }
	
	public global::GameEngine.WorldText FocusPhonicElementLetterText { get; private set; }
	
	public global::GameEngine.SceneObject GridCenterSceneObject { get; private set; }
	
	public global::GameEngine.UiRect GridCenterRectTransform { get; private set; }
}
