namespace Client.Enums;

/// <summary>How a camera comes to its new place.</summary>
public enum LerpMode
{
    Snap,
    Smooth,
}
