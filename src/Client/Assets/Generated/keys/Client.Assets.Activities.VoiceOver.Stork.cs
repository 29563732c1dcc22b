///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.VoiceOver.Stork.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.Activities.VoiceOver;

public enum Stork
{
	MySisterIsVeryFunnyE,
	PebbinCanPlayThePianoE,
	HelloE,
	ImCorraE,
	ImAStork,
	LetsPaint,
}
