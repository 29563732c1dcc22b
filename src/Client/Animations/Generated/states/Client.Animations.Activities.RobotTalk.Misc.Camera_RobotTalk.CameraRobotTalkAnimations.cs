///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.RobotTalk.Misc.Camera_RobotTalk.CameraRobotTalkAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.RobotTalk.Misc.Camera_RobotTalk;

/// <summary>
/// Offers the one camera animation name "Superwow" as a static Client.Animation, reached through
/// the class without creating an instance of it.
/// </summary>
public class CameraRobotTalkAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation Superwow = new("Superwow");
}
