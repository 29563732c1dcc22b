namespace GameEngine;

/// <summary>The effect of sprite masks on a sprite.</summary>
public enum MaskUse
{
    None,
    VisibleInside,
    VisibleOutside,
}
