///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Screens.Common_.ActivitySettings.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Screens.Common_;

/// <summary>
/// Names the voice toggle's images; each pressed state comes just before its normal one, so
/// VoiceOnPressed is 2 and VoiceOn 3.
/// </summary>
public enum ActivitySettings
{
	VoiceOffPressed,
	VoiceOff,
	VoiceOnPressed,
	VoiceOn,
}
