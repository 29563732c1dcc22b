///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.Drawing.Misc.Camera.CameraAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.Drawing.Misc.Camera;

/// <summary>
/// Names the drawing activity's two camera animations, next to the inherited ones. The strings keep
/// an underscore that the fields lose: CameraWow is built from "Camera_Wow".
/// </summary>
public class CameraAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation CameraIntro = new("Camera_Intro");
	public static readonly global::Client.Animation CameraWow = new("Camera_Wow");
}
