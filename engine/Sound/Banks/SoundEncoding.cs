namespace GameEngine;

/// <summary>How samples are stored.</summary>
public enum SoundEncoding : byte
{
    /// <summary>16 bits each, interleaved.</summary>
    Pcm16,
    Vorbis,
}
