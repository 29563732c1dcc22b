using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;

namespace WrenfoldTools.Models;

/// <summary>Takes triangles out of a surface where they are missed least, by drawing the ends of short edges together.</summary>
internal sealed class Simplifier
{
    /// <summary>Borders between colours would fray first, so an edge near another part costs this much more.</summary>
    private const double BorderCost = 12;

    /// <summary>Nobody sees how the hidden side looks.</summary>
    private const double HiddenCost = 1e-4;

    private readonly Model _model;
    private readonly Part _part;
    private readonly IReadOnlyList<Part> _others;
    private readonly List<Vector3> _points;
    private readonly (int A, int B, int C)[] _triangles;
    private readonly bool[] _isGone;
    private readonly List<int>[] _around;
    private readonly Quadric[] _errors;
    private readonly int[] _versions;
    private readonly bool[] _isHidden;
    private readonly PriorityQueue<Edge, (double Cost, int First, int Last)> _edges = new();
    private int _left;

    private Simplifier(Surface surface, Part part, Model model)
    {
        _model = model;
        _part = part;
        _others = [.. model.Parts.Where(other => other != part)];
        _points = surface.Points;
        _triangles = [.. surface.Triangles];
        _left = _triangles.Length;
        _isGone = new bool[_triangles.Length];
        _around = new List<int>[_points.Count];
        _errors = new Quadric[_points.Count];
        _versions = new int[_points.Count];
        _isHidden = new bool[_points.Count];
        for (var i = 0; i < _around.Length; i++)
        {
            _around[i] = new List<int>(8);
            _isHidden[i] = model.Hides(_points[i], part);
        }

        for (var i = 0; i < _triangles.Length; i++)
            AddTriangle(i);
    }

    public static Surface Simplify(Surface surface, Part part, Model model)
    {
        var simplifier = new Simplifier(surface, part, model);
        simplifier.Run();
        return simplifier.Result();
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

    private void Run()
    {
        foreach (var (a, b, c) in _triangles)
        {
            // In a closed surface each edge is met once in either direction.
            if (a < b)
                Offer(a, b);
            if (b < c)
                Offer(b, c);
            if (c < a)
                Offer(c, a);
        }

        while (_left > _part.Triangles && _edges.TryDequeue(out var edge, out _))
        {
            if (_versions[edge.First] == edge.FirstVersion && _versions[edge.Last] == edge.LastVersion && MayCollapse(edge))
                Collapse(edge);
        }
    }

    private void Offer(int first, int last)
    {
        var between = _part.OntoSurface((_points[first] + _points[last]) / 2);
        var length = Vector3.DistanceSquared(_points[first], _points[last]);
        var cost = (_errors[first] + _errors[last]).At(between) + 1e-6 * length;
        if (AreNeighboursHidden(first) && AreNeighboursHidden(last))
            cost *= HiddenCost;
        else if (IsAtBorder(between))
            cost = cost * BorderCost + 2e-6 * length;
        _edges.Enqueue(new Edge(first, last, _versions[first], _versions[last], between), (cost, first, last));
    }

    private bool AreNeighboursHidden(int point)
    {
        foreach (var number in _around[point])
        {
            var (a, b, c) = _triangles[number];
            if (!_isHidden[a] || !_isHidden[b] || !_isHidden[c])
                return false;
        }

        return true;
    }

    private bool IsAtBorder(Vector3 place)
    {
        foreach (var other in _others)
        {
            if (MathF.Abs(other.Distance(place)) < _part.Grid * 1.2f)
                return true;
        }

        return false;
    }

    private bool MayCollapse(Edge edge)
    {
        // Other than two common neighbours: the surface would be pinched.
        var common = Neighbours(edge.First);
        common.IntersectWith(Neighbours(edge.Last));
        return common.Count == 2 && !Flips(edge.First, edge.Last, edge.Between) && !Flips(edge.Last, edge.First, edge.Between);
    }

    private HashSet<int> Neighbours(int point)
    {
        var found = new HashSet<int>();
        foreach (var number in _around[point])
        {
            var (a, b, c) = _triangles[number];
            found.Add(a);
            found.Add(b);
            found.Add(c);
        }

        found.Remove(point);
        return found;
    }

    private bool Flips(int point, int partner, Vector3 moved)
    {
        foreach (var number in _around[point])
        {
            var (a, b, c) = _triangles[number];
            if (a == partner || b == partner || c == partner)
                continue;
            var before = Vector3.Cross(_points[b] - _points[a], _points[c] - _points[a]);
            var (p, q, r) = (a == point ? moved : _points[a], b == point ? moved : _points[b], c == point ? moved : _points[c]);
            var after = Vector3.Cross(q - p, r - p);
            if (Vector3.Dot(before, after) < 0.2f * before.Length() * after.Length())
                return true;
        }

        return false;
    }

    private void Collapse(Edge edge)
    {
        var (kept, gone) = (edge.First, edge.Last);
        _points[kept] = edge.Between;
        _isHidden[kept] = _model.Hides(edge.Between, _part);
        _errors[kept] += _errors[gone];
        _versions[kept]++;
        _versions[gone]++;
        foreach (var number in _around[gone])
        {
            var (a, b, c) = _triangles[number];
            if (a == kept || b == kept || c == kept)
            {
                _isGone[number] = true;
                _left--;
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
        foreach (var neighbour in Neighbours(kept).Order())
            Offer(Math.Min(kept, neighbour), Math.Max(kept, neighbour));
    }

    private Surface Result()
    {
        var result = new Surface();
        var numbers = new int[_points.Count];
        Array.Fill(numbers, -1);
        for (var i = 0; i < _triangles.Length; i++)
        {
            var (a, b, c) = _triangles[i];
            if (!_isGone[i])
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
}
