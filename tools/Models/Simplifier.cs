using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;

namespace WrenfoldTools.Models;

/// <summary>Takes triangles out of a surface where they are missed least, by drawing the ends of short edges together.</summary>
/// <remarks>Where the surface meets another part a line of points lies on both of them, and stays there: so borders are smooth.</remarks>
internal sealed class Simplifier
{
    /// <summary>How much more a point may not leave the border between two colours.</summary>
    private const double BorderCost = 6;

    /// <summary>Nobody sees how the hidden side looks.</summary>
    private const double HiddenCost = 1e-4;

    /// <summary>What lies under clothes and hair is seldom seen.</summary>
    private const double CoveredCost = 0.1;

    private const int None = -1;

    private readonly Model _model;
    private readonly Part _part;
    private readonly int _budget;
    private readonly Part[] _others;
    private readonly BorderLines _lines;
    private readonly bool[] _isFinished;
    private readonly List<Vector3> _points;
    private readonly (int A, int B, int C)[] _triangles;
    private readonly bool[] _isGone;
    private readonly List<int>[] _around;
    private readonly Quadric[] _errors;
    private readonly int[] _versions;
    private readonly bool[] _isHidden;
    private readonly bool[] _isCovered;

    /// <summary>For each point the part whose surface it lies on as well.</summary>
    private readonly int[] _borders;

    /// <summary>Whether a point is the end of a finished part's border line, and has to stay.</summary>
    private readonly bool[] _isFixed;

    private readonly PriorityQueue<Edge, Rank> _edges = new();

    /// <summary>Scratch lists for the neighbours of an edge's ends: a model needs millions of such lookups.</summary>
    private readonly List<int> _firstNeighbours = [];
    private readonly List<int> _lastNeighbours = [];

    /// <summary>How many triangles can be seen.</summary>
    private int _left;

    private Simplifier(Surface surface, Part part, Model model, BorderLines lines, int budget)
    {
        _budget = budget;
        _lines = lines;
        _model = model;
        _part = part;
        _others = part.IsLoose ? [] : [.. model.Parts.Where(other => other != part && !other.IsLoose), .. model.Below];
        _isFinished = [.. _others.Select(other => lines.Between(other, part).Count > 0)];
        _points = surface.Points;
        _triangles = [.. surface.Triangles];
        _isGone = new bool[_triangles.Length];
        _around = new List<int>[_points.Count];
        _errors = new Quadric[_points.Count];
        _versions = new int[_points.Count];
        _isHidden = new bool[_points.Count];
        _isFixed = new bool[_points.Count];
        _isCovered = new bool[_points.Count];
        _borders = new int[_points.Count];
        Array.Fill(_borders, None);
        for (var other = 0; other < _others.Length; other++)
            FindBorder(other);
        for (var i = 0; i < _around.Length; i++)
        {
            _around[i] = new List<int>(8);
            _isHidden[i] = _borders[i] == None && model.Hides(_points[i], part);
            _isCovered[i] = model.Covers(_points[i]);
            if (_borders[i] != None)
                _errors[i] = Quadric.OfPlane(_others[_borders[i]].Normal(_points[i]), _points[i], BorderCost * part.Grid * part.Grid);
        }

        for (var i = 0; i < _triangles.Length; i++)
            AddTriangle(i);
        _left = Enumerable.Range(0, _triangles.Length).Count(CanBeSeen);
    }

    /// <summary>A surface with as many triangles as the budget allows, without those that nobody can see.</summary>
    public static Surface Simplify(Surface surface, Part part, Model model, BorderLines lines, int budget)
    {
        var simplifier = new Simplifier(surface, part, model, lines, budget);
        simplifier.Run();
        return simplifier.Result();
    }

    /// <summary>Where edges cross the surface of another part, moves their nearer ends onto it.</summary>
    private void FindBorder(int other)
    {
        var lines = _lines.Between(_others[other], _part);
        var distances = new float[_points.Count];
        for (var i = 0; i < distances.Length; i++)
            distances[i] = _others[other].Distance(_points[i]);
        foreach (var (a, b, c) in _triangles)
        {
            Cross(a, b);
            Cross(b, c);
            Cross(c, a);
        }

        foreach (var end in lines.SelectMany(static line => new[] { line.From, line.To }).Distinct())
            Fix(end, other);

        void Cross(int first, int last)
        {
            // In a closed surface each edge is met once in either direction.
            if (first > last || distances[first] < 0 == distances[last] < 0 || distances[first] == 0 || distances[last] == 0)
                return;
            var near = MathF.Abs(distances[first]) < MathF.Abs(distances[last]) ? first : last;
            if (_borders[near] != None || OntoBorder(_points[near], other) is not { } place)
                return;
            if (lines.Count > 0)
                place = BorderLines.Nearest(lines, place);
            if (Vector3.Distance(place, _points[near]) > _part.Grid * 1.2f)
                return;
            _points[near] = place;
            _borders[near] = other;
            distances[near] = 0;
        }
    }

    /// <summary>Puts the nearest point of a border onto the end of a finished line.</summary>
    private void Fix(Vector3 end, int other)
    {
        var nearest = None;
        for (var i = 0; i < _points.Count; i++)
        {
            if (_borders[i] == other
                && !_isFixed[i]
                && (nearest == None || Vector3.DistanceSquared(_points[i], end) < Vector3.DistanceSquared(_points[nearest], end)))
                nearest = i;
        }

        if (nearest == None || Vector3.Distance(_points[nearest], end) > _part.Grid)
            return;
        _points[nearest] = end;
        _isFixed[nearest] = true;
    }

    /// <summary>The nearest place on the surfaces of both parts; none where they are nearly parallel.</summary>
    private Vector3? OntoBorder(Vector3 place, int other)
    {
        for (var i = 0; i < 3; i++)
        {
            var own = _part.Normal(place);
            var theirs = _others[other].Normal(place);
            var alike = Vector3.Dot(own, theirs);
            var apart = 1 - alike * alike;
            if (apart < 0.04f)
                return null;
            var far = _part.Distance(place);
            var farther = _others[other].Distance(place);
            place -= (own * (far - alike * farther) + theirs * (farther - alike * far)) / apart;
        }

        return place;
    }

    private void AddTriangle(int number)
    {
        var (a, b, c) = _triangles[number];
        var normal = Vector3.Cross(_points[b] - _points[a], _points[c] - _points[a]);
        var area = normal.Length();
        var error = area > 1e-12f ? Quadric.OfPlane(normal / area, _points[a], area) : default;
        foreach (var corner in (ReadOnlySpan<int>)[a, b, c])
        {
            _errors[corner] += error;
            _around[corner].Add(number);
        }
    }

    private bool CanBeSeen(int triangle)
    {
        // A first row of hidden triangles closes the gaps at a border; the part that was finished first has it for both.
        var (a, b, c) = _triangles[triangle];
        return (!_isHidden[a] && !_isHidden[b] && !_isHidden[c]) || !MayBeLost(a) || !MayBeLost(b) || !MayBeLost(c);
    }

    private bool MayBeLost(int point) => _isHidden[point] || (_borders[point] != None && _isFinished[_borders[point]]);

    private void Run()
    {
        foreach (var (a, b, c) in _triangles)
        {
            if (a < b)
                Offer(a, b);
            if (b < c)
                Offer(b, c);
            if (c < a)
                Offer(c, a);
        }

        while (_left > _budget && _edges.TryDequeue(out var edge, out _))
        {
            if (_versions[edge.First] == edge.FirstVersion && _versions[edge.Last] == edge.LastVersion && MayCollapse(edge))
                Collapse(edge);
        }
    }

    private void Offer(int first, int last)
    {
        if (Between(first, last) is not { } between)
            return;
        var length = Vector3.DistanceSquared(_points[first], _points[last]);
        var cost = (_errors[first] + _errors[last]).At(between) + 1e-6 * length;
        if (_isHidden[first] && _isHidden[last])
            cost *= HiddenCost;
        else if (_borders[first] != None && _borders[first] == _borders[last] && _isFinished[_borders[first]])
            cost *= HiddenCost;
        else if (_isCovered[first] && _isCovered[last])
            cost *= CoveredCost;
        _edges.Enqueue(new Edge(first, last, _versions[first], _versions[last], between), new Rank(cost, first, last));
    }

    /// <summary>Where two points may become one: those of a border stay on it, hidden ones stay hidden.</summary>
    private Vector3? Between(int first, int last)
    {
        var border = _borders[first];
        var otherBorder = _borders[last];
        var middle = (_points[first] + _points[last]) / 2;
        if (border != None && otherBorder != None)
        {
            if (_isFixed[first] || _isFixed[last])
                return _isFixed[first] && _isFixed[last] ? null : _points[_isFixed[first] ? first : last];
            if (border != otherBorder)
                return _points[first];
            return OntoBorder(middle, border) is { } place
                && Vector3.DistanceSquared(place, middle) < Vector3.DistanceSquared(_points[first], middle) ? place : null;
        }

        if (border != None || otherBorder != None)
        {
            var (kept, gone) = border != None ? (first, last) : (last, first);
            return _isHidden[gone] ? null : _points[kept];
        }

        middle = _part.OntoSurface(middle);
        return _isHidden[first] && _isHidden[last] && !_model.Hides(middle, _part) ? null : middle;
    }

    private bool MayCollapse(Edge edge)
    {
        // Other than two common neighbours: the surface would be pinched.
        FindNeighbours(edge.First, _firstNeighbours);
        FindNeighbours(edge.Last, _lastNeighbours);
        var commonCount = 0;
        foreach (var neighbour in _firstNeighbours)
            commonCount += _lastNeighbours.Contains(neighbour) ? 1 : 0;
        return commonCount == 2 && !Flips(edge.First, edge.Last, edge.Between) && !Flips(edge.Last, edge.First, edge.Between);
    }

    private void FindNeighbours(int point, List<int> found)
    {
        found.Clear();
        foreach (var number in _around[point])
        {
            var (a, b, c) = _triangles[number];
            foreach (var corner in (ReadOnlySpan<int>)[a, b, c])
            {
                if (corner != point && !found.Contains(corner))
                    found.Add(corner);
            }
        }
    }

    /// <summary>How many visible triangles touch a point, without those that also touch another one.</summary>
    private int VisibleAround(int point, int except = None)
    {
        var count = 0;
        foreach (var number in _around[point])
        {
            if (CanBeSeen(number) && (except == None || !_around[except].Contains(number)))
                count++;
        }

        return count;
    }

    private bool Flips(int point, int partner, Vector3 moved)
    {
        foreach (var number in _around[point])
        {
            var (a, b, c) = _triangles[number];
            if (a == partner || b == partner || c == partner)
                continue;
            var before = Vector3.Cross(_points[b] - _points[a], _points[c] - _points[a]);
            var p = a == point ? moved : _points[a];
            var q = b == point ? moved : _points[b];
            var r = c == point ? moved : _points[c];
            var after = Vector3.Cross(q - p, r - p);
            if (Vector3.Dot(before, after) < 0.2f * before.Length() * after.Length())
                return true;
        }

        return false;
    }

    private void Collapse(Edge edge)
    {
        var kept = edge.First;
        var gone = edge.Last;
        _left -= VisibleAround(kept) + VisibleAround(gone, except: kept);
        if (_borders[kept] == None || edge.Between == _points[gone])
            _borders[kept] = _borders[gone];
        _points[kept] = edge.Between;
        _isFixed[kept] |= _isFixed[gone];
        _isHidden[kept] &= _isHidden[gone];
        _isCovered[kept] &= _isCovered[gone];
        _errors[kept] += _errors[gone];
        _versions[kept]++;
        _versions[gone]++;
        foreach (var number in _around[gone])
        {
            var (a, b, c) = _triangles[number];
            if (a == kept || b == kept || c == kept)
            {
                _isGone[number] = true;
                foreach (var corner in (ReadOnlySpan<int>)[a, b, c])
                {
                    if (corner != gone)
                        _around[corner].Remove(number);
                }

                continue;
            }

            _triangles[number] = (a == gone ? kept : a, b == gone ? kept : b, c == gone ? kept : c);
            _around[kept].Add(number);
        }

        _around[gone].Clear();
        _left += VisibleAround(kept);
        FindNeighbours(kept, _firstNeighbours);
        _firstNeighbours.Sort();
        foreach (var neighbour in _firstNeighbours)
            Offer(Math.Min(kept, neighbour), Math.Max(kept, neighbour));
    }

    /// <summary>Notes the edges that have another part's inside on one side only.</summary>
    private void DrawBorders()
    {
        var sides = new Dictionary<(int, int), bool>();
        for (var i = 0; i < _triangles.Length; i++)
        {
            if (_isGone[i])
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
        DrawBorders();
        var result = new Surface();
        var numbers = new int[_points.Count];
        Array.Fill(numbers, -1);
        for (var i = 0; i < _triangles.Length; i++)
        {
            var (a, b, c) = _triangles[i];
            if (!_isGone[i] && CanBeSeen(i))
                result.Triangles.Add((NumberOf(a), NumberOf(b), NumberOf(c)));
        }

        return result;

        int NumberOf(int point)
        {
            if (numbers[point] < 0)
            {
                numbers[point] = result.Points.Count;
                result.Points.Add(_points[point]);
            }

            return numbers[point];
        }
    }

    private readonly record struct Edge(int First, int Last, int FirstVersion, int LastVersion, Vector3 Between);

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
