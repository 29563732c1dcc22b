///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.World.Physicals.Actors.NameTagNPC.NameTagNPC.NameTagNPCAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.World.Physicals.Actors.NameTagNPC.NameTagNPC;

/// <summary>
/// Supplies the NPC name tag's states as shared Animation objects; enter and exit carry the NPC
/// prefix, so they differ from those in NameTagAnimations.
/// </summary>
public class NameTagNPCAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation NameTagNPCEnter = new("NameTagNPCEnter");
	public static readonly global::Client.Animation NameTagNPCExit = new("NameTagNPCExit");
	/// <summary>
	/// Same string as NameTagAnimations.NewState but a separate object, created by this class.
	/// </summary>
	public static readonly global::Client.Animation NewState = new("New State");
}
