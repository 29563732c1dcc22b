///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.Common.Content.Props.Internals.StorybookController.StorybookControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.Common.Content.Props.Internals.StorybookController;

/// <summary>
/// Names the storybook's animations, alongside the inherited ones. Open and Opened, like Close and
/// Closed, are separate animations whose names differ by a suffix; since the fields share one type,
/// the compiler accepts either in place of the other.
/// </summary>
public class StorybookControllerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation Closed = new("Closed");
	public static readonly global::Client.Animation Opened = new("Opened");
	public static readonly global::Client.Animation Open = new("Open");
	public static readonly global::Client.Animation Close = new("Close");
}
