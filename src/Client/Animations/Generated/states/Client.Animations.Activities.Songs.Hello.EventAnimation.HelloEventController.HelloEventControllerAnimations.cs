///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.Songs.Hello.EventAnimation.HelloEventController.HelloEventControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.Songs.Hello.EventAnimation.HelloEventController;

/// <summary>
/// Names the Hello event controller's animations as static Client.Animation fields. These strings
/// carry no "Hello_" prefix, unlike those of the Hello camera class, so a name cannot be carried
/// across by adding or removing fields' prefixes.
/// </summary>
public class HelloEventControllerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation Vocals = new("Vocals");
	public static readonly global::Client.Animation Blank = new("Blank");
	public static readonly global::Client.Animation Outro = new("Outro");
	public static readonly global::Client.Animation Verse = new("Verse");
}
