namespace GameEngine;

/// <summary>The buses that are mixed into the main bus.</summary>
public enum BusKind : byte
{
    Music,
    Effects,

    /// <summary>Ambient sounds, which can be muted separately.</summary>
    World,
    Voice,
}
