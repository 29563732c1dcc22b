using System;
using System.Collections.Generic;
using System.Numerics;
using System.Runtime.Intrinsics;

namespace WrenfoldTools.Models;

/// <summary>Meshes the surface of a part with the surface nets algorithm.</summary>
/// <remarks>Each grid cell through which the surface passes gets a point, and neighbouring points are connected.</remarks>
internal sealed class SurfaceNet
{
    /// <summary>The number of cells along each side of a block. Blocks far from the surface are measured only once.</summary>
    private const int BlockSize = 6;

    /// <summary>The edges of a cell.</summary>
    private static readonly (Vector3 From, Vector3 To)[] Edges =
    [
        (new(0, 0, 0), new(1, 0, 0)), (new(0, 1, 0), new(1, 1, 0)), (new(0, 0, 1), new(1, 0, 1)), (new(0, 1, 1), new(1, 1, 1)),
        (new(0, 0, 0), new(0, 1, 0)), (new(1, 0, 0), new(1, 1, 0)), (new(0, 0, 1), new(0, 1, 1)), (new(1, 0, 1), new(1, 1, 1)),
        (new(0, 0, 0), new(0, 0, 1)), (new(1, 0, 0), new(1, 0, 1)), (new(0, 1, 0), new(0, 1, 1)), (new(1, 1, 0), new(1, 1, 1)),
    ];

    private readonly Part _part;
    private readonly Vector3 _origin;
    private readonly int _width;
    private readonly int _height;
    private readonly int _depth;

    private readonly int _blocksWide;
    private readonly int _blocksHigh;

    /// <summary>The signed distance of each block from the surface; null for a block that is near it.</summary>
    private readonly float?[] _blocks;

    /// <summary>The signed distance of each grid point from the surface, except in blocks that are surrounded by others on the same side.</summary>
    private readonly float[] _distances;

    /// <summary>The index of the surface's point in each cell that the surface passes through.</summary>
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
            // A smooth transition between two shapes bulges by up to a quarter of its width.
            var margin = new Vector3(shape.Reach + part.Grid * 2 + shape.Soft / 4);
            low = Vector3.Min(low, shape.Centre - margin);
            high = Vector3.Max(high, shape.Centre + margin);
        }

        _origin = low;
        var cells = (high - low) / part.Grid;
        _width = (int)cells.X + 2;
        _height = (int)cells.Y + 2;
        _depth = (int)cells.Z + 2;
        _blocksWide = (_width - 1) / BlockSize + 1;
        _blocksHigh = (_height - 1) / BlockSize + 1;
        _blocks = new float?[BlockOf(_width - 1, _height - 1, _depth - 1) + 1];
        // Most of a large grid is far from the surface and never used.
        _distances = GC.AllocateUninitializedArray<float>(checked(_width * _height * _depth));
        _points = GC.AllocateUninitializedArray<int>(_distances.Length);
    }

    public static Surface Of(Part part)
    {
        var net = new SurfaceNet(part);
        net.MeasureDistances();
        net.AddPoints();
        net.AddTriangles();
        var points = net._surface.Points;
        for (var i = 0; i < points.Count; i++)
            points[i] = part.OntoSurface(points[i]);
        return net._surface;
    }

    private int IndexOf(int x, int y, int z) => (z * _height + y) * _width + x;

    private int BlockOf(int x, int y, int z) => (z / BlockSize * _blocksHigh + y / BlockSize) * _blocksWide + x / BlockSize;

    private void MeasureDistances()
    {
        // Greater than half a block's diagonal, because the distance to a stretched shape is only an approximation.
        const float FarInBlocks = 1.4f;
        var far = BlockSize * _part.Grid * FarInBlocks;
        for (var z = 0; z < _depth; z += BlockSize)
            for (var y = 0; y < _height; y += BlockSize)
                for (var x = 0; x < _width; x += BlockSize)
                {
                    var distance = _part.Distance(_origin + (new Vector3(x, y, z) + new Vector3(BlockSize / 2f)) * _part.Grid);
                    _blocks[BlockOf(x, y, z)] = MathF.Abs(distance) > far ? distance : null;
                }

        for (var z = 0; z < _depth; z += BlockSize)
            for (var y = 0; y < _height; y += BlockSize)
                for (var x = 0; x < _width; x += BlockSize)
                {
                    if (IsNearSurface(x - BlockSize, y - BlockSize, z - BlockSize, blocks: 3))
                        MeasureBlock(x, y, z, _blocks[BlockOf(x, y, z)]);
                }
    }

    /// <summary>Whether the surface can pass through a cube of blocks: one of them is near it, or not all are on the same side.</summary>
    /// <param name="blocks">The number of blocks along each side of the cube. Those outside the grid do not count.</param>
    private bool IsNearSurface(int x, int y, int z, int blocks)
    {
        bool? isInside = null;
        var size = blocks * BlockSize;
        for (var k = Math.Max(z, 0); k < Math.Min(z + size, _depth); k += BlockSize)
            for (var j = Math.Max(y, 0); j < Math.Min(y + size, _height); j += BlockSize)
                for (var i = Math.Max(x, 0); i < Math.Min(x + size, _width); i += BlockSize)
                {
                    if (_blocks[BlockOf(i, j, k)] is not { } distance)
                        return true;
                    isInside ??= distance < 0;
                    if (isInside != distance < 0)
                        return true;
                }

        return false;
    }

    /// <summary>The cells in all blocks through which the surface can pass, in the order of their indices.</summary>
    private IEnumerable<(int X, int Y, int Z)> CellsNearSurface()
    {
        // A cell at the end of a block has corners in the next ones.
        var isNear = new bool[_blocks.Length];
        for (var z = 0; z < _depth; z += BlockSize)
            for (var y = 0; y < _height; y += BlockSize)
                for (var x = 0; x < _width; x += BlockSize)
                    isNear[BlockOf(x, y, z)] = IsNearSurface(x, y, z, blocks: 2);
        for (var z = 0; z < _depth - 1; z++)
            for (var y = 0; y < _height - 1; y++)
                for (var start = 0; start < _width - 1; start += BlockSize)
                {
                    if (!isNear[BlockOf(start, y, z)])
                        continue;
                    for (var x = start; x < Math.Min(start + BlockSize, _width - 1); x++)
                        yield return (x, y, z);
                }
    }

    /// <param name="distance">The distance of the whole block; null to measure each of its points.</param>
    private void MeasureBlock(int x, int y, int z, float? distance)
    {
        var width = Math.Min(BlockSize, _width - x);
        for (var k = z; k < Math.Min(z + BlockSize, _depth); k++)
            for (var j = y; j < Math.Min(y + BlockSize, _height); j++)
            {
                var row = _distances.AsSpan(IndexOf(x, j, k), width);
                if (distance is { } ofBlock)
                    row.Fill(ofBlock);
                else
                    MeasureRow(x, j, k, row);
            }
    }

    private void MeasureRow(int x, int y, int z, Span<float> row)
    {
        var columns = Vector256.CreateSequence((float)x, 1);
        var points = new Vectors8(columns * _part.Grid, Vector256.Create(y * _part.Grid), Vector256.Create(z * _part.Grid)) + _origin;
        var distances = _part.Distances(points);
        for (var i = 0; i < row.Length; i++)
            row[i] = distances[i];
    }

    /// <summary>Adds a point in each cell that the surface passes through: the mean of its intersections with the cell's edges.</summary>
    private void AddPoints()
    {
        foreach (var (x, y, z) in CellsNearSurface())
        {
            if (!IsCut(x, y, z))
                continue;
            var sum = Vector3.Zero;
            var count = 0;
            foreach (var (from, to) in Edges)
            {
                var first = _distances[IndexOf(x + (int)from.X, y + (int)from.Y, z + (int)from.Z)];
                var last = _distances[IndexOf(x + (int)to.X, y + (int)to.Y, z + (int)to.Z)];
                if (first < 0 == last < 0)
                    continue;
                sum += Vector3.Lerp(from, to, first / (first - last));
                count++;
            }

            _points[IndexOf(x, y, z)] = _surface.Points.Count;
            _surface.Points.Add(_origin + (new Vector3(x, y, z) + sum / count) * _part.Grid);
        }
    }

    /// <summary>Whether the surface passes through a cell: some of its corners are inside and some are not.</summary>
    private bool IsCut(int x, int y, int z)
    {
        var front = IndexOf(x, y, z);
        var back = IndexOf(x, y, z + 1);
        var insideCount = InsideCount(front) + InsideCount(front + _width) + InsideCount(back) + InsideCount(back + _width);
        return insideCount is > 0 and < 8;
    }

    /// <summary>Counts how many of a grid point and its neighbour along x are inside the part.</summary>
    private int InsideCount(int index) => (_distances[index] < 0 ? 1 : 0) + (_distances[index + 1] < 0 ? 1 : 0);

    /// <summary>Connects the points of the four cells around each grid edge that the surface crosses.</summary>
    private void AddTriangles()
    {
        foreach (var (x, y, z) in CellsNearSurface())
        {
            if (x == 0 || y == 0 || z == 0)
                continue;
            var isInside = _distances[IndexOf(x, y, z)] < 0;
            if (isInside != _distances[IndexOf(x + 1, y, z)] < 0)
                AddSquare(IndexOf(x, y - 1, z - 1), IndexOf(x, y, z - 1), IndexOf(x, y, z), IndexOf(x, y - 1, z), isInside);
            if (isInside != _distances[IndexOf(x, y + 1, z)] < 0)
                AddSquare(IndexOf(x - 1, y, z - 1), IndexOf(x - 1, y, z), IndexOf(x, y, z), IndexOf(x, y, z - 1), isInside);
            if (isInside != _distances[IndexOf(x, y, z + 1)] < 0)
                AddSquare(IndexOf(x - 1, y - 1, z), IndexOf(x, y - 1, z), IndexOf(x, y, z), IndexOf(x - 1, y, z), isInside);
        }
    }

    /// <param name="isInside">Whether the edge leads out of the part. Otherwise the corners are added in reverse order.</param>
    private void AddSquare(int a, int b, int c, int d, bool isInside)
    {
        if (!isInside)
            (b, d) = (d, b);
        _surface.Triangles.Add((_points[a], _points[b], _points[c]));
        _surface.Triangles.Add((_points[a], _points[c], _points[d]));
    }
}
