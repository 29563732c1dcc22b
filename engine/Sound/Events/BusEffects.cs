using System;

namespace GameEngine;

/// <summary>The effects that an event has on the buses while it plays.</summary>
[Flags]
public enum BusEffects : byte
{
    None = 0,
    MuteMusic = 1 << BusKind.Music,
    MuteEffects = 1 << BusKind.Effects,
    MuteWorld = 1 << BusKind.World,
    MuteVoice = 1 << BusKind.Voice,
    MuteAll = MuteMusic | MuteEffects | MuteWorld | MuteVoice,

    /// <summary>Makes the other flags mute within 10 ms, so that the microphone does not pick up the game.</summary>
    MuteImmediately = 16,

    /// <summary>Enables the shared reverb. Its strength depends on the distance from the listener.</summary>
    Reverb = 32,

    /// <summary>Lowers the music, as speech does.</summary>
    DuckMusic = 64,
}
