namespace GameEngine;

/// <summary>The buses that are mixed into the main bus. Each can be muted separately.</summary>
public enum BusKind : byte
{
    Music,
    Effects,

    /// <summary>Ambient sounds, such as wind and water.</summary>
    World,
    Voice,
}
