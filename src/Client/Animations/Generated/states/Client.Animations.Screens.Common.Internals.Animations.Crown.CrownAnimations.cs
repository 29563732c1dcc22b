///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Screens.Common.Internals.Animations.Crown.CrownAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Screens.Common.Internals.Animations.Crown;

/// <summary>
/// Collects the shared animations for the crown, in an unnumbered family with entrance variants and
/// a separate Crown2 family that adds an idle and three fills.
/// </summary>
public class CrownAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation CrownEnter = new("CrownEnter");
	public static readonly global::Client.Animation CrownExit = new("CrownExit");
	public static readonly global::Client.Animation CrownFly = new("CrownFly");
	/// <summary>
	/// The position of the digit matters: "CrownEnter2" is a variant of the plain crown's entrance,
	/// while "Crown2Enter" below belongs to the Crown2 family.
	/// </summary>
	public static readonly global::Client.Animation CrownEnter2 = new("CrownEnter2");
	public static readonly global::Client.Animation CrownEnter3 = new("CrownEnter3");
	public static readonly global::Client.Animation Crown2Enter = new("Crown2Enter");
	public static readonly global::Client.Animation Crown2Idle = new("Crown2Idle");
	public static readonly global::Client.Animation Crown2Exit = new("Crown2Exit");
	/// <summary>
	/// The three fills are separate objects with no count or index, so code going from a number to
	/// a fill must map it itself.
	/// </summary>
	public static readonly global::Client.Animation Crown2Fill1 = new("Crown2Fill1");
	public static readonly global::Client.Animation Crown2Fill2 = new("Crown2Fill2");
	public static readonly global::Client.Animation Crown2Fill3 = new("Crown2Fill3");
}
