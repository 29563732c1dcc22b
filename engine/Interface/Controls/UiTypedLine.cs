using System;
using System.Collections.Generic;
using System.Numerics;
using System.Runtime.InteropServices;

namespace GameEngine;

/// <summary>Shows the part of an input field's text that fits, with caret and selection.</summary>
internal sealed class UiTypedLine : UiMeshEffect
{
    private const float BlinkTime = 0.5f;

    private static readonly Color SelectionColor = Color.FromHex("#5CC8F580");

    private UiInputField? _field;
    private double _shownSince;
    private bool _isCaretOn;

    // How far the text is pushed to the left.
    private float _scrolled;

    private RichText? Label => UiRect.Graphic as RichText;

    public Rect ScreenArea
    {
        get
        {
            var corners = UiRect.WorldCorners;
            var camera = Canvas?.Root.ViewCamera;
            if (camera != null)
                corners = Array.ConvertAll(corners, camera.WorldToScreen);
            return Rect.FromCorners(new Vector2(corners[0].X, corners[0].Y), new Vector2(corners[2].X, corners[2].Y));
        }
    }

    /// <summary>Updates the display from the field's state.</summary>
    public void Show(UiInputField field)
    {
        _field = field;
        _shownSince = Clock.Real;
        _isCaretOn = field.Focused;
        if (!field.Focused)
            _scrolled = 0;
        MarkChanged();
    }

    /// <summary>Runs in every frame while the field has the focus.</summary>
    public void Step()
    {
        // Do this even when nothing is rendered, because hit testing uses the displayed positions.
        if (Label is { } label)
            Follow(label);
        var isOn = (Clock.Real - _shownSince) % (2 * BlinkTime) < BlinkTime;
        if (isOn == _isCaretOn)
            return;
        _isCaretOn = isOn;
        MarkChanged();
    }

    /// <summary>The place between characters that is nearest to a point of the screen.</summary>
    public int? CharacterAt(Vector2 point, Camera? camera) =>
        Label is { } label && UiRect.ScreenToLocal(point, camera) is { } local ? label.CaretNearestTo(local + new Vector2(_scrolled, 0)) : null;

    public override void Modify(List<UiVertex> triangles)
    {
        if (_field == null || Label is not { } label)
            return;
        var (left, right) = Follow(label);
        Cut(triangles, left, right);
        if (!_field.Focused)
            return;
        var (from, to) = _field.Marked;
        if (from != to)
            triangles.InsertRange(0, Bar(label, from, to, left, right));
        if (_isCaretOn)
            triangles.AddRange(Caret(label, left, right));
    }

    /// <summary>Scrolls the text to keep the caret visible, without scrolling past its end.</summary>
    /// <returns>The ends of the part that is seen.</returns>
    private (float Left, float Right) Follow(RichText label)
    {
        var left = UiRect.Rect.X + label.Margin.X;
        var right = UiRect.Rect.Right - label.Margin.Z;
        var begin = label.CaretAt(0).X;
        var end = label.CaretAt(int.MaxValue).X;
        if (end - begin <= right - left)
        {
            _scrolled = 0;
            return (left, right);
        }

        var caret = _field!.Focused ? label.CaretAt(_field.ShownCaret).X : begin;
        _scrolled = Math.Clamp(_scrolled, caret - right, caret - left);
        _scrolled = Math.Clamp(_scrolled, begin - left, end - right);
        return (left, right);
    }

    /// <summary>Offsets the letters by the scroll position, and clips them at both ends.</summary>
    private void Cut(List<UiVertex> triangles, float left, float right)
    {
        var quads = CollectionsMarshal.AsSpan(triangles);
        for (var i = 0; i + 6 <= quads.Length; i += 6)
        {
            var quad = quads.Slice(i, 6);
            var low = quad[0];
            var high = quad[2];
            var width = high.Position.X - low.Position.X;
            foreach (ref var corner in quad)
            {
                var x = Math.Clamp(corner.Position.X - _scrolled, left, right);
                if (width > 0)
                    corner.Uv.X = float.Lerp(low.Uv.X, high.Uv.X, (x + _scrolled - low.Position.X) / width);
                corner.Position.X = x;
            }
        }
    }

    /// <summary>A block behind selected letters, a line below composed ones.</summary>
    private UiVertex[] Bar(RichText label, int from, int to, float left, float right)
    {
        var begin = label.CaretAt(from) - new Vector2(_scrolled, 0);
        var end = label.CaretAt(to).X - _scrolled;
        var low = Math.Clamp(begin.X, left, right);
        var high = Math.Clamp(end, left, right);
        return _field!.IsComposing
            ? Block(new Rect(low, begin.Y - 0.15f * label.FontSize, high - low, 0.06f * label.FontSize), label.Color)
            : Block(new Rect(low, begin.Y - 0.25f * label.FontSize, high - low, 1.2f * label.FontSize), SelectionColor);
    }

    private UiVertex[] Caret(RichText label, float left, float right)
    {
        var place = label.CaretAt(_field!.ShownCaret);
        var width = Math.Max(1.5f, label.FontSize / 14);
        var x = Math.Clamp(place.X - _scrolled, left, right) - width / 2;
        return Block(new Rect(x, place.Y - 0.25f * label.FontSize, width, 1.2f * label.FontSize), label.Color);
    }

    private static UiVertex[] Block(Rect area, Color color)
    {
        var lowerLeft = Corner(area.X, area.Y);
        var upperRight = Corner(area.Right, area.Top);
        return [lowerLeft, Corner(area.X, area.Top), upperRight, upperRight, Corner(area.Right, area.Y), lowerLeft];

        UiVertex Corner(float x, float y) => new() { Position = new Vector3(x, y, 0), Color = color };
    }
}
