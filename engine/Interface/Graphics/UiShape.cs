using System;
using System.Collections.Generic;
using System.Numerics;
using System.Runtime.InteropServices;

namespace GameEngine;

/// <summary>The cached triangles of a UI element, in its local space, or of the whole immediate-mode GUI. They are split into runs by texture.</summary>
internal sealed class UiShape
{
    private const int QuadVertices = 6;

    private static readonly List<UiVertex> Scratch = [];

    private readonly List<UiRun> _runs = [];
    private DrawVertex[] _vertices = [];
    private bool _isSolidQuad;

    public bool IsStale { get; set; } = true;

    public ReadOnlySpan<UiRun> Runs => CollectionsMarshal.AsSpan(_runs);

    public bool IsEmpty => _runs.Count == 0;

    /// <summary>Whether every vertex is fully transparent.</summary>
    public bool IsInvisible { get; private set; }

    /// <summary>The bounds of all triangles.</summary>
    public Rect Box { get; private set; }

    /// <summary>Whether the shape fills <see cref="Box"/> without any transparent pixel.</summary>
    public bool IsOpaqueRectangle => _isSolidQuad && _runs[0].Texture is null or { IsDestroyed: false, IsOpaque: true };

    /// <summary>Whether mesh effects have modified the triangles, so that the shape may no longer fill its element.</summary>
    public bool IsModified { get; private set; }

    public void Update(UiGraphic graphic)
    {
        IsStale = false;
        IsModified = false;
        Scratch.Clear();
        graphic.Fill(Scratch);
        // A foreach loop would allocate an enumerator, because Components is an interface, and animated elements are updated in every frame.
        var components = graphic.SceneObject.Components;
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is not UiMeshEffect { IsLive: true } effect)
                continue;
            effect.Modify(Scratch);
            IsModified = true;
        }

        SetTriangles(Scratch, graphic.Material?.MainTexture);
        Scratch.Clear();
    }

    /// <summary>Replaces all triangles.</summary>
    /// <param name="triangles">The new vertices, three for each triangle.</param>
    /// <param name="defaultTexture">The texture of triangles that have none of their own; null for plain colour.</param>
    public void SetTriangles(List<UiVertex> triangles, Texture? defaultTexture = null)
    {
        _runs.Clear();
        if (_vertices.Length < triangles.Count)
            _vertices = new DrawVertex[triangles.Count];
        var min = new Vector2(float.MaxValue);
        var max = new Vector2(float.MinValue);
        var isVisible = false;
        for (var i = 0; i < triangles.Count; i++)
        {
            var vertex = triangles[i];
            isVisible |= vertex.Color.A > 0;
            _vertices[i] = new DrawVertex
            {
                Position = vertex.Position,
                Uv = vertex.Uv,
                Color = vertex.Color.Packed,
                GlyphParameters = vertex.GlyphParameters,
            };
            if (i % 3 == 2)
                AddTriangleToRuns(i - 2, vertex.Texture ?? defaultTexture, vertex.IsGlyph);
            min = Vector2.Min(min, vertex.Position.AsVector2());
            max = Vector2.Max(max, vertex.Position.AsVector2());
        }

        IsInvisible = !isVisible;
        Box = Rect.FromCorners(min, max);
        _isSolidQuad = _runs is [{ Count: QuadVertices, IsGlyphs: false }] && IsSolidQuad(min, max);
    }

    /// <summary>Writes the vertices of a run, transformed and tinted.</summary>
    public void Write(in UiRun run, in Matrix4x4 toWorld, Color tint, Span<DrawVertex> destination)
    {
        var isTinted = tint != Color.White;
        for (var i = 0; i < run.Count; i++)
        {
            var vertex = _vertices[run.First + i];
            vertex.Position = Vector3.Transform(vertex.Position, toWorld);
            if (isTinted)
                vertex.Color = (Color.FromPacked(vertex.Color) * tint).Packed;
            destination[i] = vertex;
        }
    }

    private void AddTriangleToRuns(int firstVertex, Texture? texture, bool isGlyph)
    {
        var isSolid = texture == null;
        foreach (var vertex in _vertices.AsSpan(firstVertex, 3))
            isSolid &= vertex.Color >> 24 == byte.MaxValue;
        if (_runs is [.., var last] && last.Texture == texture && last.IsGlyphs == isGlyph)
            _runs[^1] = last with { Count = last.Count + 3, IsSolid = last.IsSolid && isSolid };
        else
            _runs.Add(new UiRun(firstVertex, 3, texture, isGlyph, isSolid));
    }

    /// <summary>Whether the two triangles have opaque vertices that together lie on all four corners of the bounds.</summary>
    private bool IsSolidQuad(Vector2 min, Vector2 max)
    {
        const int AllCorners = 0b1111;
        var corners = 0;
        foreach (var vertex in _vertices.AsSpan(0, QuadVertices))
        {
            var point = vertex.Position;
            var isOnCorner = (point.X == min.X || point.X == max.X) && (point.Y == min.Y || point.Y == max.Y);
            if (!isOnCorner || vertex.Color >> 24 != byte.MaxValue)
                return false;
            corners |= 1 << ((point.X == min.X ? 0 : 1) + (point.Y == min.Y ? 0 : 2));
        }

        return corners == AllCorners;
    }
}
