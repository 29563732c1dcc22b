namespace GameEngine;

/// <summary>Settings of the start-up that few programs touch.</summary>
public sealed class SoundAdvancedSettings
{
    /// <summary>How many packed sounds may be decoded at once; 0 leaves it to the engine.</summary>
    public int MaximumCodecs { get; set; }

    public int ProfilePort { get; set; }

    /// <summary>Seeds the small differences between repeated effects.</summary>
    public uint RandomSeed { get; set; }
}
