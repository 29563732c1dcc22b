///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.NurseryRhyme_.UIs.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.NurseryRhyme_;

/// <summary>
/// Interface keys for nursery rhymes: the subtitle display, a rhyme item and the selection screen,
/// with the rhymes themselves keyed in Rhymes.
/// </summary>
public enum UIs
{
	KaraokeSubtitleUI,
	RhymeItem,
	RhymeSelectionUI,
}
