using System;
using System.Numerics;

namespace WrenfoldTools.Models;

/// <summary>Finds the surface of a part: one point in each cell that it passes through, joined across the edges it cuts.</summary>
internal sealed class SurfaceNet
{
    /// <summary>Space is first looked at in blocks of so many cells; most of them are far from the surface.</summary>
    private const int Block = 6;

    private static readonly (Vector3 From, Vector3 To)[] Edges =
    [
        (new(0, 0, 0), new(1, 0, 0)), (new(0, 1, 0), new(1, 1, 0)), (new(0, 0, 1), new(1, 0, 1)), (new(0, 1, 1), new(1, 1, 1)),
        (new(0, 0, 0), new(0, 1, 0)), (new(1, 0, 0), new(1, 1, 0)), (new(0, 0, 1), new(0, 1, 1)), (new(1, 0, 1), new(1, 1, 1)),
        (new(0, 0, 0), new(0, 0, 1)), (new(1, 0, 0), new(1, 0, 1)), (new(0, 1, 0), new(0, 1, 1)), (new(1, 1, 0), new(1, 1, 1)),
    ];

    private readonly Part _part;
    private readonly Vector3 _low;
    private readonly int _width;
    private readonly int _height;
    private readonly int _depth;
    private readonly float[] _distances;
    private readonly int[] _points;
    private readonly Surface _surface = new();

    private SurfaceNet(Part part)
    {
        _part = part;
        var low = new Vector3(float.MaxValue);
        var high = new Vector3(float.MinValue);
        foreach (var shape in part.Shapes)
        {
            if (shape.Cuts)
                continue;
            var margin = new Vector3(shape.Reach + part.Grid * 2 + shape.Soft / 4);
            low = Vector3.Min(low, shape.Centre - margin);
            high = Vector3.Max(high, shape.Centre + margin);
        }

        _low = low;
        var cells = (high - low) / part.Grid;
        _width = (int)cells.X + 2;
        _height = (int)cells.Y + 2;
        _depth = (int)cells.Z + 2;
        _distances = new float[checked(_width * _height * _depth)];
        _points = new int[_distances.Length];
    }

    public static Surface Of(Part part)
    {
        var net = new SurfaceNet(part);
        net.Measure();
        net.PlacePoints();
        net.Join();
        var points = net._surface.Points;
        for (var i = 0; i < points.Count; i++)
            points[i] = part.OntoSurface(points[i]);
        return net._surface;
    }

    private int At(int x, int y, int z) => (z * _height + y) * _width + x;

    private void Measure()
    {
        // The distance to a stretched shape is a good guess only, hence the margin.
        var far = Block * _part.Grid * 1.4f;
        for (var z = 0; z < _depth; z += Block)
            for (var y = 0; y < _height; y += Block)
                for (var x = 0; x < _width; x += Block)
                {
                    var middle = _part.Distance(_low + (new Vector3(x, y, z) + new Vector3(Block / 2f)) * _part.Grid);
                    for (var k = z; k < Math.Min(z + Block, _depth); k++)
                        for (var j = y; j < Math.Min(y + Block, _height); j++)
                            for (var i = x; i < Math.Min(x + Block, _width); i++)
                                _distances[At(i, j, k)] = MathF.Abs(middle) > far ? middle : _part.Distance(_low + new Vector3(i, j, k) * _part.Grid);
                }
    }

    private void PlacePoints()
    {
        Array.Fill(_points, -1);
        for (var z = 0; z < _depth - 1; z++)
            for (var y = 0; y < _height - 1; y++)
                for (var x = 0; x < _width - 1; x++)
                {
                    if (!IsCut(x, y, z))
                        continue;
                    var sum = Vector3.Zero;
                    var count = 0;
                    foreach (var (from, to) in Edges)
                    {
                        var first = _distances[At(x + (int)from.X, y + (int)from.Y, z + (int)from.Z)];
                        var last = _distances[At(x + (int)to.X, y + (int)to.Y, z + (int)to.Z)];
                        if (first < 0 == last < 0)
                            continue;
                        sum += Vector3.Lerp(from, to, first / (first - last));
                        count++;
                    }

                    _points[At(x, y, z)] = _surface.Points.Count;
                    _surface.Points.Add(_low + (new Vector3(x, y, z) + sum / count) * _part.Grid);
                }
    }

    /// <summary>Whether the surface passes through a cell: some of its corners are inside and some are not.</summary>
    private bool IsCut(int x, int y, int z)
    {
        var front = At(x, y, z);
        var back = At(x, y, z + 1);
        var insideCount = InsideCount(front) + InsideCount(front + _width) + InsideCount(back) + InsideCount(back + _width);
        return insideCount is > 0 and < 8;
    }

    /// <summary>How many of a grid point and its neighbour along x are inside.</summary>
    private int InsideCount(int index) => (_distances[index] < 0 ? 1 : 0) + (_distances[index + 1] < 0 ? 1 : 0);

    private void Join()
    {
        for (var z = 1; z < _depth - 1; z++)
            for (var y = 1; y < _height - 1; y++)
                for (var x = 1; x < _width - 1; x++)
                {
                    var isInside = _distances[At(x, y, z)] < 0;
                    if (isInside != _distances[At(x + 1, y, z)] < 0)
                        AddSquare(At(x, y - 1, z - 1), At(x, y, z - 1), At(x, y, z), At(x, y - 1, z), isInside);
                    if (isInside != _distances[At(x, y + 1, z)] < 0)
                        AddSquare(At(x - 1, y, z - 1), At(x - 1, y, z), At(x, y, z), At(x, y, z - 1), isInside);
                    if (isInside != _distances[At(x, y, z + 1)] < 0)
                        AddSquare(At(x - 1, y - 1, z), At(x, y - 1, z), At(x, y, z), At(x - 1, y, z), isInside);
                }
    }

    private void AddSquare(int a, int b, int c, int d, bool isForward)
    {
        if (!isForward)
            (b, d) = (d, b);
        _surface.Triangles.Add((_points[a], _points[b], _points[c]));
        _surface.Triangles.Add((_points[a], _points[c], _points[d]));
    }
}
