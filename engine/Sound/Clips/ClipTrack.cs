using System;

namespace GameEngine;

/// <summary>Lets its target, a <see cref="SoundPlayer"/> or the object that carries one, play clips of sound.</summary>
public sealed class ClipTrack : TimelineTrack, ISoundTrack
{
    public override Type? ClipType => typeof(SoundClipAsset);
}
