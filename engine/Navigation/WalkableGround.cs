using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Where characters can walk in a scene: polygons seen from above, by kind of ground.</summary>
/// <remarks>Counts only while its object is active, and never joins the ground of another scene.</remarks>
public sealed class WalkableGround : Component
{
    /// <summary>By the name of the kind of ground; corners are x and z in the space of the object.</summary>
    public Dictionary<string, Vector2[][]> Areas { get; set; } = [];

    /// <summary>Cut out of all areas.</summary>
    public Vector2[][] Holes { get; set; } = [];

    internal override void CameAlive() => NavigationModule.Current.Grounds.Add(this);

    internal override void WentDormant() => NavigationModule.Current.Grounds.Remove(this);
}
