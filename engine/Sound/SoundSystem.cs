using System;

namespace GameEngine;

/// <summary>Creates the program's sound system.</summary>
public static class SoundSystem
{
    /// <summary>The factory that <see cref="Create"/> uses.</summary>
    public static Func<ISoundSystem> Factory { get; set; } = static () => new SoundEngine();

    public static SoundResult Create(out ISoundSystem system)
    {
        system = Factory();
        return SoundResult.OK;
    }
}
