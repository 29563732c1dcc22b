namespace GameEngine;

/// <summary>A parameter of a sound event. Its name must be matched exactly, including spaces.</summary>
public sealed record SoundParameter(
    string Name, float Minimum, float Maximum, float Default, SoundParameterType Type = SoundParameterType.GAME_CONTROLLED);
