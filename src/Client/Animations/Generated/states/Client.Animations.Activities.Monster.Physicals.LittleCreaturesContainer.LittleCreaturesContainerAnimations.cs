///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.Monster.Physicals.LittleCreaturesContainer.LittleCreaturesContainerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.Monster.Physicals.LittleCreaturesContainer;

/// <summary>
/// Provides the container's animation names as static Client.Animation fields, including one for
/// each count of creatures from one to four.
/// </summary>
public class LittleCreaturesContainerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation Enter = new("Enter");
	public static readonly global::Client.Animation FourCreatures = new("FourCreatures");
	/// <summary>
	/// The count is spelled out as a word and there is no entry for zero or for more than four, so
	/// a numeric count needs an explicit mapping, such as 3 to ThreeCreatures.
	/// </summary>
	public static readonly global::Client.Animation OneCreature = new("OneCreature");
	public static readonly global::Client.Animation ThreeCreatures = new("ThreeCreatures");
	public static readonly global::Client.Animation TwoCreatures = new("TwoCreatures");
	public static readonly global::Client.Animation Still = new("Still");
	public static readonly global::Client.Animation WowSurround = new("WowSurround");
}
