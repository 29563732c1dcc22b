///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Songs_.Common.Physicals.SongSelection.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.Songs_.Common.Physicals;

/// <summary>
/// Keys for the song selection and its cards; the first member shares the enum's name, which C#
/// allows, so it is written SongSelection.SongSelection and equals 0.
/// </summary>
public enum SongSelection
{
	SongSelection,
	SongSelectionCard,
	SongSelectionVariationAttachment,
	SongSelectionVariationCard,
}
