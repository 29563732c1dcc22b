using System.Collections.Generic;
using System.Numerics;

namespace WrenfoldTools.Models;

/// <summary>A triangle mesh. The corners of each triangle run clockwise as seen from outside.</summary>
internal sealed class Surface
{
    public List<Vector3> Points { get; } = [];

    /// <summary>The indices of the corners of each triangle.</summary>
    public List<(int A, int B, int C)> Triangles { get; } = [];
}
