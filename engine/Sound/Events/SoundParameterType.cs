namespace GameEngine;

/// <summary>What sets a parameter.</summary>
public enum SoundParameterType
{
    GAME_CONTROLLED = 0,

    /// <summary>Set by the engine to the distance from the listener, in metres.</summary>
    AUTOMATIC_DISTANCE = 1,
}
