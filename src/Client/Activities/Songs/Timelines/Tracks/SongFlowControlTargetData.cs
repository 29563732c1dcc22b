using GameEngine;

namespace Client.Activities.Songs.Timelines.Tracks;

/// <summary>The name of a jump target, for song authors. It is not used at run time.</summary>
public sealed class SongFlowControlTargetData : AuthoredAsset
{
    public new string Name = "";
}
