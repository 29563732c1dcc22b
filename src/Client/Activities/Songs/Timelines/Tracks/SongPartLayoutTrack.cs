using System;
using GameEngine;

namespace Client.Activities.Songs.Timelines.Tracks;

/// <summary>Labels the parts of a song on its timeline; it has no effect at run time.</summary>
public sealed class SongPartLayoutTrack : TimelineTrack
{
    public override Type ClipType => typeof(SongPartLayoutClip);
}
