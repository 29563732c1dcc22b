using System;

namespace GameEngine;

/// <summary>Makes the sound system of the program.</summary>
public static class SoundSystem
{
    /// <summary>What <see cref="Create"/> makes; tests put a <see cref="ScriptedSound"/> in its place.</summary>
    public static Func<ISoundSystem> Maker { get; set; } = static () => new SoundEngine();

    public static SoundResult Create(out ISoundSystem system)
    {
        system = Maker();
        return SoundResult.OK;
    }
}
