using GameEngine;

namespace Client.Activities.Songs.Timelines;

/// <summary>Names a jump target for song authors; nothing reads it at run time.</summary>
public sealed class SongFlowControlTargetData : AuthoredAsset
{
    public new string Name = "";
}
