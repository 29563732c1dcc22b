using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Finds a path over a navmesh's triangles with A*, and straightens it with the funnel algorithm.</summary>
internal sealed class NavMeshPathfinder
{
    private readonly PriorityQueue<GroundTriangle, float> _open = new(512);
    private readonly List<GroundTriangle> _reached = new(2048);
    private readonly List<(Vector2 Left, Vector2 Right)> _portals = new(128);
    private readonly List<Vector2> _funnelCorners = new(32);
    private int _searchNumber;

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
        var complete = Explore(start, from, goal, to, mask);
        if (!complete)
            goal = ReachedNearestTo(ref to);
        CollectPortals(goal, to);
        RunFunnel(from, to);
        TakeShortcuts(ground, mask);
        return complete;
    }

    private bool Explore(GroundTriangle start, Vector2 from, GroundTriangle goal, Vector2 to, int mask)
    {
        _searchNumber++;
        _open.Clear();
        _reached.Clear();
        Reach(start, from, 0, null, default);
        _open.Enqueue(start, 0);
        while (_open.TryDequeue(out var triangle, out _))
        {
            if (triangle == goal)
                return true;
            if (triangle.IsClosed)
                continue;
            triangle.IsClosed = true;
            foreach (var link in triangle.Links)
            {
                var next = link.To;
                if (!next.IsIn(mask) || (next.Search == _searchNumber && next.IsClosed))
                    continue;
                var entry = Entry(triangle.Entry, to, link);
                var cost = triangle.Cost + Vector2.Distance(triangle.Entry, entry);
                if (next.Search == _searchNumber && next.Cost <= cost)
                    continue;
                Reach(next, entry, cost, triangle, link);
                _open.Enqueue(next, cost + Vector2.Distance(entry, to));
            }
        }

        return false;
    }

    private void Reach(GroundTriangle triangle, Vector2 entry, float cost, GroundTriangle? previous, GroundLink portal)
    {
        if (triangle.Search != _searchNumber)
            _reached.Add(triangle);
        triangle.Search = _searchNumber;
        triangle.IsClosed = false;
        triangle.Entry = entry;
        triangle.Cost = cost;
        triangle.Previous = previous;
        triangle.Portal = portal;
    }

    /// <summary>Returns the point at which the straight line to the goal crosses a portal, or else the nearer end of the portal.</summary>
    private static Vector2 Entry(Vector2 from, Vector2 to, in GroundLink link)
    {
        var line = to - from;
        var left = GroundTriangle.Cross(line, link.Left - from);
        var right = GroundTriangle.Cross(line, link.Right - from);
        if (left <= 0)
            return link.Left;
        return right >= 0 ? link.Right : Vector2.Lerp(link.Right, link.Left, -right / (left - right));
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

    private void CollectPortals(GroundTriangle goal, Vector2 to)
    {
        _portals.Clear();
        _portals.Add((to, to));
        for (var triangle = goal; triangle.Previous != null; triangle = triangle.Previous)
            _portals.Add((triangle.Portal.Left, triangle.Portal.Right));
        _portals.Reverse();
    }

    /// <summary>Runs the funnel algorithm over the portals, adding a corner wherever the funnel's sides cross.</summary>
    private void RunFunnel(Vector2 from, Vector2 to)
    {
        _funnelCorners.Clear();
        _funnelCorners.Add(from);
        var funnel = new Funnel(from);
        for (var i = 0; i < _portals.Count; i++)
        {
            var (left, right) = _portals[i];
            if (funnel.TryNarrow(left, right, i))
                continue;
            AddCorner(funnel.Apex);
            i = funnel.ApexIndex;
        }

        AddCorner(to);
        if (_funnelCorners.Count == 1)
            _funnelCorners.Add(to);
    }

    private void AddCorner(Vector2 corner)
    {
        if (_funnelCorners[^1] != corner)
            _funnelCorners.Add(corner);
    }

    /// <summary>Copies the funnel's corners to <see cref="Corners"/>, except those that a straight line can skip.</summary>
    /// <remarks>There may be some, because the chosen triangles are not always optimal.</remarks>
    private void TakeShortcuts(NavMesh ground, int mask)
    {
        Corners.Clear();
        Corners.Add(_funnelCorners[0]);
        for (var i = 0; i < _funnelCorners.Count - 1;)
        {
            var next = _funnelCorners.Count - 1;
            while (next > i + 1 && !ground.IsLineWalkable(_funnelCorners[i], _funnelCorners[next], mask))
                next--;
            Corners.Add(_funnelCorners[next]);
            i = next;
        }
    }

    /// <summary>The area that a straight line from the last corner of a path can reach through the portals after it.</summary>
    private struct Funnel(Vector2 start)
    {
        private Vector2 _left = start;
        private Vector2 _right = start;
        private int _leftIndex = -1;
        private int _rightIndex = -1;

        public Vector2 Apex { get; private set; } = start;

        /// <summary>The index of the portal in which the apex lies.</summary>
        public int ApexIndex { get; private set; } = -1;

        /// <summary>Narrows the funnel to the next portal.</summary>
        /// <returns>False if the funnel's sides have crossed. The path then turns at the new apex, and a new funnel begins behind its portal.</returns>
        public bool TryNarrow(Vector2 left, Vector2 right, int index)
        {
            if (GroundTriangle.Cross(_right - Apex, right - Apex) >= 0)
            {
                if (Apex != _right && GroundTriangle.Cross(_left - Apex, right - Apex) >= 0)
                {
                    Restart(_left, _leftIndex);
                    return false;
                }

                _right = right;
                _rightIndex = index;
            }

            if (GroundTriangle.Cross(_left - Apex, left - Apex) > 0)
                return true;
            if (Apex != _left && GroundTriangle.Cross(_right - Apex, left - Apex) <= 0)
            {
                Restart(_right, _rightIndex);
                return false;
            }

            _left = left;
            _leftIndex = index;
            return true;
        }

        private void Restart(Vector2 corner, int index)
        {
            Apex = corner;
            ApexIndex = index;
            _left = corner;
            _right = corner;
            _leftIndex = index;
            _rightIndex = index;
        }
    }
}
