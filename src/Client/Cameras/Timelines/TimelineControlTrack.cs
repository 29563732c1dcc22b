using System;

namespace Client.TimelineExtensions;

/// <summary>A timeline track that waits until the player has tapped a button. Not used at present.</summary>
public sealed class TimelineControlTrack : ImprovedTimelineTrack
{
    public override Type ClipType => typeof(TimelineControlClip);
}
