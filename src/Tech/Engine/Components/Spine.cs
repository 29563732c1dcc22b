namespace Tech.Engine;

/// <summary>An empty marker component.</summary>
public class Spine;
