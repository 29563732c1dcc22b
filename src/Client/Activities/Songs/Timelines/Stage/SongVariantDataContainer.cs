using System.Collections.Generic;
using GameEngine;

namespace Client.Activities.Songs.Timelines.Stage;

/// <summary>Lists the item anchors and the kids in the baked scene of a timeline song.</summary>
public sealed class SongVariantDataContainer : ScriptComponent
{
    public List<SongVariantItemData> SongItemData { get; private set; } = [];

    public List<KidMappingData> KidMappingData { get; private set; } = [];

    /// <summary>Not used at present.</summary>
    public void CreateNewData()
    {
        SongItemData = [];
        KidMappingData = [];
    }
}
