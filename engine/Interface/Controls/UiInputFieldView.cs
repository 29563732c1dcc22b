using System;
using System.Collections.Generic;
using System.Numerics;
using System.Runtime.InteropServices;

namespace GameEngine;

/// <summary>Scrolls an input field's text to the caret, and draws the caret and the selection.</summary>
internal sealed class UiInputFieldView : UiMeshEffect
{
    private const float BlinkSeconds = 0.5f;

    /// <summary>The number of vertices of a glyph's two triangles.</summary>
    private const int QuadVertices = 6;

    // Lengths in em. The positions are relative to the baseline.
    private const float LineBottom = -0.25f;
    private const float LineHeight = 1.2f;
    private const float UnderlineBottom = -0.15f;
    private const float UnderlineHeight = 0.06f;
    private const float CaretWidth = 1 / 14f;

    /// <summary>The minimum width of the caret, in canvas units.</summary>
    private const float MinCaretWidth = 1.5f;

    private static readonly Color SelectionColor = Color.FromHex("#5CC8F580");

    private UiInputField? _field;
    private double _updatedAt;
    private bool _isCaretVisible;

    /// <summary>The distance by which the text is scrolled to the left.</summary>
    private float _scroll;

    /// <summary>The rectangle's bounds on the screen, in pixels.</summary>
    public Rect ScreenArea
    {
        get
        {
            var area = UiRect.Rect;
            var lowerLeft = Transform.PointToWorld(new Vector3(area.X, area.Y, 0));
            var upperRight = Transform.PointToWorld(new Vector3(area.Right, area.Top, 0));
            if (Canvas?.Root.ViewCamera is { } camera)
            {
                lowerLeft = camera.WorldToScreen(lowerLeft);
                upperRight = camera.WorldToScreen(upperRight);
            }

            return Rect.FromCorners(lowerLeft.AsVector2(), upperRight.AsVector2());
        }
    }

    private RichText? Label => UiRect.Graphic as RichText;

    /// <summary>Takes over the field's current state, and shows the caret at once.</summary>
    public void Update(UiInputField field)
    {
        _field = field;
        _updatedAt = Clock.Real;
        _isCaretVisible = field.Focused;
        if (!field.Focused)
            _scroll = 0;
        MarkChanged();
    }

    /// <summary>Lets the caret blink. It runs in every frame while the field has the focus.</summary>
    public void Step()
    {
        // Scroll even when nothing is rendered, because CaretNearestTo depends on it.
        if (Label is { } label)
            ScrollToCaret(label);
        var isVisible = (Clock.Real - _updatedAt) % (2 * BlinkSeconds) < BlinkSeconds;
        if (isVisible == _isCaretVisible)
            return;
        _isCaretVisible = isVisible;
        MarkChanged();
    }

    /// <summary>Returns the caret position that is nearest to a screen point.</summary>
    public int? CaretNearestTo(Vector2 point, Camera? camera) =>
        Label is { } label && UiRect.ScreenToLocal(point, camera) is { } local ? label.CaretNearestTo(local + new Vector2(_scroll, 0)) : null;

    public override void Modify(List<UiVertex> triangles)
    {
        if (_field == null || Label is not { } label)
            return;
        var (left, right) = ScrollToCaret(label);
        ScrollAndClip(triangles, left, right);
        if (!_field.Focused)
            return;
        var (from, to) = _field.HighlightedRange;
        if (from != to)
            triangles.InsertRange(0, HighlightQuad(label, from, to, left, right));
        if (_isCaretVisible)
            triangles.AddRange(CaretQuad(label, left, right));
    }

    /// <summary>Scrolls the text to keep the caret visible, without scrolling past its end.</summary>
    /// <returns>The left and right ends of the visible area.</returns>
    private (float Left, float Right) ScrollToCaret(RichText label)
    {
        var left = UiRect.Rect.X + label.Margin.X;
        // A layout can make a field narrower than its margins.
        var right = MathF.Max(UiRect.Rect.Right - label.Margin.Z, left);
        var (textLeft, textRight) = EdgesOf(label, 0, int.MaxValue);
        if (textRight - textLeft <= right - left)
        {
            _scroll = 0;
            return (left, right);
        }

        var caret = label.CaretAt(_field!.Focused ? _field.ShownCaret : 0).X;
        _scroll = Math.Clamp(_scroll, caret - right, caret - left);
        _scroll = Math.Clamp(_scroll, textLeft - left, textRight - right);
        return (left, right);
    }

    /// <summary>Offsets the glyphs by the scroll position, and clips them at both ends.</summary>
    private void ScrollAndClip(List<UiVertex> triangles, float left, float right)
    {
        var quads = CollectionsMarshal.AsSpan(triangles);
        for (var i = 0; i + QuadVertices <= quads.Length; i += QuadVertices)
        {
            var quad = quads.Slice(i, QuadVertices);
            var low = quad[0];
            var high = quad[2];
            var width = high.Position.X - low.Position.X;
            foreach (ref var corner in quad)
            {
                var x = Math.Clamp(corner.Position.X - _scroll, left, right);
                if (width > 0)
                    corner.Uv.X = float.Lerp(low.Uv.X, high.Uv.X, (x + _scroll - low.Position.X) / width);
                corner.Position.X = x;
            }
        }
    }

    /// <summary>Returns the background of selected characters, or the underline of composed ones.</summary>
    private List<UiVertex> HighlightQuad(RichText label, int from, int to, float left, float right)
    {
        var (low, high) = EdgesOf(label, from, to);
        low = Math.Clamp(low - _scroll, left, right);
        high = Math.Clamp(high - _scroll, left, right);
        var baseline = label.CaretAt(from).Y;
        return _field!.IsComposing
            ? Quad(new Rect(low, baseline + UnderlineBottom * label.FontSize, high - low, UnderlineHeight * label.FontSize), label.Color)
            : Quad(new Rect(low, baseline + LineBottom * label.FontSize, high - low, LineHeight * label.FontSize), SelectionColor);
    }

    /// <summary>Returns the left and right edges of the characters from one index to another. Arabic and Hebrew ones run to the left.</summary>
    private static (float Left, float Right) EdgesOf(RichText label, int from, int to)
    {
        var characters = label.Characters;
        var left = float.MaxValue;
        var right = float.MinValue;
        for (var i = from; i < to && i < characters.Count; i++)
        {
            left = Math.Min(left, characters[i].BottomLeft.X);
            right = Math.Max(right, characters[i].BottomRight.X);
        }

        return (left, right);
    }

    private List<UiVertex> CaretQuad(RichText label, float left, float right)
    {
        var position = label.CaretAt(_field!.ShownCaret);
        var width = Math.Max(MinCaretWidth, CaretWidth * label.FontSize);
        var x = Math.Clamp(position.X - _scroll, left, right) - width / 2;
        return Quad(new Rect(x, position.Y + LineBottom * label.FontSize, width, LineHeight * label.FontSize), label.Color);
    }

    private static List<UiVertex> Quad(Rect area, Color color)
    {
        var quad = new List<UiVertex>(QuadVertices);
        quad.AddQuad(area, default, color, null);
        return quad;
    }
}
