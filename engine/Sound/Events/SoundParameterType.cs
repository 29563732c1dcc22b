namespace GameEngine;

/// <summary>Who sets a parameter.</summary>
public enum SoundParameterType
{
    GAME_CONTROLLED = 0,

    /// <summary>The engine: metres to the listener.</summary>
    AUTOMATIC_DISTANCE = 1,
}
