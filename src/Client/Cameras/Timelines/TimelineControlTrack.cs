using System;

namespace Client.TimelineExtensions;

/// <summary>A timeline track whose clips ask the player to tap a button. Not used at present.</summary>
public sealed class TimelineControlTrack : ImprovedTimelineTrack
{
    public override Type ClipType => typeof(TimelineControlClip);
}
