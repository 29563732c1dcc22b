namespace GameEngine;

/// <summary>The types of a <see cref="SoundParameter"/>.</summary>
public enum SoundParameterType
{
    /// <summary>The program sets the parameter.</summary>
    GAME_CONTROLLED = 0,

    /// <summary>The engine sets the parameter to the distance from the listener in metres.</summary>
    AUTOMATIC_DISTANCE = 1,
}
