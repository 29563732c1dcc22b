namespace GameEngine;

/// <summary>The buses below the main one.</summary>
public enum BusKind : byte
{
    Music,
    Effects,

    /// <summary>Sounds of the surroundings, which can be silenced alone.</summary>
    World,
    Voice,
}
