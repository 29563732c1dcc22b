///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Fishing.Physicals.Misc.Bubble.BubbleLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Fishing.Physicals.Misc.Bubble;

public class BubbleLayout
{
	public BubbleLayout(global::GameEngine.SceneObject root)
	{
		BubbleAnimator = root.Get<global::GameEngine.Animator>()!;
		Picture = root.Find("Picture")!;
		PictureMeshRenderer = root.Find("Picture")!.Get<global::GameEngine.MeshRenderer>()!;
		Text = root.Find("Text")!;
		Typeset = root.Find("Text")!.Get<global::GameEngine.WorldText>()!;
		Bubble = root.Find("bubble_powerup_anim")!;
		Point = root.Find("Point")!;
		PointAt = root.Find("Point/PointAt")!;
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
