///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.GMSequence.Internals.RainbowBackground_Start.RainbowBackgroundStartAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.GMSequence.Internals.RainbowBackground_Start;

/// <summary>
/// Exposes the rainbow background's animation names as static Client.Animation fields that are
/// filled once and cannot be reassigned.
/// </summary>
public class RainbowBackgroundStartAnimations : global::ActorAnimations
{
	/// <summary>
	/// The string contains a space, which an identifier cannot, so "Take 001" becomes Take001; the
	/// space must stay in the quoted name.
	/// </summary>
	public static readonly global::Client.Animation Take001 = new("Take 001");
	public static readonly global::Client.Animation RainbowBackgroundStart = new("RainbowBackground_Start");
	public static readonly global::Client.Animation RainbowBackgroundEnd = new("RainbowBackground_End");
}
