using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Finds the shortest path over a navmesh's triangles with the Polyanya algorithm.</summary>
/// <remarks>
/// The search looks from the last corner of a path through portals. Ground that the corner does not see lies round the end of a portal, which is then the
/// path's next corner.
/// </remarks>
internal sealed class NavMeshPathfinder
{
    /// <summary>The distance in metres by which positions and lengths may differ, because the corners of neighbouring triangles are rounded.</summary>
    private const float Tolerance = 0.002f;

    private readonly PriorityQueue<PathView, float> _open = new(512);
    private readonly List<GroundTriangle> _reached = new(2048);

    /// <summary>The corners of all paths that the search has tried, each with the path's length up to it and the index of the corner before.</summary>
    private readonly List<(Vector2 Position, float Length, int Previous)> _tried = new(256);

    /// <summary>The indices of the corners with the shortest path to each position.</summary>
    private readonly Dictionary<Vector2, int> _best = new(256);

    /// <summary>The triangles at whose edge a corner lies, so that it sees them entirely.</summary>
    private readonly HashSet<(int Corner, GroundTriangle Triangle)> _surveyed = new(256);

    private readonly List<Vector2> _foundCorners = new(32);
    private int _searchNumber;
    private int _lastCorner;
    private float _shortestLength;

    /// <summary>The corners of the last path found, from start to end.</summary>
    public List<Vector2> Corners { get; } = new(32);

    /// <summary>Finds a path, whose corners are then in <see cref="Corners"/>.</summary>
    /// <param name="ground">The navmesh to search.</param>
    /// <param name="start">The starting triangle.</param>
    /// <param name="from">The starting point.</param>
    /// <param name="goal">The goal triangle.</param>
    /// <param name="to">The goal point.</param>
    /// <param name="mask">The area types that may be used.</param>
    /// <returns>False if the path is partial, ending at the reachable point nearest to the goal.</returns>
    public bool Find(NavMesh ground, GroundTriangle start, Vector2 from, GroundTriangle goal, Vector2 to, int mask)
    {
        var complete = CanReach(start, goal, mask);
        if (!complete)
            goal = ReachedNearestTo(ref to);
        Search(start, from, goal, to, mask);
        _foundCorners.Clear();
        _foundCorners.Add(to);
        for (var corner = _lastCorner; corner >= 0; corner = _tried[corner].Previous)
            _foundCorners.Add(_tried[corner].Position);
        _foundCorners.Reverse();
        TakeShortcuts(ground, mask);
        return complete;
    }

    /// <summary>Collects the triangles around the start until the goal is among them.</summary>
    private bool CanReach(GroundTriangle start, GroundTriangle goal, int mask)
    {
        _searchNumber++;
        _reached.Clear();
        _reached.Add(start);
        start.Search = _searchNumber;
        for (var i = 0; i < _reached.Count; i++)
        {
            if (_reached[i] == goal)
                return true;
            foreach (var link in _reached[i].Links)
            {
                if (link.To.Search == _searchNumber || !link.To.IsIn(mask))
                    continue;
                link.To.Search = _searchNumber;
                _reached.Add(link.To);
            }
        }

        return false;
    }

    /// <summary>Returns the reached triangle that is nearest to the goal, and moves the goal to its nearest point.</summary>
    private GroundTriangle ReachedNearestTo(ref Vector2 goal)
    {
        var shortestDistance = float.PositiveInfinity;
        var nearestPoint = goal;
        var nearestTriangle = _reached[0];
        foreach (var candidate in _reached)
        {
            var point = candidate.Contains(goal) ? goal : candidate.NearestOnEdges(goal);
            var distance = Vector2.Distance(point, goal);
            if (distance >= shortestDistance)
                continue;
            shortestDistance = distance;
            nearestPoint = point;
            nearestTriangle = candidate;
        }

        goal = nearestPoint;
        return nearestTriangle;
    }

    /// <summary>Finds the last corner before the goal on the shortest path.</summary>
    private void Search(GroundTriangle start, Vector2 from, GroundTriangle goal, Vector2 to, int mask)
    {
        _open.Clear();
        _tried.Clear();
        _best.Clear();
        _surveyed.Clear();
        _tried.Add((from, 0, -1));
        _best[from] = 0;
        _lastCorner = 0;
        if (start == goal)
            return;
        _shortestLength = float.PositiveInfinity;
        Survey(0, start, cameFrom: null, to, mask);
        while (_open.TryDequeue(out var view, out var length) && length < _shortestLength)
        {
            if (IsOutdone(view.Corner))
                continue;
            if (view.To == goal)
                Arrive(view, to);
            else
                LookThrough(view, to, mask);
        }
    }

    /// <summary>Whether a shorter path to the corner has been found since.</summary>
    private bool IsOutdone(int corner) => _tried[_best[_tried[corner].Position]].Length < _tried[corner].Length - Tolerance;

    private void Add(PathView view, Vector2 goal)
    {
        if (AreSame(view.Left, view.Right))
            return;
        var (position, length, _) = _tried[view.Corner];
        _open.Enqueue(view, length + view.LengthThrough(position, goal));
    }

    /// <summary>Adds all portals of a triangle at whose edge a corner lies.</summary>
    private void Survey(int corner, GroundTriangle triangle, GroundTriangle? cameFrom, Vector2 goal, int mask)
    {
        if (!_surveyed.Add((corner, triangle)))
            return;
        foreach (var link in triangle.Links)
        {
            if (link.To != cameFrom && link.To.IsIn(mask))
                Add(new PathView(corner, triangle, link.To, link.Left, link.Right), goal);
        }
    }

    /// <summary>Divides each portal of the next triangle into what the path's last corner sees, and what lies round the ends of the view.</summary>
    private void LookThrough(PathView view, Vector2 goal, int mask)
    {
        var corner = _tried[view.Corner].Position;
        if (TryFindCornerOnEdge(view, corner, out var cornerOnEdge))
        {
            if (cornerOnEdge >= 0)
                Survey(cornerOnEdge, view.To, view.From, goal, mask);
            return;
        }

        foreach (var link in view.To.Links)
        {
            if (link.To == view.From || !link.To.IsIn(mask))
                continue;
            var next = new PathView(view.Corner, view.To, link.To, link.Left, link.Right);
            if (SideOf(link.Right, corner, view.Left) >= 0)
                AddRoundLeftEnd(view, next, goal);
            else if (SideOf(link.Left, corner, view.Right) <= 0)
                AddRoundRightEnd(view, next, goal);
            else
                Divide(view, next, corner, goal);
        }
    }

    /// <summary>Adds a portal of which the path's last corner sees at least a part.</summary>
    private void Divide(in PathView view, PathView next, Vector2 corner, Vector2 goal)
    {
        if (SideOf(next.Left, corner, view.Left) > 0)
        {
            var end = Intersection(corner, view.Left, next.Left, next.Right);
            if (!AreSame(end, next.Left))
            {
                AddRoundLeftEnd(view, next with { Right = end, CanTurnRight = false }, goal);
                next = next with { Left = end, CanTurnLeft = false };
            }
        }

        if (SideOf(next.Right, corner, view.Right) < 0)
        {
            var end = Intersection(corner, view.Right, next.Left, next.Right);
            if (!AreSame(end, next.Right))
            {
                AddRoundRightEnd(view, next with { Left = end, CanTurnLeft = false }, goal);
                next = next with { Right = end, CanTurnRight = false };
            }
        }

        Add(next, goal);
    }

    private void AddRoundLeftEnd(in PathView view, in PathView next, Vector2 goal)
    {
        if (view.CanTurnLeft && TryTurn(view.Corner, view.Left, out var corner))
            Add(next with { Corner = corner }, goal);
    }

    private void AddRoundRightEnd(in PathView view, in PathView next, Vector2 goal)
    {
        if (view.CanTurnRight && TryTurn(view.Corner, view.Right, out var corner))
            Add(next with { Corner = corner }, goal);
    }

    /// <summary>Whether a corner lies on the line of a portal, so that it sees all of the triangle behind it, or only the nearer end of the portal.</summary>
    /// <param name="cornerOnEdge">The index of the corner from which the path enters the triangle, or -1 if it can't.</param>
    private bool TryFindCornerOnEdge(in PathView view, Vector2 corner, out int cornerOnEdge)
    {
        cornerOnEdge = -1;
        var edge = view.Right - view.Left;
        var length = edge.Length();
        edge /= length;
        if (float.Abs(GroundTriangle.Cross(edge, corner - view.Left)) > Tolerance)
            return false;
        var along = Vector2.Dot(edge, corner - view.Left);
        if (along < -Tolerance)
            cornerOnEdge = view.CanTurnLeft && TryTurn(view.Corner, view.Left, out var left) ? left : -1;
        else if (along > length + Tolerance)
            cornerOnEdge = view.CanTurnRight && TryTurn(view.Corner, view.Right, out var right) ? right : -1;
        else
            cornerOnEdge = view.Corner;
        return true;
    }

    /// <summary>Lets a path turn at a point, unless there is a shorter path to it.</summary>
    private bool TryTurn(int previous, Vector2 position, out int corner)
    {
        var length = _tried[previous].Length + Vector2.Distance(_tried[previous].Position, position);
        if (_best.TryGetValue(position, out corner) && _tried[corner].Length < length + Tolerance)
            return _tried[corner].Length > length - Tolerance;
        corner = _tried.Count;
        _tried.Add((position, length, previous));
        _best[position] = corner;
        return true;
    }

    /// <summary>Keeps the path through a portal of the goal triangle if it is the shortest one so far.</summary>
    private void Arrive(in PathView view, Vector2 goal)
    {
        var corner = view.Corner;
        var position = _tried[corner].Position;
        if (GroundTriangle.Cross(view.Left - position, goal - position) > 0)
        {
            if (!view.CanTurnLeft || !TryTurn(view.Corner, view.Left, out corner))
                return;
        }
        else if (GroundTriangle.Cross(view.Right - position, goal - position) < 0)
        {
            if (!view.CanTurnRight || !TryTurn(view.Corner, view.Right, out corner))
                return;
        }

        var length = _tried[corner].Length + Vector2.Distance(_tried[corner].Position, goal);
        if (length >= _shortestLength)
            return;
        _shortestLength = length;
        _lastCorner = corner;
    }

    private static bool AreSame(Vector2 a, Vector2 b) => Vector2.DistanceSquared(a, b) < Tolerance * Tolerance;

    /// <summary>Returns a positive number if a point lies to the left of the line from a corner to an end, and a negative one on its right.</summary>
    private static float SideOf(Vector2 point, Vector2 corner, Vector2 end) =>
        AreSame(point, end) ? 0 : GroundTriangle.Cross(end - corner, point - corner);

    /// <summary>Returns the point at which the line from a corner to another point crosses an edge.</summary>
    private static Vector2 Intersection(Vector2 corner, Vector2 end, Vector2 left, Vector2 right)
    {
        var leftSide = GroundTriangle.Cross(end - corner, left - corner);
        var rightSide = GroundTriangle.Cross(end - corner, right - corner);
        return Vector2.Lerp(left, right, leftSide / (leftSide - rightSide));
    }

    /// <summary>Copies the path's corners to <see cref="Corners"/>, except those that a straight line can skip.</summary>
    /// <remarks>There may be some where the line touches the corner of a triangle.</remarks>
    private void TakeShortcuts(NavMesh ground, int mask)
    {
        Corners.Clear();
        Corners.Add(_foundCorners[0]);
        for (var i = 0; i < _foundCorners.Count - 1;)
        {
            var next = _foundCorners.Count - 1;
            while (next > i + 1 && !ground.IsLineWalkable(_foundCorners[i], _foundCorners[next], mask))
                next--;
            Corners.Add(_foundCorners[next]);
            i = next;
        }
    }
}
