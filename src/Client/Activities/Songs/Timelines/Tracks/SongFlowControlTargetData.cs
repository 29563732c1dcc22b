using GameEngine;

namespace Client.Activities.Songs.Timelines.Tracks;

/// <summary>The name of a jump target, for song authors. Not used at present.</summary>
public sealed class SongFlowControlTargetData : AuthoredAsset
{
    public new string Name = "";
}
