using System;

namespace GameEngine;

/// <summary>What an event does to the buses for as long as it plays.</summary>
[Flags]
public enum SoundHolds : byte
{
    Nothing = 0,
    MuteMusic = 1 << BusKind.Music,
    MuteEffects = 1 << BusKind.Effects,
    MuteWorld = 1 << BusKind.World,
    MuteVoice = 1 << BusKind.Voice,

    /// <summary>Takes effect within 10 ms, so that the microphone does not pick up the game.</summary>
    AtOnce = 16,

    /// <summary>Enables the shared reverb, more strongly the nearer the listener is.</summary>
    Reverb = 32,

    /// <summary>Ducks the music, as speech does.</summary>
    DuckMusic = 64,
}
