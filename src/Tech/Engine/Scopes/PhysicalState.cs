namespace Tech.Engine;

/// <summary>How far a physical has come in its life, which only goes forward.</summary>
public enum PhysicalState
{
    NotLoaded = 0,
    Loaded = 1,
    Instantiated = 2,
    Destroyed = 3,
}
