///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.Monster.Physicals.SignHeaderAC.SignHeaderACAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.Monster.Physicals.SignHeaderAC;

/// <summary>
/// Names the sign header's animations, covering its entry, active, exit and hidden states, as
/// static fields. It only stores the names; moving from one state to the next is left to the code
/// or controller using them.
/// </summary>
public class SignHeaderACAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation SignEnter = new("SignEnter");
	public static readonly global::Client.Animation SignActive = new("SignActive");
	public static readonly global::Client.Animation SignExit = new("SignExit");
	public static readonly global::Client.Animation Hidden = new("Hidden");
}
