///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.GMSequence.Background2.GMBackground2_1Controller.GMBackground21ControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.GMSequence.Background2.GMBackground2_1Controller;

/// <summary>
/// Names the sun background's animations, which include a transition and a second idle besides a
/// start, an idle and an end. Underscores are not uniform: "SunBackgroundIdle" has none, yet
/// "SunBackground_Idle2" has one, so copy the string and do not derive it from the field name.
/// </summary>
public class GMBackground21ControllerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation SunBackgroundStart = new("SunBackgroundStart");
	public static readonly global::Client.Animation SunBackgroundIdle = new("SunBackgroundIdle");
	public static readonly global::Client.Animation SunBackgroundTransition = new("SunBackground_Transition");
	public static readonly global::Client.Animation SunBackgroundIdle2 = new("SunBackground_Idle2");
	public static readonly global::Client.Animation SunBackgroundEnd = new("SunBackground_End");
}
