namespace GameEngine;

/// <summary>The formats in which a bank stores sounds.</summary>
public enum SoundEncoding : byte
{
    /// <summary>Uncompressed samples of 16 bits, interleaved.</summary>
    Pcm16,

    /// <summary>An Ogg Vorbis file.</summary>
    Vorbis,
}
