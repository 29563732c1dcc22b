using Tech.Engine.Splines;

namespace Client.EditorWorldData;

/// <summary>A path through the world. Not used at present.</summary>
public sealed class RuntimeObjectSpline : RuntimeObject
{
    /// <summary>The path, in world coordinates.</summary>
    public BezierSpline? Spline { get; set; }
}
