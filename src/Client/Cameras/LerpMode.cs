namespace Client.Enums;

/// <summary>The ways in which a camera changes to a new view.</summary>
public enum LerpMode
{
    Snap,
    Smooth,
}
