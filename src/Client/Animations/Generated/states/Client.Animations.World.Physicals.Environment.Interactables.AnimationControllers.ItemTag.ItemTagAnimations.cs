///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.World.Physicals.Environment.Interactables.AnimationControllers.ItemTag.ItemTagAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.World.Physicals.Environment.Interactables.AnimationControllers.ItemTag;

/// <summary>
/// Names the animations of the item tag: an enter and exit pair for each of the letters L, R, T and
/// B, and "New State". It declares no Parameters class, so ItemTagAnimations.Parameters resolves to
/// the one inherited from ActorAnimations.
/// </summary>
public class ItemTagAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation ItemTagLEnter = new("ItemTagLEnter");
	public static readonly global::Client.Animation ItemTagLExit = new("ItemTagLExit");
	/// <summary>
	/// The space belongs to the string. It is the only name in this class whose identifier differs
	/// from its text.
	/// </summary>
	public static readonly global::Client.Animation NewState = new("New State");
	public static readonly global::Client.Animation ItemTagREnter = new("ItemTagREnter");
	public static readonly global::Client.Animation ItemTagRExit = new("ItemTagRExit");
	public static readonly global::Client.Animation ItemTagTEnter = new("ItemTagTEnter");
	public static readonly global::Client.Animation ItemTagTExit = new("ItemTagTExit");
	public static readonly global::Client.Animation ItemTagBEnter = new("ItemTagBEnter");
	public static readonly global::Client.Animation ItemTagBExit = new("ItemTagBExit");
}
