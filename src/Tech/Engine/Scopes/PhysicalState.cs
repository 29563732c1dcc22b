namespace Tech.Engine;

/// <summary>The life cycle of a physical, which only moves forward.</summary>
public enum PhysicalState
{
    NotLoaded = 0,
    Loaded = 1,
    Instantiated = 2,
    Destroyed = 3,
}
