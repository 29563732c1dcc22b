using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;

namespace WrenfoldTools.Models;

/// <summary>Reduces the triangles of a surface by collapsing the edges that change its shape least (quadric error metrics).</summary>
/// <remarks>Where the surface meets another part, a line of points is moved onto both surfaces and stays there, which makes the border smooth.</remarks>
internal sealed class Simplifier
{
    /// <summary>The weight of the distance from the border between two colours, compared with that from the surface.</summary>
    private const double BorderWeight = 6;

    /// <summary>The cost of an edge that is always hidden, compared with a visible one. It also applies along finished borders, which are fixed.</summary>
    private const double HiddenCost = 1e-4;

    /// <summary>The cost of an edge that is usually covered by clothes or hair, compared with a visible one.</summary>
    private const double CoveredCost = 0.1;

    /// <summary>The cost of each squared metre of an edge's length, so that of several edges on a flat surface the shortest collapses first.</summary>
    private const double LengthCost = 1e-6;

    /// <summary>The greatest distance by which a point moves onto a border, in grid cells.</summary>
    private const float MaxBorderDistance = 1.2f;

    /// <summary>Two surfaces are too nearly parallel for a border if the squared sine of the angle between them is smaller than this.</summary>
    private const float MinSquaredSine = 0.04f;

    /// <summary>The number of steps in which a point approaches the line where two surfaces meet.</summary>
    private const int BorderSteps = 3;

    /// <summary>Triangles with a shorter normal, whose length is twice their area, have no clear direction and are not measured.</summary>
    private const float MinNormalLength = 1e-12f;

    /// <summary>The smallest cosine of the angle by which a collapse may turn a triangle.</summary>
    private const float MinTurnCosine = 0.2f;

    /// <summary>The initial capacity of the list of triangles around a point, which is enough for most points.</summary>
    private const int UsualTriangleCount = 8;

    /// <summary>The index of no point and no part.</summary>
    private const int None = -1;

    private readonly Model _model;
    private readonly Part _part;
    private readonly int _budget;

    /// <summary>The parts with which the surface can have a border.</summary>
    private readonly Part[] _others;

    private readonly BorderLines _lines;

    /// <summary>Whether each of the other parts has already been simplified, so that this one has to follow its border.</summary>
    private readonly bool[] _isFinished;

    private readonly Vector3[] _points;
    private readonly (int A, int B, int C)[] _triangles;
    private readonly bool[] _isRemoved;

    /// <summary>The triangles around each point.</summary>
    private readonly List<int>[] _around;

    private readonly Quadric[] _errors;

    /// <summary>Counts the changes of each point, which make the queued edges at the point invalid.</summary>
    private readonly int[] _versions;

    private readonly bool[] _isHidden;
    private readonly bool[] _isCovered;

    /// <summary>The other part whose surface each point also lies on, or <see cref="None"/>.</summary>
    private readonly int[] _borders;

    /// <summary>Whether each point is the end of a finished part's border line, and must not move.</summary>
    private readonly bool[] _isFixed;

    private readonly PriorityQueue<Edge, Rank> _edges = new();

    // Reused lists for the neighbours of an edge's ends, which are looked up millions of times for each model.
    private readonly List<int> _firstNeighbours = [];
    private readonly List<int> _lastNeighbours = [];

    private int _visibleCount;

    private Simplifier(Surface surface, Part part, Model model, BorderLines lines, int budget)
    {
        _budget = budget;
        _lines = lines;
        _model = model;
        _part = part;
        _others = part.IsLoose ? [] : [.. model.Parts.Where(other => other != part && !other.IsLoose), .. model.AlwaysWornWith];
        _isFinished = [.. _others.Select(other => lines.Between(other, part).Count > 0)];
        _points = [.. surface.Points];
        _triangles = [.. surface.Triangles];
        _isRemoved = new bool[_triangles.Length];
        _around = Array.ConvertAll(_points, static _ => new List<int>(UsualTriangleCount));
        _errors = new Quadric[_points.Length];
        _versions = new int[_points.Length];
        _isHidden = new bool[_points.Length];
        _isFixed = new bool[_points.Length];
        _isCovered = new bool[_points.Length];
        _borders = new int[_points.Length];
        Array.Fill(_borders, None);
    }

    /// <summary>Reduces the triangles of a surface to the budget. Hidden ones are removed, except for one row behind each border.</summary>
    public static Surface Simplify(Surface surface, Part part, Model model, BorderLines lines, int budget)
    {
        var simplifier = new Simplifier(surface, part, model, lines, budget);
        simplifier.Prepare();
        simplifier.Run();
        simplifier.StoreBorders();
        return simplifier.Result();
    }

    /// <summary>Finds the borders with other parts, and measures all points and triangles.</summary>
    private void Prepare()
    {
        for (var other = 0; other < _others.Length; other++)
            FindBorder(other);
        for (var i = 0; i < _points.Length; i++)
        {
            _isHidden[i] = _borders[i] == None && _model.Hides(_points[i], _part);
            _isCovered[i] = _model.IsCovered(_points[i]);
            if (_borders[i] != None)
                _errors[i] = Quadric.OfPlane(_others[_borders[i]].Normal(_points[i]), _points[i], BorderWeight * _part.Grid * _part.Grid);
        }

        for (var i = 0; i < _triangles.Length; i++)
            AddTriangle(i);
        _visibleCount = Enumerable.Range(0, _triangles.Length).Count(CanBeSeen);
    }

    /// <summary>Moves the points nearest to the surface of another part onto it, wherever an edge crosses that surface.</summary>
    private void FindBorder(int other)
    {
        var lines = _lines.Between(_others[other], _part);
        var distances = new float[_points.Length];
        for (var i = 0; i < distances.Length; i++)
            distances[i] = _others[other].Distance(_points[i]);
        foreach (var (a, b, c) in _triangles)
        {
            MoveNearerEnd(a, b);
            MoveNearerEnd(b, c);
            MoveNearerEnd(c, a);
        }

        foreach (var end in lines.SelectMany(static line => new[] { line.From, line.To }).Distinct())
            Fix(end, other);

        void MoveNearerEnd(int first, int last)
        {
            // A closed surface has each edge once in either direction.
            if (first > last)
                return;
            var crosses = distances[first] < 0 != distances[last] < 0;
            if (!crosses || distances[first] == 0 || distances[last] == 0)
                return;
            var near = MathF.Abs(distances[first]) < MathF.Abs(distances[last]) ? first : last;
            if (_borders[near] != None || OntoBorder(_points[near], other) is not { } moved)
                return;
            if (lines.Count > 0)
                moved = BorderLines.Nearest(lines, moved);
            if (Vector3.Distance(moved, _points[near]) > _part.Grid * MaxBorderDistance)
                return;
            _points[near] = moved;
            _borders[near] = other;
            distances[near] = 0;
        }
    }

    /// <summary>Moves the nearest point of a border onto the end of a finished line, and fixes it there.</summary>
    private void Fix(Vector3 end, int other)
    {
        var nearest = None;
        for (var i = 0; i < _points.Length; i++)
        {
            if (_borders[i] != other || _isFixed[i])
                continue;
            if (nearest == None || Vector3.DistanceSquared(_points[i], end) < Vector3.DistanceSquared(_points[nearest], end))
                nearest = i;
        }

        if (nearest == None || Vector3.Distance(_points[nearest], end) > _part.Grid)
            return;
        _points[nearest] = end;
        _isFixed[nearest] = true;
    }

    /// <summary>Moves a point onto the surfaces of both parts; returns null where they are nearly parallel.</summary>
    private Vector3? OntoBorder(Vector3 point, int other)
    {
        for (var step = 0; step < BorderSteps; step++)
        {
            var (distance, normal) = _part.Measure(point);
            var (otherDistance, otherNormal) = _others[other].Measure(point);
            var cosine = Vector3.Dot(normal, otherNormal);
            var squaredSine = 1 - cosine * cosine;
            if (squaredSine < MinSquaredSine)
                return null;
            point -= (normal * (distance - cosine * otherDistance) + otherNormal * (otherDistance - cosine * distance)) / squaredSine;
        }

        return point;
    }

    private void AddTriangle(int triangle)
    {
        var (a, b, c) = _triangles[triangle];
        var normal = Vector3.Cross(_points[b] - _points[a], _points[c] - _points[a]);
        var area = normal.Length();
        var error = area > MinNormalLength ? Quadric.OfPlane(normal / area, _points[a], area) : default;
        foreach (var corner in (ReadOnlySpan<int>)[a, b, c])
        {
            _errors[corner] += error;
            _around[corner].Add(triangle);
        }
    }

    private bool CanBeSeen(int triangle)
    {
        var (a, b, c) = _triangles[triangle];
        if (!_isHidden[a] && !_isHidden[b] && !_isHidden[c])
            return true;
        // One row of hidden triangles stays behind each border to close gaps. The part that was simplified first has it for both.
        return !IsHiddenOrOnFinishedBorder(a) || !IsHiddenOrOnFinishedBorder(b) || !IsHiddenOrOnFinishedBorder(c);
    }

    private bool IsHiddenOrOnFinishedBorder(int point) => _isHidden[point] || (_borders[point] != None && _isFinished[_borders[point]]);

    private void Run()
    {
        foreach (var (a, b, c) in _triangles)
        {
            if (a < b)
                Enqueue(a, b);
            if (b < c)
                Enqueue(b, c);
            if (c < a)
                Enqueue(c, a);
        }

        while (_visibleCount > _budget && _edges.TryDequeue(out var edge, out _))
        {
            var isCurrent = _versions[edge.First] == edge.FirstVersion && _versions[edge.Last] == edge.LastVersion;
            if (isCurrent && CanCollapse(edge))
                Collapse(edge);
        }
    }

    private void Enqueue(int first, int last)
    {
        if (MergedPosition(first, last) is not { } merged)
            return;
        var squaredLength = Vector3.DistanceSquared(_points[first], _points[last]);
        var cost = (_errors[first] + _errors[last]).At(merged) + LengthCost * squaredLength;
        var isOnFinishedBorder = _borders[first] != None && _borders[first] == _borders[last] && _isFinished[_borders[first]];
        if (isOnFinishedBorder || (_isHidden[first] && _isHidden[last]))
            cost *= HiddenCost;
        else if (_isCovered[first] && _isCovered[last])
            cost *= CoveredCost;
        _edges.Enqueue(new Edge(first, last, _versions[first], _versions[last], merged), new Rank(cost, first, last));
    }

    /// <summary>The position at which two points can be merged, or null. It is on a border if one of them is, and hidden if both are.</summary>
    private Vector3? MergedPosition(int first, int last)
    {
        var border = _borders[first];
        var otherBorder = _borders[last];
        var middle = (_points[first] + _points[last]) / 2;
        if (border != None && otherBorder != None)
        {
            if (_isFixed[first] && _isFixed[last])
                return null;
            if (_isFixed[first] || _isFixed[last])
                return _points[_isFixed[first] ? first : last];
            if (border != otherBorder)
                return _points[first];
            if (OntoBorder(middle, border) is not { } onBorder)
                return null;
            return Vector3.DistanceSquared(onBorder, middle) < Vector3.DistanceSquared(_points[first], middle) ? onBorder : null;
        }

        if (border != None || otherBorder != None)
        {
            var (kept, removed) = border != None ? (first, last) : (last, first);
            return _isHidden[removed] ? null : _points[kept];
        }

        middle = _part.OntoSurface(middle);
        return _isHidden[first] && _isHidden[last] && !_model.Hides(middle, _part) ? null : middle;
    }

    private bool CanCollapse(Edge edge)
    {
        // Collapsing an edge whose ends don't have exactly two common neighbours would pinch the surface.
        FindNeighbours(edge.First, _firstNeighbours);
        FindNeighbours(edge.Last, _lastNeighbours);
        var commonCount = 0;
        foreach (var neighbour in _firstNeighbours)
            commonCount += _lastNeighbours.Contains(neighbour) ? 1 : 0;
        return commonCount == 2 && !Flips(edge.First, edge.Last, edge.Merged) && !Flips(edge.Last, edge.First, edge.Merged);
    }

    private void FindNeighbours(int point, List<int> found)
    {
        found.Clear();
        foreach (var triangle in _around[point])
        {
            var (a, b, c) = _triangles[triangle];
            foreach (var corner in (ReadOnlySpan<int>)[a, b, c])
            {
                if (corner != point && !found.Contains(corner))
                    found.Add(corner);
            }
        }
    }

    /// <summary>Counts the visible triangles at a point, except for those that also touch another one.</summary>
    private int VisibleAround(int point, int except = None)
    {
        var count = 0;
        foreach (var triangle in _around[point])
        {
            if (CanBeSeen(triangle) && (except == None || !_around[except].Contains(triangle)))
                count++;
        }

        return count;
    }

    /// <summary>Whether moving one end of an edge would turn a triangle over, or nearly so.</summary>
    private bool Flips(int point, int otherEnd, Vector3 moved)
    {
        foreach (var triangle in _around[point])
        {
            var (a, b, c) = _triangles[triangle];
            if (a == otherEnd || b == otherEnd || c == otherEnd)
                continue;
            var before = Vector3.Cross(_points[b] - _points[a], _points[c] - _points[a]);
            var p = a == point ? moved : _points[a];
            var q = b == point ? moved : _points[b];
            var r = c == point ? moved : _points[c];
            var after = Vector3.Cross(q - p, r - p);
            if (Vector3.Dot(before, after) < MinTurnCosine * before.Length() * after.Length())
                return true;
        }

        return false;
    }

    private void Collapse(Edge edge)
    {
        var kept = edge.First;
        var removed = edge.Last;
        _visibleCount -= VisibleAround(kept) + VisibleAround(removed, except: kept);
        // The kept point takes over the border on which the merged point lies.
        if (_borders[kept] == None || edge.Merged == _points[removed])
            _borders[kept] = _borders[removed];
        _points[kept] = edge.Merged;
        _isFixed[kept] |= _isFixed[removed];
        _isHidden[kept] &= _isHidden[removed];
        _isCovered[kept] &= _isCovered[removed];
        _errors[kept] += _errors[removed];
        _versions[kept]++;
        _versions[removed]++;
        foreach (var triangle in _around[removed])
            ReplaceCorner(triangle, removed, kept);
        _around[removed].Clear();
        _visibleCount += VisibleAround(kept);
        FindNeighbours(kept, _firstNeighbours);
        _firstNeighbours.Sort();
        foreach (var neighbour in _firstNeighbours)
            Enqueue(Math.Min(kept, neighbour), Math.Max(kept, neighbour));
    }

    /// <summary>Gives a triangle the kept point in place of the removed one. A triangle that had both is removed.</summary>
    private void ReplaceCorner(int triangle, int removed, int kept)
    {
        var (a, b, c) = _triangles[triangle];
        if (a != kept && b != kept && c != kept)
        {
            _triangles[triangle] = (a == removed ? kept : a, b == removed ? kept : b, c == removed ? kept : c);
            _around[kept].Add(triangle);
            return;
        }

        _isRemoved[triangle] = true;
        foreach (var corner in (ReadOnlySpan<int>)[a, b, c])
        {
            if (corner != removed)
                _around[corner].Remove(triangle);
        }
    }

    /// <summary>Stores the border lines for later parts: the edges between a triangle inside another part and one outside.</summary>
    private void StoreBorders()
    {
        var sides = new Dictionary<(int, int), bool>();
        for (var i = 0; i < _triangles.Length; i++)
        {
            if (_isRemoved[i])
                continue;
            var (a, b, c) = _triangles[i];
            foreach (var (first, last) in (ReadOnlySpan<(int, int)>)[(a, b), (b, c), (c, a)])
            {
                if (_borders[first] == None || _borders[first] != _borders[last])
                    continue;
                var other = _others[_borders[first]];
                var isInside = other.Distance((_points[a] + _points[b] + _points[c]) / 3) < 0;
                var edge = (Math.Min(first, last), Math.Max(first, last));
                if (!sides.TryAdd(edge, isInside) && sides[edge] != isInside)
                    _lines.Add(_part, other, _points[first], _points[last]);
            }
        }
    }

    private Surface Result()
    {
        var result = new Surface();
        var indices = new int[_points.Length];
        Array.Fill(indices, None);
        for (var i = 0; i < _triangles.Length; i++)
        {
            var (a, b, c) = _triangles[i];
            if (!_isRemoved[i] && CanBeSeen(i))
                result.Triangles.Add((IndexOf(a), IndexOf(b), IndexOf(c)));
        }

        return result;

        int IndexOf(int point)
        {
            if (indices[point] == None)
            {
                indices[point] = result.Points.Count;
                result.Points.Add(_points[point]);
            }

            return indices[point];
        }
    }

    /// <summary>An edge that can be collapsed, with the versions of its ends when it was queued.</summary>
    /// <param name="Merged">The position of the point that takes the place of both ends.</param>
    private readonly record struct Edge(int First, int Last, int FirstVersion, int LastVersion, Vector3 Merged);

    /// <summary>Orders edges by cost, and equal ones by their points, so that every build gives the same mesh.</summary>
    private readonly record struct Rank(double Cost, int First, int Last) : IComparable<Rank>
    {
        public int CompareTo(Rank other)
        {
            var order = Cost.CompareTo(other.Cost);
            if (order != 0)
                return order;
            return First != other.First ? First - other.First : Last - other.Last;
        }
    }
}
