///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.World.Physicals.Actors.NameTag.NameTag.NameTagAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.World.Physicals.Actors.NameTag.NameTag;

/// <summary>
/// Supplies the enter and exit states of the name tag, plus "New State", as shared Animation
/// objects.
/// </summary>
public class NameTagAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation NameTagEnter = new("NameTagEnter");
	public static readonly global::Client.Animation NameTagExit = new("NameTagExit");
	/// <summary>
	/// The state name contains a space, which a C# identifier cannot, so only the string shows it.
	/// </summary>
	public static readonly global::Client.Animation NewState = new("New State");
}
