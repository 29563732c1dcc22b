namespace GameEngine;

/// <summary>What one instance may have otherwise than its event.</summary>
public enum SoundProperty
{
    MINIMUM_DISTANCE = 3,
    MAXIMUM_DISTANCE = 4,
}
