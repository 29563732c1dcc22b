namespace GameEngine;

/// <summary>The file formats of sounds that can be decoded.</summary>
public enum AudioType
{
    Wav,
    OggVorbis,
}
