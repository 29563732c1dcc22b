///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.SpellFighting.Physicals.SpellHint.SpellHintLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.SpellFighting.Physicals.SpellHint;

/// <summary>
/// Binds a spell hint shown in the world: the animator comes from the root, while the picture and
/// the text are resolved beneath the "Parent" child, whose transform is exposed too. Moving that
/// transform carries picture and text along, since both are its descendants.
/// </summary>
public class SpellHintLayout
{
	public SpellHintLayout(global::GameEngine.SceneObject root)
	{
		Animator = root.Get<global::GameEngine.Animator>()!;
		ParentTransform = root.Require("Parent").Transform;
		Image = root.Require("Parent/HintImage").Get<global::GameEngine.MeshRenderer>()!;
		Text = root.Require("Parent/HintText").Get<global::GameEngine.WorldText>()!;
	}
	
	public global::GameEngine.Animator Animator { get; private set; }
	
	public global::GameEngine.Transform ParentTransform { get; private set; }
	
	public global::GameEngine.MeshRenderer Image { get; private set; }
	
	public global::GameEngine.WorldText Text { get; private set; }
}
