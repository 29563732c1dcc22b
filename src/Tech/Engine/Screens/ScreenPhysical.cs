namespace Tech.Engine;

/// <summary>Marks what belongs to a screen.</summary>
public class ScreenPhysical;
