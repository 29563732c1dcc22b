namespace Tech.Engine;

/// <summary>An empty marker component.</summary>
public sealed class Spine;
