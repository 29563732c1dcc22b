using System;
using System.Collections.Generic;
using System.Numerics;

namespace GameEngine;

/// <summary>The triangles of one element as they are kept between pictures: packed, with a short list of their textures.</summary>
internal sealed class UiShape
{
    private static readonly List<UiVertex> Work = [];

    private readonly List<Texture> _pages = [];
    private DrawVertex[] _vertices = [];
    private int _count;

    public bool IsStale { get; set; } = true;

    /// <summary>In the element's space; <see cref="DrawVertex.Extra"/> holds the page's place in <see cref="Pages"/>, then the kind.</summary>
    public ReadOnlySpan<DrawVertex> Vertices => _vertices.AsSpan(0, _count);

    public List<Texture> Pages => _pages;

    /// <summary>Whether nothing of it can be seen, whatever the tint.</summary>
    public bool IsInvisible { get; private set; }

    /// <summary>Around all triangles.</summary>
    public Rect Box { get; private set; }

    public void Update(UiGraphic graphic)
    {
        IsStale = false;
        Work.Clear();
        graphic.CallFill(Work);
        foreach (var effect in graphic.SceneObject.Components)
        {
            if (effect is UiMeshEffect { IsLive: true } live)
                live.Modify(Work);
        }

        Keep(Work, graphic.Material?.MainTexture);
    }

    /// <param name="plainPage">For triangles without a picture of their own; null is white.</param>
    public void Keep(List<UiVertex> triangles, Texture? plainPage = null)
    {
        _pages.Clear();
        _count = triangles.Count;
        if (_vertices.Length < _count)
            _vertices = new DrawVertex[_count];
        var min = new Vector2(float.MaxValue);
        var max = new Vector2(float.MinValue);
        var isVisible = false;
        for (var i = 0; i < _count; i++)
        {
            var vertex = triangles[i];
            isVisible |= vertex.Color.A > 0;
            _vertices[i] = new DrawVertex
            {
                Position = vertex.Position,
                Uv = vertex.Uv,
                Color = vertex.Color.Packed,
                Extra = new Vector4(PageOf(vertex.Page ?? plainPage), vertex.IsGlyph ? 1 : 0, vertex.Detail.X, vertex.Detail.Y),
            };
            var place = new Vector2(vertex.Position.X, vertex.Position.Y);
            min = Vector2.Min(min, place);
            max = Vector2.Max(max, place);
        }

        IsInvisible = !isVisible;
        Box = Rect.FromCorners(min, max);
    }

    private int PageOf(Texture? page)
    {
        page ??= UiMaterials.White;
        var place = _pages.IndexOf(page);
        if (place >= 0)
            return place;
        _pages.Add(page);
        return _pages.Count - 1;
    }
}
