using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>A path on the navmesh. One instance can be reused for many searches.</summary>
public sealed class NavPath
{
    /// <summary>The corners from the start to the end, including both. The path between two corners is straight.</summary>
    public IReadOnlyList<Vector3> Corners => CornerList;

    public NavPathStatus Status { get; internal set; } = NavPathStatus.Invalid;

    internal List<Vector3> CornerList { get; } = new(16);

    public void Clear()
    {
        CornerList.Clear();
        Status = NavPathStatus.Invalid;
    }
}
