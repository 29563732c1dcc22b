namespace GameEngine;

/// <summary>The quality with which an agent avoids others. All values except <see cref="None"/> have the same effect.</summary>
public enum NavAvoidance
{
    None = 0,
    Low = 1,
    Medium = 2,
    Good = 3,
    High = 4,
}
