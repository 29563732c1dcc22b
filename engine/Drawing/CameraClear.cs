namespace GameEngine;

/// <summary>What a camera wipes away in its viewport before it draws.</summary>
public enum CameraClear
{
    Sky,
    Color,
    Depth,
    Nothing,
}
