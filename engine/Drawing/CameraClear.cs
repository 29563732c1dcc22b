namespace GameEngine;

/// <summary>The buffers that a camera clears in its viewport before it draws.</summary>
public enum CameraClear
{
    /// <summary>Clears depth, and draws the sky behind everything.</summary>
    Sky,

    /// <summary>Clears depth, and fills the viewport with the background colour.</summary>
    Color,

    /// <summary>Clears only depth, so that the camera draws over what earlier cameras have drawn.</summary>
    Depth,

    /// <summary>Clears nothing.</summary>
    Nothing,
}
