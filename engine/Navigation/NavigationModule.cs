/*
 * Keeps the outlines carved by obstacles in step with the navmeshes, and answers nearest-point and
 * path queries on them. Carving happens on demand: GroundAt first refreshes the obstacles, then
 * hands _outlines and _outlinesVersion to each ground's mesh before searching it. FindPath relies
 * on GroundAt to choose the mesh. Start must run before anything uses Current.
 */
using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Manages all navmeshes, agents and obstacles.</summary>
internal sealed class NavigationModule : FrameModule
{
    private readonly Crowd _crowd = new();
    private readonly Dictionary<NavObstacle, Vector2[]> _outlines = [];
    private int _outlinesVersion;

    public static NavigationModule Current { get; private set; } = null!;

    public LiveSet<WalkableGround> Grounds { get; } = new();

    public LiveSet<NavObstacle> Obstacles { get; } = new();

    public LiveSet<NavAgent> Agents { get; } = new();

    public override void Start(EngineHost host) => Current = this;

    public override void MoveAgents()
    {
        if (Clock.Delta > 0)
            _crowd.Move(Agents.All, Obstacles.All, Clock.Delta);
    }

    /// <summary>Returns the up-to-date navmesh at or nearest to a point, and the nearest point on it.</summary>
    public NavMesh? GroundAt(Vector3 point, float range, int mask, out Vector3 nearest)
    {
        nearest = point;
        if (!Accepts(point) || float.IsNaN(range))
            return null;
        RefreshObstacles();
        NavMesh? found = null;
        foreach (var ground in Grounds.All)
        {
            var mesh = ground.Mesh;
            mesh.Carve(_outlines, _outlinesVersion);
            if (!mesh.NearestPoint(point, range, mask, out var candidate))
                continue;
            // Later meshes are searched only within the distance already found, so the nearest one
            // wins: with a range of 5 and a hit at 2, the next mesh gets a range of 2.
            range = Vector3.Distance(point, candidate);
            nearest = candidate;
            found = mesh;
        }

        return found;
    }

    public bool FindPath(Vector3 from, Vector3 to, int mask, NavPath path)
    {
        path.Clear();
        // Only the mesh nearest to the start is searched. The path stays cleared if either point
        // is rejected.
        return GroundAt(from, NavMesh.MaxDistanceMetres, mask, out _) is { } ground
            && Accepts(to)
            && ground.FindPath(from, to, mask, path);
    }

    /// <summary>Removes an obstacle, and restores the navmesh under it.</summary>
    public void RemoveObstacle(NavObstacle obstacle)
    {
        Obstacles.Remove(obstacle);
        if (_outlines.Remove(obstacle))
            _outlinesVersion++;
    }

    /// <summary>Returns whether a point is finite, and reports it otherwise.</summary>
    private static bool Accepts(Vector3 point)
    {
        // One NaN or infinite coordinate makes the sum non-finite, since opposite infinities add
        // up to NaN.
        var isValid = float.IsFinite(point.X + point.Y + point.Z);
        if (!isValid)
            PhysicsModule.Current.ReportInvalidQuery("A navmesh query");
        return isValid;
    }

    private void RefreshObstacles()
    {
        foreach (var obstacle in Obstacles.All)
        {
            var before = obstacle.Outline;
            obstacle.Refresh();
            // Comparing references is enough, because a changed outline is a new array.
            if (obstacle.Outline == before)
                continue;
            _outlinesVersion++;
            if (obstacle.Outline != null)
                _outlines[obstacle] = obstacle.Outline;
            else
                _outlines.Remove(obstacle);
        }
    }
}
