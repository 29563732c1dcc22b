/*
 * Hands out the host's HeadlessSound if one is set, otherwise a new SoundEngine.
 */
namespace GameEngine;

/// <summary>Creates the program's sound system.</summary>
public static class SoundSystem
{
    public static SoundResult Create(out ISoundSystem system)
    {
        system = EngineHost.Current.Options.HeadlessSound ?? new SoundEngine();
        return SoundResult.OK;
    }
}
