///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Screens.Common.CloudTransition.CloudTransitionLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Screens.Common.CloudTransition;

/// <summary>
/// Exposes the Animator and AnimationEventTrigger of the transition. Both are read from root itself
/// and not from a child, so the constructor must be given the object that carries these two
/// components.
/// </summary>
public class CloudTransitionLayout
{
	public CloudTransitionLayout(global::GameEngine.SceneObject root)
	{
		Animator = root.Get<global::GameEngine.Animator>()!;
		AnimationEventTrigger = root.Get<global::AnimationEventTrigger>()!;
	}
	
	public global::GameEngine.Animator Animator { get; private set; }
	
	public global::AnimationEventTrigger AnimationEventTrigger { get; private set; }
}
