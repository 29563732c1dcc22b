///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Songs_.Common.Physicals.SelectionUI.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.Songs_.Common.Physicals;

/// <summary>
/// Holds the one key for the song selection interface; the similarly named SongSelection enum keys
/// the selection's cards and attachment.
/// </summary>
public enum SelectionUI
{
	SongSelectionUI,
}
