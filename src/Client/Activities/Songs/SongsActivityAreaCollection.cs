using System.Collections.Generic;
using Client.Areas;
using Client.Areas.Generated;
using Client.EditorWorldData;
using Client.Entities.ActivityLauncher;

namespace Client.Activities.Songs;

/// <summary>Lists the one area in which songs are played: the music room.</summary>
public static class SongsActivityAreaCollection
{
    public static Dictionary<AreaNames, CustomAreaDetail> Create() => new()
    {
        [AreaNames.MusicRoom] = new AreaDetail
        {
            Player = new RuntimeObject(),
            ActivityCamera = MusicRoomAreaData.Global.DefaultCamera,
            AreaCamera = MusicRoomAreaData.Global.DefaultCamera,
        },
    };

    /// <summary>The placements of the songs activity in its area.</summary>
    public sealed class AreaDetail : CustomAreaDetail;
}
