using System;
using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>Joins the triangles of neighbouring elements into as few draws as their materials, textures and masks allow.</summary>
internal sealed class UiBatch
{
    /// <summary>How many textures one draw can choose from.</summary>
    private const int MostPages = 8;

    private readonly Texture[] _pages = new Texture[MostPages];
    private DrawVertex[] _vertices = new DrawVertex[4096];
    private int _count;
    private int _pageCount;
    private DrawList _list = null!;
    private Material? _material;
    private DrawClip _clip;
    private DrawOrder _order;
    private bool _ignoresDepth;

    /// <param name="list">What is drawn goes there.</param>
    /// <param name="ignoresDepth">Whether the triangles cover all that was drawn before, as on a canvas before its camera.</param>
    public void Begin(DrawList list, bool ignoresDepth)
    {
        _list = list;
        _ignoresDepth = ignoresDepth;
        _material = null;
    }

    public void Add(UiShape shape, in Matrix4x4 toWorld, Color tint, Material material, in DrawClip clip, DrawOrder order)
    {
        var vertices = shape.Vertices;
        if (vertices.Length == 0)
            return;
        Span<int> slots = stackalloc int[shape.Pages.Count];
        if (material != _material || clip != _clip || order != _order || !FindSlots(shape.Pages, slots))
        {
            Flush();
            _material = material;
            _clip = clip;
            _order = order;
            FindSlots(shape.Pages, slots);
        }

        if (_count + vertices.Length > _vertices.Length)
            Array.Resize(ref _vertices, Math.Max(_vertices.Length * 2, _count + vertices.Length));
        Write(vertices, toWorld, tint, slots, _vertices.AsSpan(_count));
        _count += vertices.Length;
    }

    public void Flush()
    {
        if (_count > 0)
        {
            _list.AddTriangles(_vertices.AsSpan(0, _count), _material!, _pages.AsSpan(0, _pageCount), _order, _clip);
            _list.Last.IsFlat = _ignoresDepth;
        }

        Array.Clear(_pages);
        _count = _pageCount = 0;
    }

    private static void Write(ReadOnlySpan<DrawVertex> from, in Matrix4x4 toWorld, Color tint, ReadOnlySpan<int> slots, Span<DrawVertex> to)
    {
        var isTinted = tint != Color.White;
        for (var i = 0; i < from.Length; i++)
        {
            ref readonly var vertex = ref from[i];
            ref var written = ref to[i];
            written.Position = Vector3.Transform(vertex.Position, toWorld);
            written.Uv = vertex.Uv;
            written.Color = isTinted ? (Color.FromPacked(vertex.Color) * tint).Packed : vertex.Color;
            written.Extra = vertex.Extra with { X = slots[(int)vertex.Extra.X] };
        }
    }

    /// <summary>Gives each page a slot of the draw, or says that there are not enough left.</summary>
    private bool FindSlots(List<Texture> pages, Span<int> slots)
    {
        var before = _pageCount;
        for (var i = 0; i < pages.Count; i++)
        {
            var slot = Array.IndexOf(_pages, pages[i], 0, _pageCount);
            if (slot < 0)
            {
                if (_pageCount == MostPages)
                {
                    _pageCount = before;
                    return before == 0;
                }

                slot = _pageCount++;
                _pages[slot] = pages[i];
            }

            slots[i] = slot;
        }

        return true;
    }
}
