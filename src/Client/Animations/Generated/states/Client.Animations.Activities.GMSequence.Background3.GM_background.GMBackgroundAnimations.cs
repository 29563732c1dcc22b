///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.GMSequence.Background3.GM_background.GMBackgroundAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.GMSequence.Background3.GM_background;

/// <summary>
/// Names the three animations of the GM_background controller as static fields, so callers use
/// checked identifiers instead of raw strings. Identifiers drop the underscores:
/// "GM_background_idle" becomes GMBackgroundIdle, and only the quoted text reaches
/// Client.Animation.
/// </summary>
public class GMBackgroundAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation GMBackground = new("GM_background");
	public static readonly global::Client.Animation GMBackgroundIdle = new("GM_background_idle");
	public static readonly global::Client.Animation GMBackgroundEnd = new("GM_background_end");
}
