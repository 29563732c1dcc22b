///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Layouts.Activities.Songs.Common.Physicals.SongSelection.SongSelection.SongSelectionLayout.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Layouts.Activities.Songs.Common.Physicals.SongSelection.SongSelection;

/// <summary>
/// Resolves the main regions of a song selection view at construction: an attachment group, two
/// variation rows, the song listing and the play button. The regions are exposed as plain scene
/// objects, leaving their contents to the code that uses them.
/// </summary>
public class SongSelectionLayout
{
	public SongSelectionLayout(global::GameEngine.SceneObject root)
	{
		AttachmentGroup = root.Require("AttachmentGroup");
		// Both rows share the SongVariationsListing parent, which has no property of its own.
		SongVariationsRow1SceneObject = root.Require("SongVariationsListing/SongVariationsRow1");
		SongVariationsRow2SceneObject = root.Require("SongVariationsListing/SongVariationsRow2");
		// The scene name is SongsListing, spelled differently from the property, so search for the
		// string when tracing it.
		SongListingsSceneObject = root.Require("SongsListing");
		PlayButton = root.Require("Controls/PlayButton").Get<global::GameEngine.UiButton>()!;
	}
	
	public global::GameEngine.SceneObject AttachmentGroup { get; private set; }
	
	public global::GameEngine.SceneObject SongVariationsRow1SceneObject { get; private set; }
	
	public global::GameEngine.SceneObject SongVariationsRow2SceneObject { get; private set; }
	
	public global::GameEngine.SceneObject SongListingsSceneObject { get; private set; }
	
	public global::GameEngine.UiButton PlayButton { get; private set; }
}
