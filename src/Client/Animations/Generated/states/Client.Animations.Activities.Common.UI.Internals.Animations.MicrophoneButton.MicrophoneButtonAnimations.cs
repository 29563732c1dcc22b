///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.Common.UI.Internals.Animations.MicrophoneButton.MicrophoneButtonAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.Common.UI.Internals.Animations.MicrophoneButton;

/// <summary>
/// Gathers the microphone button's animations as shared read-only fields, so callers use a checked
/// identifier instead of typing the string. The class sets no order between them: which one follows
/// another is decided elsewhere.
/// </summary>
public class MicrophoneButtonAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation MicrophoneIdle = new("MicrophoneIdle");
	public static readonly global::Client.Animation MicrophonePressed = new("MicrophonePressed");
	/// <summary>
	/// A different name from both MicrophonePressed and MicrophoneIdle, so code that tests for the
	/// pressed look has two fields to consider.
	/// </summary>
	public static readonly global::Client.Animation MicrophonePressedIdle = new("MicrophonePressedIdle");
	public static readonly global::Client.Animation MicrophoneExit = new("MicrophoneExit");
	public static readonly global::Client.Animation MicrophoneHidden = new("MicrophoneHidden");
	public static readonly global::Client.Animation MicrophoneEnter = new("MicrophoneEnter");
}
