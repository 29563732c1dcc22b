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

    /// <summary>Within 10 ms, so that an opening microphone hears nothing.</summary>
    AtOnce = 16,

    /// <summary>Opens the shared reverb, the wider the nearer the listener is.</summary>
    Reverb = 32,

    /// <summary>Lets the music step back as if somebody spoke.</summary>
    DuckMusic = 64,
}
