///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.GMSequence.Background1_1.GMBackground1_1Controller.GMBackground11ControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.GMSequence.Background1_1.GMBackground1_1Controller;

/// <summary>
/// Names the start, idle and end animations of one background. The strings carry the number 1_2
/// although the class name carries 11, so take the number from the string when matching names.
/// </summary>
public class GMBackground11ControllerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation Bg12Start = new("Bg_1_2_Start");
	public static readonly global::Client.Animation Bg12Idle = new("Bg_1_2_Idle");
	public static readonly global::Client.Animation Bg12End = new("Bg_1_2_End");
}
