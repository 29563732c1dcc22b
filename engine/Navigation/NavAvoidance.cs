namespace GameEngine;

/// <summary>How carefully an agent walks round the others.</summary>
public enum NavAvoidance
{
    None = 0,
    Low = 1,
    Medium = 2,
    Good = 3,
    High = 4,
}
