/*
 * Creates the selection UI for one song preview and fills it from the song's data, so that a song
 * player can run without the songs activity.
 */
using Client.Activities.Songs.Selection;
using Client.Activities.Songs.Timelines;
using Tech.Engine;

namespace Client.Activities.Songs.Authoring;

/// <summary>The scope of one song preview, which owns what otherwise belongs to the songs activity.</summary>
public sealed class EditorSongScope(SongVariantData data, AllSongVariantData allSongVariantData) : Scope(keepScreenActive: false)
{
    /// <summary>
    /// Null until CreatePhysicals has run, so SongsEditorController waits for Loading before it
    /// passes this to the player.
    /// </summary>
    public SelectionUI SelectionUIMaster { get; private set; } = null!;

    public SongVariantData Data { get; } = data;

    public AllSongVariantData AllSongVariantData { get; } = allSongVariantData;

    public override bool ShouldShowLoadingIcon => false;

    protected override void CreatePhysicals()
    {
        SelectionUIMaster = new SelectionUI(this);
        SongPlayer.SetSelectionItems(SelectionUIMaster, Data, AllSongVariantData.FMODParameterInfo);
    }
}
