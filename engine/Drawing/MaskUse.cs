namespace GameEngine;

/// <summary>How sprite masks affect a sprite.</summary>
public enum MaskUse
{
    None,
    VisibleInside,
    VisibleOutside,
}
