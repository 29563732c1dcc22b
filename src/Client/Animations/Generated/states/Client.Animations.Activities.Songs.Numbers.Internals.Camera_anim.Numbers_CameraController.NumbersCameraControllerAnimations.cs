///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.Songs.Numbers.Internals.Camera_anim.Numbers_CameraController.NumbersCameraControllerAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.Songs.Numbers.Internals.Camera_anim.Numbers_CameraController;

/// <summary>
/// Names the camera animations for the Numbers song: general shots such as intro and outro, and a
/// set of counting shots. Each field is built once from its string, and the class holds no logic
/// that turns a number into a shot.
/// </summary>
public class NumbersCameraControllerAnimations : global::ActorAnimations
{
	/// <summary>
	/// The plain "Camera_Count" has no number and is distinct from both the numbered names and
	/// "Camera_Count_Full".
	/// </summary>
	public static readonly global::Client.Animation CameraCount = new("Camera_Count");
	public static readonly global::Client.Animation CameraDefault = new("Camera_Default");
	/// <summary>
	/// No underscore stands before the digit here, while the counting names have one: compare
	/// "Camera_Verse1" with "Camera_Count_1".
	/// </summary>
	public static readonly global::Client.Animation CameraVerse1 = new("Camera_Verse1");
	public static readonly global::Client.Animation CameraIntro = new("Camera_Intro");
	public static readonly global::Client.Animation CameraOutro = new("Camera_Outro");
	public static readonly global::Client.Animation CameraIntermission1 = new("Camera_Intermission1");
	/// <summary>
	/// Numbered counts cover 1 to 12 without gaps, but multiples of three are declared first. For a
	/// count of 7 the field is CameraCount7, found further down, with the string "Camera_Count_7".
	/// </summary>
	public static readonly global::Client.Animation CameraCount3 = new("Camera_Count_3");
	public static readonly global::Client.Animation CameraCount6 = new("Camera_Count_6");
	public static readonly global::Client.Animation CameraCount9 = new("Camera_Count_9");
	public static readonly global::Client.Animation CameraCount12 = new("Camera_Count_12");
	public static readonly global::Client.Animation CameraCountFull = new("Camera_Count_Full");
	public static readonly global::Client.Animation CameraCount1 = new("Camera_Count_1");
	public static readonly global::Client.Animation CameraCount2 = new("Camera_Count_2");
	public static readonly global::Client.Animation CameraCount4 = new("Camera_Count_4");
	public static readonly global::Client.Animation CameraCount5 = new("Camera_Count_5");
	public static readonly global::Client.Animation CameraCount7 = new("Camera_Count_7");
	public static readonly global::Client.Animation CameraCount8 = new("Camera_Count_8");
	public static readonly global::Client.Animation CameraCount10 = new("Camera_Count_10");
	public static readonly global::Client.Animation CameraCount11 = new("Camera_Count_11");
}
