///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Animations.Activities.Songs.Common.Physicals.SelectionUI.SongSelectionUI.SongSelectionUIAnimations.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Animations.Activities.Songs.Common.Physicals.SelectionUI.SongSelectionUI;

/// <summary>
/// Provides the song selection's Enter and Exit names as static Client.Animation fields. Other
/// classes use the same short words, so qualify them with this class name when several are in
/// scope.
/// </summary>
public class SongSelectionUIAnimations : global::ActorAnimations
{
	public static readonly global::Client.Animation Enter = new("Enter");
	public static readonly global::Client.Animation Exit = new("Exit");
}
