///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.World.Physicals.Actors.MonkeyGirl.MonkeyGirlController.MonkeyGirlControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.World.Physicals.Actors.MonkeyGirl.MonkeyGirlController;

/// <summary>
/// Provides the monkey girl's states as shared Animation objects and adds no parameter names, so
/// its Parameters is the inherited ActorAnimations one.
/// </summary>
public class MonkeyGirlControllerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation Cheer = new("Cheer");
	public static readonly global::Client.Animation Idle = new("Idle");
	/// <summary>
	/// Crouching is a state of its own here, while MonkeyControllerAnimations has an IsCrouched
	/// parameter and declares no crouched state.
	/// </summary>
	public static readonly global::Client.Animation IdleCrouched = new("Idle_Crouched");
	public static readonly global::Client.Animation Run = new("Run");
	public static readonly global::Client.Animation RunFours = new("Run_Fours");
	public static readonly global::Client.Animation TalkNegative1 = new("Talk_Negative1");
	public static readonly global::Client.Animation TalkPositve1 = new("Talk_Positve1");
}
