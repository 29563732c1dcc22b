///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.Songs.OldMacdonald.Physicals.Animators.TractorKid.TractorKidController.TractorKidControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.Songs.OldMacdonald.Physicals.Animators.TractorKid.TractorKidController;

/// <summary>
/// Names the tractor kid's animations: entrance, exit and two idles. Each string starts with
/// "TractorKid_", which the field name keeps without the underscore.
/// </summary>
public class TractorKidControllerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation TractorKidIdle = new("TractorKid_Idle");
	public static readonly global::Client.Animation TractorKidEntrance = new("TractorKid_Entrance");
	public static readonly global::Client.Animation TractorKidExit = new("TractorKid_Exit");
	/// <summary>
	/// Differs from "TractorKid_Idle" by the OffStage part, so choose between them by where the kid
	/// is, not by the word Idle.
	/// </summary>
	public static readonly global::Client.Animation TractorKidOffStageIdle = new("TractorKid_OffStageIdle");
}
