using Tech.Engine.Splines;

namespace Client.EditorWorldData;

/// <summary>A path through the world.</summary>
public sealed class RuntimeObjectSpline : RuntimeObject
{
    /// <summary>In world coordinates.</summary>
    public BezierSpline? Spline { get; set; }
}
