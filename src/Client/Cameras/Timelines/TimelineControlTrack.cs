using System;

namespace Client.TimelineExtensions;

/// <summary>Asks the child to tap a button before the timeline goes on.</summary>
public sealed class TimelineControlTrack : ImprovedTimelineTrack
{
    public override Type ClipType => typeof(TimelineControlClip);
}
