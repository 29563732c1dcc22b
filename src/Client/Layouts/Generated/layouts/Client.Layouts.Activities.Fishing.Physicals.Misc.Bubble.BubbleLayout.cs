///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Fishing.Physicals.Misc.Bubble.BubbleLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Fishing.Physicals.Misc.Bubble;

/// <summary>
/// Resolves the parts of a bubble that can carry a picture or a word: the animator on the root, the
/// two content children, the bubble model and a point with a target inside it.
/// </summary>
public class BubbleLayout
{
	public BubbleLayout(global::GameEngine.SceneObject root)
	{
		BubbleAnimator = root.Get<global::GameEngine.Animator>()!;
		// Picture and Text each yield an object and a component, so callers can show one and hide
		// the other while setting content through PictureMeshRenderer or Typeset.
		Picture = root.Require("Picture");
		PictureMeshRenderer = root.Require("Picture").Get<global::GameEngine.MeshRenderer>()!;
		Text = root.Require("Text");
		Typeset = root.Require("Text").Get<global::GameEngine.WorldText>()!;
		// The property is called Bubble, but the object's name in the hierarchy is
		// "bubble_powerup_anim".
		Bubble = root.Require("bubble_powerup_anim");
		Point = root.Require("Point");
		PointAt = root.Require("Point/PointAt");
	}
	
	public global::GameEngine.Animator BubbleAnimator { get; private set; }
	
	public global::GameEngine.SceneObject Picture { get; private set; }
	
	public global::GameEngine.MeshRenderer PictureMeshRenderer { get; private set; }
	
	public global::GameEngine.SceneObject Text { get; private set; }
	
	public global::GameEngine.WorldText Typeset { get; private set; }
	
	public global::GameEngine.SceneObject Bubble { get; private set; }
	
	public global::GameEngine.SceneObject Point { get; private set; }
	
	public global::GameEngine.SceneObject PointAt { get; private set; }
}
