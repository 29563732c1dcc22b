using System;
using System.Collections.Generic;
using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.ExceptionServices;
using System.Runtime.Intrinsics;
using System.Threading;

namespace GameEngine;

/// <summary>Removes back-facing and off-screen triangles from the meshes of a draw list, and whole meshes that UI panels hide.</summary>
/// <remarks>
/// That is more than half of all triangles, and a software renderer would take about twice as long to reject them itself. The work is done on
/// another thread while the main thread draws the shadow map. The innermost loops are optimised at their first call, because the code that is
/// compiled in advance takes five times as long.
/// </remarks>
internal sealed class TriangleCuller : IThreadPoolWorkItem
{
    /// <summary>The number of vertices from which a mesh is culled. Smaller ones are always drawn completely.</summary>
    private const int MinVertices = 64;

    private readonly ManualResetEventSlim _isDone = new(true);
    private readonly List<Vector4> _hiddenAreas = [];
    private DrawList _list = null!;
    private Matrix4x4 _toClip;
    private Exception? _failure;

    /// <summary>Whether a started job waits for a thread. Whoever clears it does the job, except for <see cref="Start"/>, which replaces it.</summary>
    private bool _isWaiting;

    private int[] _indices = new int[1 << 16];
    private int _count;
    private ClipVertex[] _vertices = new ClipVertex[4096];
    private Matrix4x4[] _bones = new Matrix4x4[256];

    /// <summary>Starts to cull the meshes of a pass.</summary>
    /// <remarks>
    /// Until <see cref="Finish"/> returns, the pass's list may get no other items, and only <see cref="DrawItem.IsBeyondShadows"/> of them may change.
    /// </remarks>
    public void Start(CameraPass pass)
    {
        // Wait for the last job, because an exception may have prevented the call of Finish.
        if (!Interlocked.Exchange(ref _isWaiting, false))
            _isDone.Wait();
        _list = pass.List;
        _toClip = pass.View.ToClip;
        _hiddenAreas.Clear();
        foreach (var hidden in pass.HiddenAreas)
            _hiddenAreas.Add(ToDeviceCoordinates(hidden, pass.Area));
        _failure = null;
        _isDone.Reset();
        Volatile.Write(ref _isWaiting, true);
        ThreadPool.UnsafeQueueUserWorkItem(this, preferLocal: false);
    }

    /// <summary>Waits until all meshes have been culled, or does so itself if no worker thread has begun yet.</summary>
    /// <returns>Three indices for each remaining triangle. Each item has its range of them. They are valid until the next start.</returns>
    public ReadOnlySpan<int> Finish()
    {
        Execute();
        _isDone.Wait();
        if (_failure != null)
            ExceptionDispatchInfo.Throw(_failure);
        return _indices.AsSpan(0, _count);
    }

    /// <summary>Does the job unless another thread has taken it.</summary>
    public void Execute()
    {
        if (!Interlocked.Exchange(ref _isWaiting, false))
            return;
        try
        {
            Cull(_list, _toClip);
        }
        catch (Exception exception)
        {
            _failure = exception;
        }

        _isDone.Set();
    }

    private void Cull(DrawList list, in Matrix4x4 toClip)
    {
        _count = 0;
        var isHidden = false;
        (Mesh? Mesh, int FirstBone, Matrix4x4 ToWorld) transformed = default;
        for (var i = 0; i < list.Count; i++)
        {
            ref var item = ref list.Item(i);
            if (item.Mesh is not { Positions.Length: >= MinVertices } mesh || !item.Material.Shader.Kind.MayBeCulled)
                continue;
            // The submeshes of a renderer follow one another, and share their vertices.
            var current = (mesh, item.FirstBone, item.ToWorld);
            if (transformed != current)
            {
                transformed = current;
                TransformVertices(item, mesh, list.Bones, toClip);
                isHidden = IsHidden(_vertices.AsSpan(0, mesh.Positions.Length));
            }

            item.FirstCulledIndex = _count;
            if (isHidden)
                continue;
            CullTriangles(mesh.Triangles[item.Submesh], item.IsMirrored ? -1 : 1);
            item.CulledIndexCount = _count - item.FirstCulledIndex;
        }
    }

    /// <summary>Converts the edges of an area of the target to normalised device coordinates: left, bottom, right and top.</summary>
    private static Vector4 ToDeviceCoordinates(PixelArea area, PixelArea viewport)
    {
        var edges = new Vector4(area.X - viewport.X, area.Y - viewport.Y, area.Right - viewport.X, area.Top - viewport.Y);
        return edges * 2 / new Vector4(viewport.Width, viewport.Height, viewport.Width, viewport.Height) - Vector4.One;
    }

    /// <summary>Whether one of the hidden areas contains all vertices.</summary>
    private bool IsHidden(ReadOnlySpan<ClipVertex> vertices)
    {
        foreach (var area in _hiddenAreas)
        {
            var hidden = 0;
            while (hidden < vertices.Length && vertices[hidden].IsWithin(area))
                hidden++;
            if (hidden == vertices.Length)
                return true;
        }

        return false;
    }

    /// <summary>Transforms the vertices of a mesh to clip space.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void TransformVertices(in DrawItem item, Mesh mesh, ReadOnlySpan<Vector4> boneRows, in Matrix4x4 toClip)
    {
        var positions = mesh.Positions;
        DrawList.Grow(ref _vertices, positions.Length);
        if (item.FirstBone >= 0 && mesh.BoneWeights.Length >= positions.Length)
        {
            TransformSkinnedVertices(mesh, boneRows[(item.FirstBone * 3)..], toClip);
            return;
        }

        var vertices = _vertices;
        var matrix = item.ToWorld * toClip;
        for (var i = 0; i < positions.Length; i++)
            vertices[i] = new ClipVertex(Vector4.Transform(positions[i], matrix));
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void TransformSkinnedVertices(Mesh mesh, ReadOnlySpan<Vector4> rows, in Matrix4x4 toClip)
    {
        DrawList.Grow(ref _bones, mesh.BindPoses.Length);
        var bones = _bones;
        var vertices = _vertices;
        var positions = mesh.Positions;
        var weights = mesh.BoneWeights;
        for (var i = 0; i < mesh.BindPoses.Length && i * 3 < rows.Length; i++)
            bones[i] = Matrix4x4.Transpose(Matrix4x4.Create(rows[i * 3], rows[i * 3 + 1], rows[i * 3 + 2], Vector4.UnitW)) * toClip;
        for (var i = 0; i < positions.Length; i++)
        {
            var position = positions[i];
            var weight = weights[i];
            vertices[i] = new ClipVertex(
                Vector4.Transform(position, bones[weight.Bone0]) * weight.Weight0 + Vector4.Transform(position, bones[weight.Bone1]) * weight.Weight1
                + Vector4.Transform(position, bones[weight.Bone2]) * weight.Weight2 + Vector4.Transform(position, bones[weight.Bone3]) * weight.Weight3);
        }
    }

    /// <summary>Adds the indices of the triangles that may be visible.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void CullTriangles(int[] triangles, float winding)
    {
        DrawList.Grow(ref _indices, _count + triangles.Length);
        var indices = _indices;
        var vertices = _vertices;
        var count = _count;
        for (var i = 0; i + 2 < triangles.Length; i += 3)
        {
            var first = triangles[i];
            var second = triangles[i + 1];
            var third = triangles[i + 2];
            ref var a = ref vertices[first];
            ref var b = ref vertices[second];
            ref var c = ref vertices[third];
            // Without the perspective division, the test also holds for triangles that reach behind the camera.
            var turn = Turn(a.Position, b.Position, c.Position) * winding;
            var isOnScreen = (a.Outside & b.Outside & c.Outside) == 0;
            // Always write the indices, and let only the count depend on the test: a branch here would often be mispredicted.
            indices[count] = first;
            indices[count + 1] = second;
            indices[count + 2] = third;
            count += 3 * ((turn < 0) & isOnScreen ? 1 : 0);
        }

        _count = count;
    }

    /// <summary>The triple product of the first position and the edges from there: negative if the triangle faces the camera.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static float Turn(Vector128<float> a, Vector128<float> b, Vector128<float> c)
    {
        var toSecond = b - a;
        var toThird = c - a;
        // The cross product with its coordinates in the order z, x, y, which saves a shuffle.
        var cross = toSecond * Vector128.Shuffle(toThird, Vector128.Create(1, 2, 0, 3)) - Vector128.Shuffle(toSecond, Vector128.Create(1, 2, 0, 3)) * toThird;
        var product = cross * Vector128.Shuffle(a, Vector128.Create(2, 0, 1, 3));
        return product[0] + product[1] + product[2];
    }

    /// <summary>A vertex in clip space.</summary>
    private readonly struct ClipVertex
    {
        public ClipVertex(Vector4 clip)
        {
            var position = clip.AsVector128();
            var distances = Vector128.Shuffle(position, Vector128.Create(0, 1, 0, 1)) * Vector128.Create(1f, 1, -1, -1);
            Position = Vector128.Shuffle(position, Vector128.Create(0, 1, 3, 3));
            Outside = Vector128.GreaterThan(distances, Vector128.Create(clip.W)).ExtractMostSignificantBits();
        }

        /// <summary>The x, y and w coordinates, and w again.</summary>
        public Vector128<float> Position { get; }

        /// <summary>One bit for each edge of the viewport beyond which the vertex lies: right, top, left and bottom.</summary>
        public uint Outside { get; }

        /// <summary>Whether the vertex is in front of the camera and inside an area.</summary>
        /// <param name="area">The left, bottom, right and top edge, in normalised device coordinates.</param>
        public bool IsWithin(Vector4 area)
        {
            var w = Position[2];
            return w > 0
                && Position[0] >= area.X * w && Position[1] >= area.Y * w
                && Position[0] <= area.Z * w && Position[1] <= area.W * w;
        }
    }
}
