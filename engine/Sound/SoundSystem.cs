using System;

namespace GameEngine;

/// <summary>Creates the program's sound system.</summary>
public static class SoundSystem
{
    /// <summary>Makes the sound system. It can be replaced to use another implementation of <see cref="ISoundSystem"/>.</summary>
    public static Func<ISoundSystem> Factory { get; set; } = static () => new SoundEngine();

    public static SoundResult Create(out ISoundSystem system)
    {
        system = Factory();
        return SoundResult.OK;
    }
}
