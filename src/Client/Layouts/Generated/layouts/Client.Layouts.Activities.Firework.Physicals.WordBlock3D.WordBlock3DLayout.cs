///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Firework.Physicals.WordBlock3D.WordBlock3DLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Firework.Physicals.WordBlock3D;

/// <summary>
/// Binds a 3D word block whose rectangle, renderer and text all sit on the root, together with a
/// "Cloze" child that has its own animator.
/// </summary>
public class WordBlock3DLayout
{
	public WordBlock3DLayout(global::GameEngine.SceneObject root)
	{
		RectTransform = root.Get<global::GameEngine.UiRect>()!;
		MeshRenderer = root.Get<global::GameEngine.MeshRenderer>()!;
		// The text comes from the root itself, so deactivating the root hides the word and the
		// Cloze child together.
		Typeset = root.Get<global::GameEngine.WorldText>()!;
		// The next three properties are views of one child: the object, its transform and its
		// animator.
		Cloze = root.Require("Cloze");
		ClozeTransform = root.Require("Cloze").Transform;
		ClozeAnimator = root.Require("Cloze").Get<global::GameEngine.Animator>()!;
	}
	
	public global::GameEngine.UiRect RectTransform { get; private set; }
	
	public global::GameEngine.MeshRenderer MeshRenderer { get; private set; }
	
	public global::GameEngine.WorldText Typeset { get; private set; }
	
	public global::GameEngine.SceneObject Cloze { get; private set; }
	
	public global::GameEngine.Transform ClozeTransform { get; private set; }
	
	public global::GameEngine.Animator ClozeAnimator { get; private set; }
}
