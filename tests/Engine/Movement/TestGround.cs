using System;
using System.Collections.Generic;
using System.Numerics;
using GameEngine;

namespace Tests.Movement;

/// <summary>Creates flat, square ground for navigation tests.</summary>
internal static class TestGround
{
    /// <summary>Creates walkable ground around the origin, with sides of twice the given length. Paths keep 0.2 m away from its edges.</summary>
    public static WalkableGround Create(float halfSide)
    {
        var ground = new SceneObject("ground").Add<WalkableGround>();
        ground.Areas = new Dictionary<string, Vector2[][]> { ["Area"] = [Square(halfSide)] };
        return ground;
    }

    public static Vector2[] Square(float halfSide) =>
        [new(-halfSide, -halfSide), new(-halfSide, halfSide), new(halfSide, halfSide), new(halfSide, -halfSide)];

    /// <summary>Returns a point of a ground with a half side of 20, at least one metre from its edge.</summary>
    public static Vector3 RandomPoint(Random random) => new(random.NextSingle() * 38 - 19, 0, random.NextSingle() * 38 - 19);
}
