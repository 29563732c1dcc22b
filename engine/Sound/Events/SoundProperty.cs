namespace GameEngine;

/// <summary>The properties of an event that an instance can override.</summary>
public enum SoundProperty
{
    MINIMUM_DISTANCE = 3,
    MAXIMUM_DISTANCE = 4,
}
