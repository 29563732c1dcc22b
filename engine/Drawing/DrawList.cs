using System;
using System.Collections.Generic;
using System.Numerics;
using System.Runtime.InteropServices;

namespace GameEngine;

/// <summary>What a camera is about to draw.</summary>
internal sealed class DrawList
{
    private const int LastSolidQueue = 2500;

    private readonly List<Texture> _pages = [];
    private DrawItem[] _items = new DrawItem[256];
    private Key[] _keys = new Key[256];
    private DrawVertex[] _vertices = new DrawVertex[4096];
    private DrawVertex[] _ordered = new DrawVertex[4096];
    private Vector4[] _bones = new Vector4[1024];
    private readonly List<(SpriteMask Mask, DrawItem Item)> _masks = [];
    private readonly List<(SpriteMask Mask, DrawItem Item)> _chosenMasks = [];
    private int _vertexCount;
    private int _boneRows;
    private Vector3 _eye;
    private Vector3 _forward;

    // For the renderers that a canvas puts among its elements: they lie where it says.
    private DrawOrder? _claimedOrder;
    private DrawClip _claimedClip;

    /// <summary>How many items there are.</summary>
    public int Count { get; private set; }

    public ReadOnlySpan<Vector4> Bones => _bones.AsSpan(0, _boneRows);

    /// <summary>The vertices in the order of the sorted items.</summary>
    public ReadOnlySpan<DrawVertex> Vertices => _ordered.AsSpan(0, _vertexCount);

    /// <summary>Who looks.</summary>
    public Camera Camera { get; private set; } = null!;

    /// <summary>For what lies flat on the picture, in its pixels.</summary>
    public void Begin()
    {
        Count = _vertexCount = _boneRows = 0;
        _pages.Clear();
        _masks.Clear();
    }

    public void Begin(Camera camera)
    {
        Begin();
        Camera = camera;
        _eye = camera.Transform.Position;
        _forward = camera.Transform.Forward;
    }

    /// <summary>How far a point lies in front of the camera, as <see cref="DrawOrder.Distance"/> wants it.</summary>
    public float Distance(Vector3 point) => Vector3.Dot(point - _eye, _forward);

    /// <summary>The item at a place of the sorted list.</summary>
    public ref readonly DrawItem Sorted(int place) => ref _items[_keys[place].Item];

    public ReadOnlySpan<Texture> PagesOf(in DrawItem item) =>
        CollectionsMarshal.AsSpan(_pages).Slice(item.FirstPage, item.PageCount);

    public void AddMesh(Mesh mesh, int submesh, Material material, in Matrix4x4 toWorld, DrawOrder order, in DrawClip clip = default)
    {
        ref var item = ref Add(material, order, clip);
        item.Mesh = mesh;
        item.Submesh = submesh;
        item.ToWorld = toWorld;
        item.IsMirrored = toWorld.GetDeterminant() < 0;
    }

    /// <summary>Adds triangles whose corners are in the world already; three vertices each.</summary>
    /// <param name="pages">The textures that the vertices choose from, at most eight; empty: the material's own.</param>
    public void AddTriangles(
        ReadOnlySpan<DrawVertex> vertices, Material material, ReadOnlySpan<Texture> pages, DrawOrder order, in DrawClip clip = default)
    {
        if (vertices.Length > 0)
            vertices.CopyTo(AddTriangles(vertices.Length, material, pages, order, clip));
    }

    /// <summary>Makes room for triangles, to be filled before anything else is added.</summary>
    public Span<DrawVertex> AddTriangles(
        int vertexCount, Material material, ReadOnlySpan<Texture> pages, DrawOrder order, in DrawClip clip = default)
    {
        ref var item = ref Add(material, order, clip);
        item.ToWorld = Matrix4x4.Identity;
        item.FirstVertex = _vertexCount;
        item.VertexCount = vertexCount;
        item.FirstPage = _pages.Count;
        item.PageCount = pages.Length;
        foreach (var page in pages)
            _pages.Add(page);
        Grow(ref _vertices, _vertexCount + vertexCount);
        _vertexCount += vertexCount;
        return _vertices.AsSpan(item.FirstVertex, vertexCount);
    }

    /// <summary>Adds what a renderer shows at a place of the caller's choice, as a canvas does with the renderers that it has claimed.</summary>
    public void AddRenderer(Renderer renderer, DrawOrder order, in DrawClip clip = default)
    {
        _claimedOrder = order;
        _claimedClip = clip;
        renderer.Collect(this);
        _claimedOrder = null;
        _claimedClip = default;
    }

    /// <summary>The item added last, for what only the engine's own renderers set.</summary>
    public ref DrawItem Last => ref _items[Count - 1];

    /// <summary>Turns the triangles added last into a mask for sprites.</summary>
    public void LastIsMask(SpriteMask mask) => _masks.Add((mask, _items[--Count]));

    /// <summary>The direction in which a band at that point is widest, for one who looks at it.</summary>
    public Vector3 SideOf(Vector3 point, Vector3 along)
    {
        var sight = Camera.Orthographic ? _forward : point - _eye;
        var side = Vector3.Cross(sight, along);
        return side.LengthSquared() > 1e-12f ? Vector3.Normalize(side) : Vector3.UnitX;
    }

    /// <summary>An item in the order in which they were added.</summary>
    public ref DrawItem Item(int place) => ref _items[place];

    /// <summary>Makes room for bones, three rows each, and says where they begin.</summary>
    public Span<Vector4> AddBones(int count, out int first)
    {
        first = _boneRows / 3;
        Grow(ref _bones, _boneRows + count * 3);
        _boneRows += count * 3;
        return _bones.AsSpan(first * 3, count * 3);
    }

    /// <summary>Puts everything into the order in which it is drawn, and the vertices with it.</summary>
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
            if (item.VertexCount == 0)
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

    /// <summary>Whether an item can be drawn in one go with the triangles before it.</summary>
    public bool Continues(in DrawItem item, in DrawItem next) =>
        item.Mesh == null && next.Mesh == null && item.Material == next.Material && item.Clip == next.Clip && !item.Clip.WritesStencil
        && item.MaskUse == next.MaskUse && (item.MaskUse == MaskUse.None || item.Order.SortingOrder == next.Order.SortingOrder)
        && PagesOf(item).SequenceEqual(PagesOf(next));

    /// <summary>The masks for the sprites drawn now.</summary>
    public List<(SpriteMask Mask, DrawItem Item)> ChosenMasks => _chosenMasks;

    /// <summary>No mask stands in the stencil.</summary>
    public void ForgetMasks() => _chosenMasks.Clear();

    /// <summary>Finds the masks that cut sprites of an order, and says whether they are others than before.</summary>
    public bool ChooseMasks(int order)
    {
        var count = 0;
        var changed = false;
        foreach (var entry in _masks)
        {
            if (!entry.Mask.Cuts(order))
                continue;
            if (count == _chosenMasks.Count)
                _chosenMasks.Add(default);
            changed |= _chosenMasks[count].Mask != entry.Mask;
            _chosenMasks[count++] = entry;
        }

        changed |= count < _chosenMasks.Count;
        _chosenMasks.RemoveRange(count, _chosenMasks.Count - count);
        return changed;
    }

    /// <summary>Whether a queue belongs to the solid things, which hide each other by depth.</summary>
    public static bool IsSolid(int queue) => queue <= LastSolidQueue;

    public static void Grow<T>(ref T[] array, int needed)
    {
        if (needed > array.Length)
            Array.Resize(ref array, Math.Max(needed, array.Length * 2));
    }

    private ref DrawItem Add(Material material, DrawOrder order, in DrawClip clip)
    {
        if (Count == _items.Length)
        {
            Array.Resize(ref _items, Count * 2);
            Array.Resize(ref _keys, Count * 2);
        }

        ref var item = ref _items[Count++];
        item = default;
        item.Material = material;
        item.Order = _claimedOrder ?? order;
        item.Clip = _claimedOrder == null ? clip : _claimedClip;
        item.FirstBone = item.FirstChosen = -1;
        item.LightMapIndex = -1;
        return ref item;
    }

    // Solid things go by material, since depth puts them right; the others by what covers what.
    private static Key KeyOf(in DrawItem item, int place)
    {
        if (IsSolid(item.Order.Queue))
            return new Key((uint)item.Order.Queue, (uint)item.Material.Id, 0, place);
        var order = (ulong)(uint)(item.Order.SortingOrder ^ int.MinValue);
        return new Key(1UL << 63 | order << 16 | (ushort)Math.Clamp(item.Order.Queue, 0, ushort.MaxValue), 0, -item.Order.Distance, place);
    }

    private readonly record struct Key(ulong Group, uint Material, float Nearness, int Item)
    {
        public static int Compare(in Key a, in Key b)
        {
            if (a.Group != b.Group)
                return a.Group < b.Group ? -1 : 1;
            if (a.Material != b.Material)
                return a.Material < b.Material ? -1 : 1;
            return a.Nearness != b.Nearness ? a.Nearness.CompareTo(b.Nearness) : a.Item.CompareTo(b.Item);
        }
    }
}
