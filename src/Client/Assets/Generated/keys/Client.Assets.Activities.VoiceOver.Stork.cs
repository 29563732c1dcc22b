///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.VoiceOver.Stork.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.VoiceOver;

/// <summary>
/// Keys the stork's voice lines by their wording; HelloE is 2 here but 0 in Student, so the numbers
/// need their type.
/// </summary>
public enum Stork
{
	MySisterIsVeryFunnyE,
	PebbinCanPlayThePianoE,
	HelloE,
	ImCorraE,
	ImAStork,
	LetsPaint,
}
