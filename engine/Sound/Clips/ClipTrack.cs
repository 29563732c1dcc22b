using System;

namespace GameEngine;

/// <summary>A timeline track that plays audio clips on its target's <see cref="SoundPlayer"/>.</summary>
public sealed class ClipTrack : TimelineTrack, ISoundTrack
{
    public override Type? ClipType => typeof(SoundClipAsset);
}
