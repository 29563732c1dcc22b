namespace GameEngine;

/// <summary>The event properties that an instance can override.</summary>
public enum SoundProperty
{
    MINIMUM_DISTANCE = 3,
    MAXIMUM_DISTANCE = 4,
}
