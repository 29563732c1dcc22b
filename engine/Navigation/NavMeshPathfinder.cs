using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Finds the shortest path over a navmesh's triangles with the Polyanya algorithm.</summary>
/// <remarks>
/// The search looks from the last corner of a path through one portal after another. The path goes straight to the ground that this corner sees.
/// Other ground lies round an end of a portal, which becomes the path's next corner. The search always continues with the view through which the path
/// to the goal can be shortest, and ends when no view is left that could lead to a shorter path than the best one found.
/// </remarks>
internal sealed class NavMeshPathfinder
{
    /// <summary>The distance in metres below which two points count as the same.</summary>
    /// <remarks>
    /// It is half a millimetre because the corners of triangles are rounded to whole ones. It need not cover the wider gaps between tiles, because a portal
    /// has the same ends on both sides. With a larger value, some paths are not the shortest.
    /// </remarks>
    private const float Tolerance = 0.0005f;

    private readonly List<PathView> _views = new(512);

    /// <summary>The indices of the views that are still to be searched, shortest possible path first. Moving whole views would be slow.</summary>
    private readonly PriorityQueue<int, float> _open = new(512);

    /// <summary>The last corner of the shortest path that the search has found to each position.</summary>
    private readonly Dictionary<Vector2, PathCorner> _corners = new(256);

    /// <summary>The triangles that a corner sees entirely, because it lies on their edge.</summary>
    private readonly HashSet<(PathCorner Corner, GroundTriangle Triangle)> _surveyed = new(256);

    /// <summary>All triangles that can be reached from the start. The next search uses them again if the ground is unchanged.</summary>
    private readonly List<GroundTriangle> _region = new(2048);

    private int _regionNumber;
    private int _regionVersion;
    private int _mask;
    private Vector2 _goal;
    private GroundTriangle _goalTriangle = null!;

    /// <summary>The corners of the last path found, from start to end.</summary>
    public List<Vector2> Corners { get; } = new(32);

    /// <summary>Finds a path, whose corners are then in <see cref="Corners"/>.</summary>
    /// <param name="groundVersion">The navmesh's version.</param>
    /// <param name="start">The starting triangle.</param>
    /// <param name="from">The starting point.</param>
    /// <param name="goal">The goal triangle.</param>
    /// <param name="to">The goal point.</param>
    /// <param name="mask">The area types that may be used.</param>
    public NavPathStatus Find(int groundVersion, GroundTriangle start, Vector2 from, GroundTriangle goal, Vector2 to, int mask)
    {
        Corners.Clear();
        _goal = to;
        _goalTriangle = goal;
        if (start.Region != _regionNumber || groundVersion != _regionVersion || mask != _mask)
            FillRegion(groundVersion, start, mask);
        var isComplete = goal.Region == _regionNumber;
        if (!isComplete)
            MoveGoalIntoRegion();
        var lastCorner = Search(start, from);
        if (lastCorner == null)
        {
            EngineLog.Error($"No path was found from {from} to {_goal}, although the ground is connected.");
            return NavPathStatus.Invalid;
        }

        CollectCorners(lastCorner);
        return isComplete ? NavPathStatus.Complete : NavPathStatus.Partial;
    }

    /// <summary>Collects all triangles that can be reached from the start.</summary>
    private void FillRegion(int groundVersion, GroundTriangle start, int mask)
    {
        _regionNumber++;
        _regionVersion = groundVersion;
        _mask = mask;
        _region.Clear();
        _region.Add(start);
        start.Region = _regionNumber;
        for (var i = 0; i < _region.Count; i++)
        {
            foreach (var link in _region[i].Links)
            {
                if (link.To.Region == _regionNumber || !link.To.IsIn(mask))
                    continue;
                link.To.Region = _regionNumber;
                _region.Add(link.To);
            }
        }
    }

    /// <summary>Replaces a goal that can't be reached by the nearest point that can.</summary>
    private void MoveGoalIntoRegion()
    {
        var wantedGoal = _goal;
        var shortestDistance = float.PositiveInfinity;
        foreach (var triangle in _region)
        {
            if (triangle.Tile.Distance(wantedGoal) >= shortestDistance)
                continue;
            var point = triangle.Contains(wantedGoal) ? wantedGoal : triangle.NearestOnEdges(wantedGoal);
            var distance = Vector2.Distance(point, wantedGoal);
            if (distance >= shortestDistance)
                continue;
            shortestDistance = distance;
            _goal = point;
            _goalTriangle = triangle;
        }
    }

    /// <summary>Returns the last corner before the goal on the shortest path, or null if there is no path.</summary>
    private PathCorner? Search(GroundTriangle start, Vector2 from)
    {
        var startCorner = new PathCorner(from, previous: null);
        if (start == _goalTriangle)
            return startCorner;
        _views.Clear();
        _open.Clear();
        _corners.Clear();
        _surveyed.Clear();
        _corners[from] = startCorner;
        Survey(startCorner, start, cameFrom: null);
        PathCorner? lastCorner = null;
        var shortestLength = float.PositiveInfinity;
        while (_open.TryDequeue(out var viewIndex, out var minLength) && minLength < shortestLength)
        {
            var view = _views[viewIndex];
            if (view.To != _goalTriangle)
            {
                LookThrough(view);
                continue;
            }

            if (CornerTowards(_goal, view) is not { } corner || corner.LengthTo(_goal) >= shortestLength)
                continue;
            lastCorner = corner;
            shortestLength = corner.LengthTo(_goal);
        }

        return lastCorner;
    }

    /// <summary>Lets a corner look through all portals of a triangle on whose edge it lies.</summary>
    private void Survey(PathCorner? corner, GroundTriangle triangle, GroundTriangle? cameFrom)
    {
        if (corner == null || !_surveyed.Add((corner, triangle)))
            return;
        foreach (var link in triangle.Links)
        {
            if (link.To != cameFrom && IsWorthEntering(link.To))
                Enqueue(corner, new PathView(corner, triangle, link.To, link.Left, link.Right));
        }
    }

    /// <summary>Divides the next triangle's portals into what the path's last corner sees, and what lies round the ends of the view.</summary>
    private void LookThrough(in PathView view)
    {
        var eye = view.Corner.Position;
        if (IsOnLine(eye, view.Left, view.Right))
        {
            Survey(NearestCornerOnLine(view), view.To, view.From);
            return;
        }

        foreach (var link in view.To.Links)
        {
            if (link.To == view.From || !IsWorthEntering(link.To))
                continue;
            var next = new PathView(view.Corner, view.To, link.To, link.Left, link.Right);
            if (SideOf(link.Right, eye, view.Left) >= 0)
                Enqueue(TurnLeft(view), next);
            else if (SideOf(link.Left, eye, view.Right) <= 0)
                Enqueue(TurnRight(view), next);
            else
                Divide(next, view);
        }
    }

    /// <summary>Divides a portal of which the path's last corner sees at least a part.</summary>
    private void Divide(PathView next, in PathView view)
    {
        var eye = view.Corner.Position;
        if (SideOf(next.Left, eye, view.Left) > 0)
        {
            var end = Intersection(eye, view.Left, next.Left, next.Right);
            if (!AreSame(end, next.Left))
            {
                Enqueue(TurnLeft(view), next with { Right = end, CanTurnRight = false });
                next = next with { Left = end, CanTurnLeft = false };
            }
        }

        if (SideOf(next.Right, eye, view.Right) < 0)
        {
            var end = Intersection(eye, view.Right, next.Left, next.Right);
            if (!AreSame(end, next.Right))
            {
                Enqueue(TurnRight(view), next with { Left = end, CanTurnLeft = false });
                next = next with { Right = end, CanTurnRight = false };
            }
        }

        Enqueue(view.Corner, next);
    }

    /// <summary>Whether a path to the goal can lead through a triangle.</summary>
    private bool IsWorthEntering(GroundTriangle triangle)
    {
        var isDeadEnd = triangle.Links.Count == 1 && triangle != _goalTriangle;
        return !isDeadEnd && triangle.IsIn(_mask);
    }

    /// <summary>Queues a view as seen from a corner. Null, if the path can't turn there, drops the view.</summary>
    private void Enqueue(PathCorner? corner, in PathView view)
    {
        if (corner == null || AreSame(view.Left, view.Right))
            return;
        var viewFromCorner = view with { Corner = corner };
        _open.Enqueue(_views.Count, viewFromCorner.LengthTo(_goal));
        _views.Add(viewFromCorner);
    }

    /// <summary>Returns the corner from which a path through a view goes straight to a point, or null if it can't turn there.</summary>
    private PathCorner? CornerTowards(Vector2 point, in PathView view)
    {
        var eye = view.Corner.Position;
        var line = point - eye;
        // Rounding can put a point exactly behind an end of the view on either side, where no view might reach it.
        if (GroundTriangle.Cross(line, view.Left - eye) < 0 && !IsOnLine(view.Left, eye, point))
            return TurnLeft(view);
        return GroundTriangle.Cross(line, view.Right - eye) > 0 && !IsOnLine(view.Right, eye, point) ? TurnRight(view) : view.Corner;
    }

    /// <summary>Returns the corner from which a path enters a portal on whose line its last corner lies, or null if it can't turn there.</summary>
    private PathCorner? NearestCornerOnLine(in PathView view)
    {
        var edge = view.Right - view.Left;
        var length = edge.Length();
        var distanceFromLeft = Vector2.Dot(view.Corner.Position - view.Left, edge) / length;
        if (distanceFromLeft < -Tolerance)
            return TurnLeft(view);
        return distanceFromLeft > length + Tolerance ? TurnRight(view) : view.Corner;
    }

    private PathCorner? TurnLeft(in PathView view) => view.CanTurnLeft ? Turn(view.Corner, view.Left) : null;

    private PathCorner? TurnRight(in PathView view) => view.CanTurnRight ? Turn(view.Corner, view.Right) : null;

    /// <summary>Continues a path to its next corner. Returns null if there is a shorter path to that corner.</summary>
    private PathCorner? Turn(PathCorner previous, Vector2 position)
    {
        var length = previous.LengthTo(position);
        if (_corners.TryGetValue(position, out var known) && known.Length < length + Tolerance)
            return known.Length > length - Tolerance ? known : null;
        var corner = new PathCorner(position, previous);
        _corners[position] = corner;
        return corner;
    }

    /// <summary>Copies the path to <see cref="Corners"/>, leaving out corners at which it goes straight on.</summary>
    private void CollectCorners(PathCorner lastCorner)
    {
        Corners.Add(_goal);
        for (var corner = lastCorner; corner != null; corner = corner.Previous)
        {
            if (corner.Previous == null || !IsOnLine(corner.Position, corner.Previous.Position, Corners[^1]))
                Corners.Add(corner.Position);
        }

        Corners.Reverse();
    }

    private static bool AreSame(Vector2 a, Vector2 b) => Vector2.DistanceSquared(a, b) < Tolerance * Tolerance;

    /// <summary>Whether a point lies on the infinite line through two others.</summary>
    private static bool IsOnLine(Vector2 point, Vector2 a, Vector2 b) =>
        float.Abs(GroundTriangle.Cross(b - a, point - a)) <= Tolerance * Vector2.Distance(a, b);

    /// <summary>Returns a positive number for a point to the left of the line from the eye to an end of its view, or a negative one to the right.</summary>
    private static float SideOf(Vector2 point, Vector2 eye, Vector2 end) => AreSame(point, end) ? 0 : GroundTriangle.Cross(end - eye, point - eye);

    /// <summary>Returns the point at which the line from the eye to an end of its view crosses a portal.</summary>
    private static Vector2 Intersection(Vector2 eye, Vector2 end, Vector2 left, Vector2 right)
    {
        var leftSide = GroundTriangle.Cross(end - eye, left - eye);
        var rightSide = GroundTriangle.Cross(end - eye, right - eye);
        return Vector2.Lerp(left, right, leftSide / (leftSide - rightSide));
    }
}
