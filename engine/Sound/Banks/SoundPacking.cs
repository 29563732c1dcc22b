namespace GameEngine;

/// <summary>How samples are stored.</summary>
public enum SoundPacking : byte
{
    /// <summary>16 bits each, interleaved.</summary>
    Plain,
    Vorbis,
}
