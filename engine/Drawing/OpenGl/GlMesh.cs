/*
 * Copies a mesh's vertices and indices to GPU buffers when needed, and draws ranges of them. Both
 * Draw methods go through Bind, which compares the mesh's version with the one uploaded last and
 * refills the buffers only when they differ. The vertex array remembers the attribute layout, so
 * an unchanged mesh costs no more than binding and drawing. An instance must stay with one mesh,
 * since the version alone decides whether its buffers are current.
 */
using System;
using System.Buffers;
using System.Numerics;
using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace GameEngine;

/// <summary>The GPU copy of a mesh.</summary>
/// <remarks>
/// There are only two vertex layouts, with and without bones, because a software renderer compiles every vertex shader again for each layout.
/// </remarks>
internal sealed unsafe class GlMesh(GL gl, GlRetired retired)
{
    private readonly uint _array = gl.GenVertexArray();
    private readonly uint _vertices = gl.GenBuffer();
    private readonly uint _indices = gl.GenBuffer();

    /// <summary>The position of each submesh in the index buffer.</summary>
    private int[] _firstIndices = [];

    private int _version = -1;

    /// <summary>
    /// Finalizers run on a thread of the runtime, where the OpenGL context is not current, so the
    /// names are handed to the retired list instead of being deleted here.
    /// </summary>
    ~GlMesh()
    {
        retired.VertexArray(_array);
        retired.Buffer(_vertices);
        retired.Buffer(_indices);
    }

    /// <summary>Draws a range of a submesh's indices with the current state.</summary>
    public void Draw(Mesh mesh, int submesh, int first, int count)
    {
        // Bind comes first because an upload also fills _firstIndices, which is empty until then.
        // A submesh beyond its end draws nothing.
        Bind(mesh);
        if (submesh < _firstIndices.Length)
            DrawIndexed(_indices, _firstIndices[submesh] + first, count);
    }

    /// <summary>Draws the mesh's vertices with a range of another index buffer.</summary>
    public void Draw(Mesh mesh, uint indexBuffer, int first, int count)
    {
        Bind(mesh);
        DrawIndexed(indexBuffer, first, count);
    }

    private void Bind(Mesh mesh)
    {
        gl.BindVertexArray(_array);
        if (_version != mesh.Version)
            Upload(mesh);
    }

    private void DrawIndexed(uint indexBuffer, int first, int count)
    {
        // The index buffer binding is part of the vertex array's state. It is set for each draw,
        // because the previous one may have left another index buffer there.
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, indexBuffer);
        if (count > 0)
            gl.DrawElements(PrimitiveType.Triangles, (uint)count, DrawElementsType.UnsignedInt, (void*)(first * sizeof(int)));
    }

    private void Upload(Mesh mesh)
    {
        _version = mesh.Version;
        var hasBones = mesh.BoneWeights.Length > 0;
        var stride = sizeof(Vertex) + (hasBones ? sizeof(Skin) : 0);
        // The pool may return a longer array than requested, so the upload below passes just the
        // filled part. BufferData copies the bytes, after which the array can go back.
        var bytes = ArrayPool<byte>.Shared.Rent(stride * mesh.Positions.Length);
        for (var i = 0; i < mesh.Positions.Length; i++)
        {
            MemoryMarshal.Write(bytes.AsSpan(i * stride), VertexOf(mesh, i));
            if (hasBones)
                MemoryMarshal.Write(bytes.AsSpan(i * stride + sizeof(Vertex)), SkinOf(At(mesh.BoneWeights, i, new BoneWeight(0, 1))));
        }

        gl.BindBuffer(BufferTargetARB.ArrayBuffer, _vertices);
        gl.BufferData<byte>(BufferTargetARB.ArrayBuffer, bytes.AsSpan(0, stride * mesh.Positions.Length), BufferUsageARB.StaticDraw);
        ArrayPool<byte>.Shared.Return(bytes);
        DescribeVertices((uint)stride, hasBones);
        UploadIndices(mesh);
    }

    /// <summary>
    /// Records the layout in the bound vertex array, reading from the buffer bound to ArrayBuffer,
    /// so Upload must bind both before. The offsets are 0 for the position, 12 for the normal, 24
    /// and 32 for the texture coordinates and 40 for the colour. Bone indices follow at 48 and
    /// weights at 56.
    /// </summary>
    private void DescribeVertices(uint stride, bool hasBones)
    {
        var offset = 0;
        AddFloats(GlAttributes.Position, 3);
        AddFloats(GlAttributes.Normal, 3);
        AddFloats(GlAttributes.Uv, 2);
        AddFloats(GlAttributes.SecondUv, 2);
        gl.EnableVertexAttribArray(GlAttributes.MeshColor);
        gl.VertexAttribPointer(GlAttributes.MeshColor, 4, VertexAttribPointerType.UnsignedShort, true, stride, (void*)offset);
        if (!hasBones)
        {
            // The vertex array may still have these enabled from an earlier version of the mesh
            // that had bones.
            gl.DisableVertexAttribArray(GlAttributes.BoneIndices);
            gl.DisableVertexAttribArray(GlAttributes.BoneWeights);
            return;
        }

        gl.EnableVertexAttribArray(GlAttributes.BoneIndices);
        gl.VertexAttribIPointer(GlAttributes.BoneIndices, 4, VertexAttribIType.UnsignedShort, stride, (void*)sizeof(Vertex));
        offset = sizeof(Vertex) + sizeof(ulong);
        AddFloats(GlAttributes.BoneWeights, 4);

        void AddFloats(uint location, int count)
        {
            gl.EnableVertexAttribArray(location);
            gl.VertexAttribPointer(location, count, VertexAttribPointerType.Float, false, stride, (void*)offset);
            offset += count * sizeof(float);
        }
    }

    private void UploadIndices(Mesh mesh)
    {
        if (_firstIndices.Length != mesh.Triangles.Length)
            _firstIndices = new int[mesh.Triangles.Length];
        // Puts the submeshes one after another in a single buffer. Lengths of 6, 0 and 3 give the
        // starts 0, 6 and 6 and a count of 9.
        var count = 0;
        for (var i = 0; i < _firstIndices.Length; i++)
        {
            _firstIndices[i] = count;
            count += mesh.Triangles[i].Length;
        }

        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, _indices);
        gl.BufferData(BufferTargetARB.ElementArrayBuffer, (nuint)(count * sizeof(int)), null, BufferUsageARB.StaticDraw);
        for (var i = 0; i < _firstIndices.Length; i++)
            gl.BufferSubData<int>(BufferTargetARB.ElementArrayBuffer, _firstIndices[i] * sizeof(int), mesh.Triangles[i]);
    }

    private static Vertex VertexOf(Mesh mesh, int index) => new(
        mesh.Positions[index],
        At(mesh.Normals, index, Vector3.UnitY),
        At(mesh.Uvs, index, Vector2.Zero),
        At(mesh.SecondUvs, index, Vector2.Zero),
        SixteenBits(At(mesh.Colors, index, Color.White)));

    private static Skin SkinOf(BoneWeight weight) => new(
        weight.Bone0 | (ulong)weight.Bone1 << 16 | (ulong)weight.Bone2 << 32 | (ulong)weight.Bone3 << 48,
        new Vector4(weight.Weight0, weight.Weight1, weight.Weight2, weight.Weight3));

    /// <summary>
    /// Covers optional arrays that are empty or shorter than the positions.
    /// </summary>
    private static T At<T>(T[] values, int index, T fallback) => index < values.Length ? values[index] : fallback;

    // Vertex colours can select a region of an atlas, and eight bits would not hit its texels exactly.
    private static ulong SixteenBits(Color color) => Channel(color.R) | Channel(color.G) << 16 | Channel(color.B) << 32 | Channel(color.A) << 48;

    /// <summary>
    /// Adding 0.5 makes the cast round to the nearest step: 0.5 gives 32768 and 1 gives 65535.
    /// Clamping keeps a channel within its 16 bits, so that it can't spill into the next one.
    /// </summary>
    private static ulong Channel(float value) => (ulong)(Math.Clamp(value, 0, 1) * ushort.MaxValue + 0.5f);

    [StructLayout(LayoutKind.Sequential, Pack = 4)]
    private readonly record struct Vertex(Vector3 Position, Vector3 Normal, Vector2 Uv, Vector2 SecondUv, ulong Color);

    [StructLayout(LayoutKind.Sequential, Pack = 4)]
    private readonly record struct Skin(ulong BoneIndices, Vector4 Weights);
}
