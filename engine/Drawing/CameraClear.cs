namespace GameEngine;

/// <summary>What a camera clears in its viewport before it draws.</summary>
public enum CameraClear
{
    Sky,
    Color,
    Depth,
    Nothing,
}
