///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Screens.Common.Internals.Animations.CommonUICrest.CommonUICrestAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Screens.Common.Internals.Animations.CommonUICrest;

/// <summary>
/// Provides shared animations for a crest: a blank one, and an opening and a closing book. The
/// class has no base, so no ActorAnimations members or Parameters class can be reached through it.
/// </summary>
public class CommonUICrestAnimations
{
	public static readonly global::Client.Animation Blank = new("Blank");
	public static readonly global::Client.Animation OpenBook = new("OpenBook");
	public static readonly global::Client.Animation CloseBook = new("CloseBook");
}
