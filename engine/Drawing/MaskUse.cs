namespace GameEngine;

/// <summary>What sprite masks do to a sprite.</summary>
public enum MaskUse
{
    None,
    VisibleInside,
    VisibleOutside,
}
