namespace GameEngine;

/// <summary>Rarely needed settings for the start of the sound system.</summary>
public sealed class SoundAdvancedSettings
{
    /// <summary>The maximum number of sounds that are decoded at the same time. The engine ignores it.</summary>
    public int MaximumCodecs { get; set; }

    /// <summary>The network port of a profiler. The engine ignores it.</summary>
    public int ProfilePort { get; set; }

    /// <summary>The seed for the random pitch and volume of effects, and for the random pauses between repeated sounds; 0 keeps the current one.</summary>
    public uint RandomSeed { get; set; }
}
