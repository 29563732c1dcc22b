namespace GameEngine;

/// <summary>The buses below the main one.</summary>
public enum BusKind : byte
{
    Music,
    Effects,

    /// <summary>Ambient sounds, which can be muted separately.</summary>
    World,
    Voice,
}
