using System;
using System.Collections.Generic;
using System.Numerics;
using System.Runtime.InteropServices;

namespace GameEngine;

/// <summary>The items that a camera is about to draw, with their generated vertices and bone matrices.</summary>
internal sealed class DrawList
{
    /// <summary>The highest render queue of opaque items.</summary>
    private const int LastOpaqueQueue = 2500;

    /// <summary>The highest bit of a sort key. It is set for transparent items, so that they are drawn after all opaque ones.</summary>
    private const ulong AfterOpaqueItems = 1UL << 63;

    private DrawItem[] _items = new DrawItem[256];
    private Key[] _keys = new Key[256];
    private DrawVertex[] _vertices = new DrawVertex[4096];
    private DrawVertex[] _ordered = new DrawVertex[4096];
    private Vector4[] _bones = new Vector4[1024];
    private readonly List<(SpriteMask Mask, DrawItem Item)> _masks = [];
    private int _vertexCount;
    private int _boneRows;
    private Vector3 _eye;
    private Vector3 _forward;

    /// <summary>The height in pixels of one metre, for a perspective camera at a distance of one metre.</summary>
    private float _pixelsPerMetre;

    // These replace the order and clipping of items while a canvas adds a renderer that it has claimed.
    private DrawOrder? _claimedOrder;
    private DrawClip _claimedClip;

    /// <summary>Areas of the target in which this list's UI elements hide everything behind them, besides <see cref="DrawItem.OpaqueArea"/>.</summary>
    public List<HiddenArea> HiddenAreas { get; } = [];

    /// <summary>The world bounds of the renderers in the list; null if there are none.</summary>
    public Bounds? RendererBounds { get; private set; }

    public int Count { get; private set; }

    public ReadOnlySpan<Vector4> Bones => _bones.AsSpan(0, _boneRows);

    /// <summary>The vertices in the order of the sorted items.</summary>
    public ReadOnlySpan<DrawVertex> Vertices => _ordered.AsSpan(0, _vertexCount);

    /// <summary>The camera for which the list is collected.</summary>
    public Camera Camera { get; private set; } = null!;

    /// <summary>The most recently added item, for setting its further fields.</summary>
    public ref DrawItem Last => ref _items[Count - 1];

    /// <summary>The masks that apply to the sprites being drawn.</summary>
    public List<(SpriteMask Mask, DrawItem Item)> ChosenMasks { get; } = [];

    /// <summary>Whether a render queue is for opaque items, which look the same in any drawing order because of the depth test.</summary>
    public static bool IsOpaqueQueue(int queue) => queue <= LastOpaqueQueue;

    /// <summary>Whether two consecutive items can be drawn with one call.</summary>
    public static bool CanMerge(in DrawItem item, in DrawItem next) =>
        item.Mesh == null && next.Mesh == null
        && item.Material == next.Material
        && item.Texture == next.Texture
        && item.IsGlyphs == next.IsGlyphs
        && item.IsUntextured == next.IsUntextured
        && item.IgnoresDepth == next.IgnoresDepth
        && item.IsSolid == next.IsSolid
        && item.OpaqueArea.IsEmpty && next.OpaqueArea.IsEmpty
        && item.Clip == next.Clip && !item.Clip.WritesStencil
        && item.MaskUse == next.MaskUse
        // Sprite masks may apply only to some sorting orders.
        && (item.MaskUse == MaskUse.None || item.Order.SortingOrder == next.Order.SortingOrder);

    /// <summary>Enlarges an array if it is shorter than needed.</summary>
    public static void Grow<T>(ref T[] array, int needed)
    {
        if (needed > array.Length)
            Array.Resize(ref array, Math.Max(needed, array.Length * 2));
    }

    /// <summary>The largest of the three scales of a matrix.</summary>
    public static float LargestScale(in Matrix4x4 toWorld)
    {
        var x = new Vector3(toWorld.M11, toWorld.M12, toWorld.M13).LengthSquared();
        var y = new Vector3(toWorld.M21, toWorld.M22, toWorld.M23).LengthSquared();
        var z = new Vector3(toWorld.M31, toWorld.M32, toWorld.M33).LengthSquared();
        return MathF.Sqrt(MathF.Max(x, MathF.Max(y, z)));
    }

    /// <summary>Empties the list, so that nothing in it stays in memory. It can then be filled without a camera.</summary>
    public void Clear()
    {
        Camera = null!;
        _pixelsPerMetre = 0;
        Array.Clear(_items, 0, Count);
        Count = 0;
        _vertexCount = 0;
        _boneRows = 0;
        _masks.Clear();
        ChosenMasks.Clear();
        HiddenAreas.Clear();
        RendererBounds = null;
    }

    public void Begin(Camera camera)
    {
        Clear();
        Camera = camera;
        _eye = camera.Transform.Position;
        _forward = camera.Transform.Forward;
        var halfHeight = camera.Orthographic ? camera.Size : camera.HalfHeightAtOneMetre;
        _pixelsPerMetre = camera.PixelArea.Height / (halfHeight * 2);
    }

    /// <summary>The distance of a point along the camera's forward axis, for <see cref="DrawOrder.Distance"/>.</summary>
    public float Distance(Vector3 point) => Vector3.Dot(point - _eye, _forward);

    /// <summary>The height on the screen of one metre at a point; 0 if the list has no camera, as for shadows.</summary>
    public float PixelsPerMetre(Vector3 point) =>
        _pixelsPerMetre == 0 || Camera.Orthographic ? _pixelsPerMetre : _pixelsPerMetre / MathF.Max(Distance(point), Camera.NearPlane);

    /// <summary>The item at an index of the sorted list.</summary>
    public ref readonly DrawItem Sorted(int index) => ref _items[_keys[index].Item];

    public bool SamplesRenderTextures()
    {
        for (var i = 0; i < Count; i++)
        {
            if (_items[i].Texture is RenderTexture || _items[i].Material.HasRenderTexture)
                return true;
        }

        return false;
    }

    public void AddMesh(Mesh mesh, int submesh, Material material, in Matrix4x4 toWorld, DrawOrder order)
    {
        ref var item = ref Add(material, order, clip: default);
        item.Mesh = mesh;
        item.Submesh = submesh;
        item.ToWorld = toWorld;
        item.IsMirrored = toWorld.GetDeterminant() < 0;
        item.LongestEdge = mesh.LongestEdge * LargestScale(toWorld);
    }

    /// <summary>Reserves world-space vertices, three per triangle. The caller must fill them before adding anything else.</summary>
    /// <param name="texture">Replaces the material's main texture; null keeps it.</param>
    public Span<DrawVertex> AddTriangles(int vertexCount, Material material, Texture? texture, DrawOrder order, in DrawClip clip = default)
    {
        ref var item = ref Add(material, order, clip);
        item.ToWorld = Matrix4x4.Identity;
        item.FirstVertex = _vertexCount;
        item.VertexCount = vertexCount;
        item.Texture = texture;
        Grow(ref _vertices, _vertexCount + vertexCount);
        _vertexCount += vertexCount;
        return _vertices.AsSpan(item.FirstVertex, vertexCount);
    }

    public void AddRenderer(Renderer renderer, in Bounds bounds)
    {
        RendererBounds = RendererBounds?.With(bounds) ?? bounds;
        var first = Count;
        renderer.Collect(this);
        for (var i = first; renderer.IgnoresDepth && i < Count; i++)
            _items[i].IgnoresDepth = true;
        if (!FocusHole.IsNeededIn(bounds, Camera) || !MayHaveHole(renderer))
            return;
        // Walls and terrain have large triangles. The floor in front of the player would get a hole, too.
        for (var i = first; i < Count; i++)
            _items[i].HidesFocus = !_items[i].HasLargeTriangles;
    }

    /// <summary>Adds a renderer with the given order and clipping, as a canvas does for the renderers that it has claimed.</summary>
    public void AddRenderer(Renderer renderer, DrawOrder order, in DrawClip clip)
    {
        _claimedOrder = order;
        _claimedClip = clip;
        try
        {
            AddRenderer(renderer, renderer.Bounds);
        }
        finally
        {
            _claimedOrder = null;
            _claimedClip = default;
        }
    }

    /// <summary>Turns the most recently added triangles into a sprite mask.</summary>
    public void TurnLastIntoMask(SpriteMask mask)
    {
        Count--;
        _masks.Add((mask, _items[Count]));
        _items[Count] = default;
    }

    /// <summary>The direction across a camera-facing ribbon at a point.</summary>
    public Vector3 SideOf(Vector3 point, Vector3 along)
    {
        var sight = Camera.Orthographic ? _forward : point - _eye;
        var side = Vector3.Cross(sight, along);
        return side.LengthSquared() > 1e-12f ? Vector3.Normalize(side) : Vector3.UnitX;
    }

    /// <summary>The item at an index in the order in which they were added.</summary>
    public ref DrawItem Item(int index) => ref _items[index];

    /// <summary>Reserves three matrix rows for each bone, which the caller must fill.</summary>
    /// <param name="count">The number of bones.</param>
    /// <param name="first">The index of the first bone, for <see cref="DrawItem.FirstBone"/>.</param>
    public Span<Vector4> AddBones(int count, out int first)
    {
        first = _boneRows / 3;
        Grow(ref _bones, _boneRows + count * 3);
        _boneRows += count * 3;
        return _bones.AsSpan(first * 3, count * 3);
    }

    /// <summary>Sorts the items and their vertices into drawing order.</summary>
    public void Sort()
    {
        for (var i = 0; i < Count; i++)
            _keys[i] = KeyOf(_items[i], i);
        _keys.AsSpan(0, Count).Sort(static (a, b) => Key.Compare(a, b));

        Grow(ref _ordered, _vertexCount);
        var next = 0;
        for (var i = 0; i < Count; i++)
        {
            ref var item = ref _items[_keys[i].Item];
            if (item.Mesh != null)
                continue;
            _vertices.AsSpan(item.FirstVertex, item.VertexCount).CopyTo(_ordered.AsSpan(next));
            item.FirstVertex = next;
            next += item.VertexCount;
        }

        foreach (ref var entry in CollectionsMarshal.AsSpan(_masks))
        {
            _vertices.AsSpan(entry.Item.FirstVertex, entry.Item.VertexCount).CopyTo(_ordered.AsSpan(next));
            entry.Item.FirstVertex = next;
            next += entry.Item.VertexCount;
        }
    }

    /// <summary>Selects the masks that apply to a sorting order, and returns whether the selection has changed.</summary>
    public bool ChooseMasks(int order)
    {
        var count = 0;
        var changed = false;
        foreach (var entry in _masks)
        {
            if (!entry.Mask.Affects(order))
                continue;
            if (count == ChosenMasks.Count)
                ChosenMasks.Add(default);
            changed |= ChosenMasks[count].Mask != entry.Mask;
            ChosenMasks[count++] = entry;
        }

        changed |= count < ChosenMasks.Count;
        ChosenMasks.RemoveRange(count, ChosenMasks.Count - count);
        return changed;
    }

    private ref DrawItem Add(Material material, DrawOrder order, in DrawClip clip)
    {
        if (Count == _items.Length)
        {
            Array.Resize(ref _items, Count * 2);
            Array.Resize(ref _keys, Count * 2);
        }

        ref var item = ref _items[Count++];
        item = new DrawItem(material, _claimedOrder ?? order);
        item.Clip = _claimedOrder == null ? clip : _claimedClip;
        return ref item;
    }

    /// <summary>Whether a renderer that hides the focus of the camera gets a hole. A sprite becomes transparent instead.</summary>
    /// <remarks>Hats and things in a hand have no bones of their own, but they stay whole like the character who wears them.</remarks>
    private static bool MayHaveHole(Renderer renderer) => renderer switch
    {
        MeshRenderer => renderer.RevealsFocus || renderer.GetAbove<Animator>() == null,
        SkinnedMeshRenderer => renderer.RevealsFocus,
        _ => false,
    };

    /// <summary>Returns the sort key of an item.</summary>
    /// <remarks>
    /// Opaque items are drawn from near to far, with walls and terrain last, so that the depth test rejects hidden pixels before they are shaded.
    /// </remarks>
    private static Key KeyOf(in DrawItem item, int index)
    {
        var queue = (ulong)(ushort)Math.Clamp(item.Order.Queue, 0, ushort.MaxValue);
        if (IsOpaqueQueue(item.Order.Queue))
            return item.HasLargeTriangles ? new Key(queue << 1 | 1, item.LongestEdge, index) : new Key(queue << 1, item.Order.Distance, index);
        // Inverting the sign bit sorts negative numbers before positive ones although the key is unsigned.
        var sortingOrder = (ulong)(uint)(item.Order.SortingOrder ^ int.MinValue);
        return new Key(AfterOpaqueItems | sortingOrder << 16 | queue, -item.Order.Distance, index);
    }

    private readonly record struct Key(ulong Group, float Rank, int Item)
    {
        public static int Compare(in Key a, in Key b)
        {
            if (a.Group != b.Group)
                return a.Group < b.Group ? -1 : 1;
            var byRank = a.Rank.CompareTo(b.Rank);
            return byRank != 0 ? byRank : a.Item.CompareTo(b.Item);
        }
    }
}
