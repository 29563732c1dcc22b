using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Finds the shortest path over a navmesh's triangles, and straightens it with the funnel algorithm.</summary>
internal sealed class NavMeshPathfinder
{
    private readonly PriorityQueue<GroundTriangle, float> _open = new(512);
    private readonly List<GroundTriangle> _reached = new(2048);
    private readonly List<(Vector2 Left, Vector2 Right)> _gaps = new(128);
    private readonly List<Vector2> _tight = new(32);
    private int _number;

    /// <summary>The corners of the last path found, from start to end.</summary>
    public List<Vector2> Corners { get; } = new(32);

    /// <param name="ground">The navmesh to search.</param>
    /// <param name="start">The starting triangle.</param>
    /// <param name="from">The starting point.</param>
    /// <param name="goal">The goal triangle.</param>
    /// <param name="to">The goal point.</param>
    /// <param name="mask">The area types that may be used.</param>
    /// <param name="costs">The cost per metre of each area type, at least 1; null for equal costs.</param>
    /// <returns>False if the path is partial, ending at the reachable point nearest to the goal.</returns>
    public bool Find(
        NavMesh ground, GroundTriangle start, Vector2 from, GroundTriangle goal, Vector2 to, int mask, float[]? costs)
    {
        var complete = Explore(start, from, goal, to, mask, costs);
        if (!complete)
            goal = Nearest(ref to);
        CollectGaps(goal, to);
        PullTight(from, to);
        Corners.Clear();
        if (costs == null)
            TakeShortcuts(ground, mask);
        else
            Corners.AddRange(_tight);
        return complete;
    }

    private bool Explore(GroundTriangle start, Vector2 from, GroundTriangle goal, Vector2 to, int mask, float[]? costs)
    {
        _number++;
        _open.Clear();
        _reached.Clear();
        Reach(start, from, 0, null, default);
        _open.Enqueue(start, 0);
        while (_open.TryDequeue(out var place, out _))
        {
            if (place == goal)
                return true;
            if (place.IsDone)
                continue;
            place.IsDone = true;
            var dear = costs?[place.Area] ?? 1;
            foreach (var link in place.Links)
            {
                var next = link.To;
                if ((mask >> next.Area & 1) == 0 || (next.Search == _number && next.IsDone))
                    continue;
                var entry = Entry(place.Entry, to, link);
                var cost = place.Cost + Vector2.Distance(place.Entry, entry) * dear;
                if (next.Search == _number && next.Cost <= cost)
                    continue;
                Reach(next, entry, cost, place, link);
                _open.Enqueue(next, cost + Vector2.Distance(entry, to));
            }
        }

        return false;
    }

    private void Reach(GroundTriangle place, Vector2 entry, float cost, GroundTriangle? from, GroundLink through)
    {
        if (place.Search != _number)
            _reached.Add(place);
        place.Search = _number;
        place.IsDone = false;
        place.Entry = entry;
        place.Cost = cost;
        place.From = from;
        place.Through = through;
    }

    /// <summary>Returns where the straight line to the goal crosses a portal, or else the portal's nearer end.</summary>
    private static Vector2 Entry(Vector2 from, Vector2 to, in GroundLink link)
    {
        var way = to - from;
        var left = GroundTriangle.Cross(way, link.Left - from);
        var right = GroundTriangle.Cross(way, link.Right - from);
        if (left <= 0)
            return link.Left;
        return right >= 0 ? link.Right : Vector2.Lerp(link.Right, link.Left, -right / (left - right));
    }

    private GroundTriangle Nearest(ref Vector2 goal)
    {
        var best = float.PositiveInfinity;
        var nearest = goal;
        var place = _reached[0];
        foreach (var candidate in _reached)
        {
            var point = candidate.Contains(goal) ? goal : candidate.NearestOnRim(goal);
            var distance = Vector2.Distance(point, goal);
            if (distance < best)
            {
                best = distance;
                nearest = point;
                place = candidate;
            }
        }

        goal = nearest;
        return place;
    }

    private void CollectGaps(GroundTriangle goal, Vector2 to)
    {
        _gaps.Clear();
        _gaps.Add((to, to));
        for (var place = goal; place.From != null; place = place.From)
            _gaps.Add((place.Through.Left, place.Through.Right));
        _gaps.Reverse();
    }

    /// <summary>Runs the funnel algorithm over the portals, adding a corner wherever the funnel's sides cross.</summary>
    private void PullTight(Vector2 from, Vector2 to)
    {
        _tight.Clear();
        _tight.Add(from);
        var apex = from;
        var left = from;
        var right = from;
        var leftAt = -1;
        var rightAt = -1;
        for (var i = 0; i < _gaps.Count; i++)
        {
            var (nextLeft, nextRight) = _gaps[i];
            if (GroundTriangle.Cross(right - apex, nextRight - apex) >= 0)
            {
                if (apex == right || GroundTriangle.Cross(left - apex, nextRight - apex) < 0)
                {
                    right = nextRight;
                    rightAt = i;
                }
                else
                {
                    Bend(left);
                    apex = left;
                    right = left;
                    rightAt = leftAt;
                    i = leftAt;
                    continue;
                }
            }

            if (GroundTriangle.Cross(left - apex, nextLeft - apex) > 0)
                continue;
            if (apex == left || GroundTriangle.Cross(right - apex, nextLeft - apex) > 0)
            {
                left = nextLeft;
                leftAt = i;
            }
            else
            {
                Bend(right);
                apex = right;
                left = right;
                leftAt = rightAt;
                i = rightAt;
            }
        }

        Bend(to);
        if (_tight.Count == 1)
            _tight.Add(to);
    }

    private void Bend(Vector2 corner)
    {
        if (_tight[^1] != corner)
            _tight.Add(corner);
    }

    /// <summary>Removes unnecessary corners, because the chosen triangles are not always optimal.</summary>
    private void TakeShortcuts(NavMesh ground, int mask)
    {
        Corners.Add(_tight[0]);
        for (var i = 0; i < _tight.Count - 1;)
        {
            var next = _tight.Count - 1;
            while (next > i + 1 && !ground.IsLineWalkable(_tight[i], _tight[next], mask))
                next--;
            Corners.Add(_tight[next]);
            i = next;
        }
    }
}
