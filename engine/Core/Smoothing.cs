namespace GameEngine;

/// <summary>Shapes the progress of movements and fades.</summary>
public static class Smoothing
{
    /// <summary>Returns a value that rises from 0 to 1 with the progress, slowly at both ends.</summary>
    public static float EaseInOut(float progress) => progress * progress * (3 - 2 * progress);
}
