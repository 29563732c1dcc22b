///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.GMSequence.Camera.GMCameraController.GMCameraControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.GMSequence.Camera.GMCameraController;

/// <summary>
/// Gives typed handles to the animation names of GMCameraController, each built once when the class
/// is initialised. Deriving from ActorAnimations also makes that class's accessible static members
/// reachable through this one.
/// </summary>
public class GMCameraControllerAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation GMCameraStart = new("GMCamera_Start");
	public static readonly global::Client.Animation GMCameraPresent = new("GMCamera_Present");
	public static readonly global::Client.Animation GMCameraPresentOpen = new("GMCamera_PresentOpen");
	/// <summary>
	/// The name is the literal word "Empty", not an empty string, so a check for a blank name would
	/// not catch it.
	/// </summary>
	public static readonly global::Client.Animation Empty = new("Empty");
}
