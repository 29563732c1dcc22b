namespace GameEngine;

/// <summary>A value by which an event is steered. Names are matched by their exact text, blanks included.</summary>
public sealed record SoundParameter(
    string Name, float Minimum, float Maximum, float Default, SoundParameterType Type = SoundParameterType.GAME_CONTROLLED);
