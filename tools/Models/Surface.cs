using System.Collections.Generic;
using System.Numerics;

namespace WrenfoldTools.Models;

/// <summary>A closed net of triangles, which run clockwise as seen from outside.</summary>
internal sealed class Surface
{
    public List<Vector3> Points { get; } = [];

    public List<(int A, int B, int C)> Triangles { get; } = [];
}
