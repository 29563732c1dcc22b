///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Storybook.Misc.StorybookTutorial.StorybookTutorialLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Storybook.Misc.StorybookTutorial;

/// <summary>
/// Exposes the Animator found on the root object itself, with no child lookup, so the animator has
/// to sit on the object passed in.
/// </summary>
public class StorybookTutorialLayout
{
	public StorybookTutorialLayout(global::GameEngine.SceneObject root)
	{
		StorybookTutorialAnimator = root.Get<global::GameEngine.Animator>()!;
	}
	
	/// <summary>
	/// Set once in the constructor; the private setter keeps callers from replacing it.
	/// </summary>
	public global::GameEngine.Animator StorybookTutorialAnimator { get; private set; }
}
