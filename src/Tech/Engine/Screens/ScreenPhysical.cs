namespace Tech.Engine;

/// <summary>Marks a physical that belongs to a screen.</summary>
public sealed class ScreenPhysical;
