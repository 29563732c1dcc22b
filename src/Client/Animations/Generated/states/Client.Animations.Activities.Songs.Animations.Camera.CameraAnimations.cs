///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.Songs.Animations.Camera.CameraAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.Songs.Animations.Camera;

/// <summary>
/// Stores the camera's four animation names as static Client.Animation values, ready before first
/// use because field initialisers run during type initialisation. The strings hold no underscores,
/// so they match their identifiers exactly.
/// </summary>
public class CameraAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation CameraIntro = new("CameraIntro");
	public static readonly global::Client.Animation CameraOut = new("CameraOut");
	public static readonly global::Client.Animation CameraBackIn = new("CameraBackIn");
	public static readonly global::Client.Animation CameraLooksMusician = new("CameraLooksMusician");
}
