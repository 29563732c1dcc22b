///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Screens.Common.Internals.Animations.CloudTransition.CloudTransitionAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Screens.Common.Internals.Animations.CloudTransition;

/// <summary>
/// Provides a shared enter and a shared exit animation for the cloud transition. They are
/// independent objects, and nothing here makes the exit follow the enter; the caller decides that
/// order.
/// </summary>
public class CloudTransitionAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation CloudTransitionEnter = new("CloudTransitionEnter");
	public static readonly global::Client.Animation CloudTransitionExit = new("CloudTransitionExit");
}
