using System.Collections.Generic;
using System.Numerics;
using System.Runtime.InteropServices;

namespace GameEngine;

/// <summary>Merges the triangles of UI elements into as few draw calls as their materials, textures and masks allow.</summary>
/// <remarks>A draw call has one texture. An element joins an earlier draw call if it overlaps nothing that is drawn in between.</remarks>
internal sealed class UiBatch
{
    /// <summary>The number of previous draw calls among which an element looks for one that it can join.</summary>
    private const int SearchDepth = 24;

    private static readonly Rect Everywhere = new(-1e9f, -1e9f, 2e9f, 2e9f);

    private readonly List<Call> _calls = [];
    private readonly List<Piece> _pieces = [];
    private DrawList _list = null!;
    private DrawClip _clip;
    private DrawOrder _order;
    private bool _ignoresDepth;

    /// <param name="list">Receives the draw calls.</param>
    /// <param name="ignoresDepth">Whether the triangles are drawn without a depth test, as on a screen-space canvas.</param>
    public void Begin(DrawList list, bool ignoresDepth)
    {
        _list = list;
        _ignoresDepth = ignoresDepth;
        _calls.Clear();
        _pieces.Clear();
    }

    /// <summary>Adds a shape, which must stay unchanged until the next <see cref="Flush"/>.</summary>
    public void Add(UiShape shape, in UiPlacement placement, Color tint, Material material, in DrawClip clip, DrawOrder order)
    {
        if (clip != _clip || order != _order || clip.WritesStencil)
            Flush();
        _clip = clip;
        _order = order;
        var bounds = placement.Bounds ?? Everywhere;
        var firstAreaInFront = placement.OpaqueArea.IsEmpty ? 0 : _list.HiddenAreas.Count;
        foreach (var run in shape.Runs)
        {
            var isSolid = run.IsSolid && tint.A >= 1 && material == UiMaterials.Standard;
            var state = new State(material, run.Texture, run.IsGlyphs, isSolid, placement.OpaqueArea, firstAreaInFront);
            var index = FindCall(state, bounds);
            if (index < 0)
            {
                index = _calls.Count;
                _calls.Add(new Call { State = state, LastPiece = -1 });
            }

            ref var call = ref CollectionsMarshal.AsSpan(_calls)[index];
            _pieces.Add(new Piece(shape, run, placement.ToWorld, tint, bounds, call.LastPiece));
            call.LastPiece = _pieces.Count - 1;
            call.VertexCount += run.Count;
        }
    }

    public void Flush()
    {
        for (var i = 0; i < _calls.Count; i++)
        {
            Emit(_calls[i]);
            // A mask is always flushed on its own, but needs one draw call for each of its textures.
            _list.Last.ContinuesMask = _clip.WritesStencil && i > 0;
        }

        _calls.Clear();
        _pieces.Clear();
    }

    private void Emit(in Call call)
    {
        var vertices = _list.AddTriangles(call.VertexCount, call.State.Material, call.State.Texture, _order, _clip);
        var pieces = CollectionsMarshal.AsSpan(_pieces);
        var end = call.VertexCount;
        for (var i = call.LastPiece; i >= 0; i = pieces[i].Previous)
        {
            ref readonly var piece = ref pieces[i];
            end -= piece.Run.Count;
            piece.Shape.Write(piece.Run, piece.ToWorld, piece.Tint, vertices[end..]);
        }

        ref var item = ref _list.Last;
        item.IgnoresDepth = _ignoresDepth;
        item.IsGlyphs = call.State.IsGlyphs;
        item.IsUntextured = call.State.Texture == null;
        item.IsSolid = call.State.IsSolid;
        item.OpaqueArea = call.State.OpaqueArea;
        item.FirstAreaInFront = call.State.FirstAreaInFront;
    }

    /// <summary>The index of a draw call that can take triangles of this state and bounds without changing the picture, or -1.</summary>
    private int FindCall(in State state, Rect bounds)
    {
        var calls = CollectionsMarshal.AsSpan(_calls);
        for (var i = calls.Length - 1; i >= 0 && i >= calls.Length - SearchDepth; i--)
        {
            if (calls[i].State == state)
                return i;
            if (Overlaps(calls[i], bounds))
                return -1;
        }

        return -1;
    }

    private bool Overlaps(in Call call, Rect bounds)
    {
        var pieces = CollectionsMarshal.AsSpan(_pieces);
        for (var i = call.LastPiece; i >= 0; i = pieces[i].Previous)
        {
            if (pieces[i].Bounds.Overlaps(bounds))
                return true;
        }

        return false;
    }

    private readonly record struct State(Material Material, Texture? Texture, bool IsGlyphs, bool IsSolid, PixelArea OpaqueArea, int FirstAreaInFront);

    /// <summary>One run of one element. The pieces of a draw call are linked backwards through <paramref name="Previous"/>.</summary>
    private readonly record struct Piece(UiShape Shape, UiRun Run, Matrix4x4 ToWorld, Color Tint, Rect Bounds, int Previous);

    private struct Call
    {
        public State State;
        public int LastPiece;
        public int VertexCount;
    }
}
