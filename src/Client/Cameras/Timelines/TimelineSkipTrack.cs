using System;

namespace Client.TimelineExtensions;

/// <summary>A timeline track that jumps to the start or end of its clips. Not used at present.</summary>
public sealed class TimelineSkipTrack : ImprovedTimelineTrack
{
    public override Type ClipType => typeof(TimelineSkipPlayable);
}
