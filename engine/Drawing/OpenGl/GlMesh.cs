using System;
using System.Numerics;
using Silk.NET.OpenGL;

namespace GameEngine;

/// <summary>The graphics card's copy of a mesh.</summary>
internal sealed unsafe class GlMesh(GL gl, GlRetired retired)
{
    private readonly uint _array = gl.GenVertexArray();
    private readonly uint _vertices = gl.GenBuffer();
    private readonly uint _triangles = gl.GenBuffer();
    private (int First, int Count)[] _submeshes = [];
    private int _version = -1;

    ~GlMesh()
    {
        retired.VertexArray(_array);
        retired.Buffer(_vertices);
        retired.Buffer(_triangles);
    }

    /// <summary>Draws one submesh in the way that is set.</summary>
    public void Draw(Mesh mesh, int submesh)
    {
        Bind(mesh);
        if (submesh < _submeshes.Length)
            DrawCorners(_triangles, _submeshes[submesh].First, _submeshes[submesh].Count);
    }

    /// <summary>Draws the triangles whose vertex numbers stand in a part of another buffer.</summary>
    public void Draw(Mesh mesh, uint corners, int first, int count)
    {
        Bind(mesh);
        DrawCorners(corners, first, count);
    }

    private void Bind(Mesh mesh)
    {
        gl.BindVertexArray(_array);
        if (_version != mesh.Version)
            Upload(mesh);
    }

    private void DrawCorners(uint corners, int first, int count)
    {
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, corners);
        if (count > 0)
            gl.DrawElements(PrimitiveType.Triangles, (uint)count, DrawElementsType.UnsignedInt, (void*)(first * 4));
    }

    private void Upload(Mesh mesh)
    {
        _version = mesh.Version;
        var count = mesh.Positions.Length;
        var layout = new Layout(count);
        var normals = layout.Add(0 < mesh.Normals.Length, 12);
        var uvs = layout.Add(0 < mesh.Uvs.Length, 8);
        var seconds = layout.Add(0 < mesh.SecondUvs.Length, 8);
        var colors = layout.Add(0 < mesh.Colors.Length, 8);
        var bones = layout.Add(0 < mesh.BoneWeights.Length, 8);
        var shares = layout.Add(0 < mesh.BoneWeights.Length, 16);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, _vertices);
        gl.BufferData(BufferTargetARB.ArrayBuffer, (nuint)layout.Size, null, BufferUsageARB.StaticDraw);

        Write<Vector3>(0, mesh.Positions, 0, count, 3, VertexAttribPointerType.Float);
        Write<Vector3>(1, mesh.Normals, normals, count, 3, VertexAttribPointerType.Float);
        Write<Vector2>(2, mesh.Uvs, uvs, count, 2, VertexAttribPointerType.Float);
        Write<Vector2>(5, mesh.SecondUvs, seconds, count, 2, VertexAttribPointerType.Float);
        // Colours may name parts of an atlas: eight bits would miss its pixels.
        Write<ulong>(8, Array.ConvertAll(mesh.Colors, SixteenBits), colors, count, 4, VertexAttribPointerType.UnsignedShort);
        Write<ulong>(6, Array.ConvertAll(mesh.BoneWeights, Numbers), bones, count, 4, VertexAttribPointerType.UnsignedShort);
        Write<Vector4>(7, Array.ConvertAll(mesh.BoneWeights, Shares), shares, count, 4, VertexAttribPointerType.Float);
        WriteTriangles(mesh);
    }

    private void Write<T>(uint index, ReadOnlySpan<T> values, int offset, int count, int channels, VertexAttribPointerType type) where T : unmanaged
    {
        values = values[..Math.Min(values.Length, count)];
        if (offset < 0 || values.Length == 0)
        {
            gl.DisableVertexAttribArray(index);
            return;
        }

        gl.BufferSubData(BufferTargetARB.ArrayBuffer, offset, values);
        gl.EnableVertexAttribArray(index);
        if (index == 6)
            gl.VertexAttribIPointer(index, channels, VertexAttribIType.UnsignedShort, (uint)sizeof(T), (void*)offset);
        else
            gl.VertexAttribPointer(index, channels, type, type == VertexAttribPointerType.UnsignedShort, (uint)sizeof(T), (void*)offset);
    }

    private void WriteTriangles(Mesh mesh)
    {
        _submeshes = new (int, int)[mesh.Triangles.Length];
        var count = 0;
        for (var i = 0; i < _submeshes.Length; i++)
        {
            _submeshes[i] = (count, mesh.Triangles[i].Length);
            count += mesh.Triangles[i].Length;
        }

        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, _triangles);
        gl.BufferData(BufferTargetARB.ElementArrayBuffer, (nuint)(count * 4), null, BufferUsageARB.StaticDraw);
        for (var i = 0; i < _submeshes.Length; i++)
            gl.BufferSubData<int>(BufferTargetARB.ElementArrayBuffer, _submeshes[i].First * 4, mesh.Triangles[i]);
    }

    private static ulong SixteenBits(Color color) =>
        Channel(color.R) | Channel(color.G) << 16 | Channel(color.B) << 32 | Channel(color.A) << 48;

    private static ulong Channel(float value) => (ulong)(Math.Clamp(value, 0, 1) * 65535 + 0.5f);

    private static ulong Numbers(BoneWeight weight) =>
        weight.Bone0 | (ulong)weight.Bone1 << 16 | (ulong)weight.Bone2 << 32 | (ulong)weight.Bone3 << 48;

    private static Vector4 Shares(BoneWeight weight) => new(weight.Weight0, weight.Weight1, weight.Weight2, weight.Weight3);

    /// <summary>Places one list of values after the other in the buffer.</summary>
    private struct Layout(int count)
    {
        public int Size { get; private set; } = count * 12;

        public int Add(bool isThere, int size)
        {
            if (!isThere)
                return -1;
            var offset = Size;
            Size += count * size;
            return offset;
        }
    }
}
