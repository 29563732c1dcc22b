namespace GameEngine;

/// <summary>A parameter of an event. Names are matched exactly, including spaces.</summary>
public sealed record SoundParameter(
    string Name, float Minimum, float Maximum, float Default, SoundParameterType Type = SoundParameterType.GAME_CONTROLLED);
