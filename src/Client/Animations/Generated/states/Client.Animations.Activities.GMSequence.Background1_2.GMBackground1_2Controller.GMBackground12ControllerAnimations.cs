///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.GMSequence.Background1_2.GMBackground1_2Controller.GMBackground12ControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.GMSequence.Background1_2.GMBackground1_2Controller;

/// <summary>
/// Names the start, idle and end animations of another background. Its strings carry 1_1 while the
/// class name carries 12, so this class and GMBackground11ControllerAnimations cannot be told apart
/// by number alone.
/// </summary>
public class GMBackground12ControllerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation Bg11Idle = new("Bg_1_1_Idle");
	public static readonly global::Client.Animation Bg11Start = new("Bg_1_1_Start");
	public static readonly global::Client.Animation Bg11End = new("Bg_1_1_End");
}
