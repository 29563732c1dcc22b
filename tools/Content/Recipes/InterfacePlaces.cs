using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;

namespace WrenfoldTools.Content.Recipes;

/// <summary>Lays out the styled objects of a UI template, so that nothing covers a button.</summary>
/// <remarks>
/// An element has rows at its top and bottom for the children that belong there, and a grid between them for all others, in the order of the
/// tree. First the sizes are measured from the innermost elements outwards, then the positions are assigned from the outermost inwards.
/// </remarks>
internal sealed class InterfacePlaces
{
    private const float MinGap = 8;
    private const float MinButtonSize = 76;

    // The sizes of a stretched button compared with its height, and of fields and empty objects, before they are scaled.
    private const float ButtonAspect = 1.6f;
    private const float FieldWidth = 360;
    private const float EmptySize = 60;
    private const float FullGap = 18;

    // The space between the edge of an element and its content, before it is scaled.
    private const float ButtonPadding = 16;
    private const float PanelPadding = 36;
    private const float MinPanelPadding = 20;
    private const float RootPadding = 24;

    /// <summary>The size from which a button shows a picture. Such a button is square, and is scaled like a picture.</summary>
    private const float MinPictureButtonSize = 100;

    /// <summary>The share of the screen that enlarged elements may take.</summary>
    private const float EnlargedShare = 0.82f;

    // The font size of paragraphs in rules/places.txt, which get room for several lines, and the line heights of both kinds of text.
    private const float ParagraphFontSize = 28;
    private const float ParagraphLines = 3.9f;
    private const float SingleLine = 1.35f;

    // The average width of a letter, and the narrowest and widest text, as multiples of the font size.
    private const float LetterWidth = 0.6f;
    private const float MinTextWidth = 4;
    private const float MaxTextWidth = 18;

    /// <summary>The smallest scale of texts, so that they stay readable.</summary>
    private const float MinTextDensity = 0.7f;

    /// <summary>The aspect ratio that a group of buttons should have.</summary>
    private const float ButtonRowAspect = 5;

    /// <summary>The size of an area compared with a grid that fits easily. More free space does not make a grid better.</summary>
    private const float AmpleFit = 1.3f;

    /// <summary>The factor by which a grid must fit better than one with fewer columns.</summary>
    private const float MinImprovement = 1.02f;

    /// <summary>The aspect ratios of the grids, in the order in which they are tried.</summary>
    private static readonly float[] Proportions = [1.4f, 2.2f, 0.8f, 3.5f];

    /// <summary>The scales of the elements, in the order in which they are tried until everything fits. Buttons are never scaled down.</summary>
    private static readonly float[] Densities = [1.6f, 1.4f, 1.2f, 1, 0.85f, 0.7f, 0.55f, 0.4f, 0.3f, 0.2f];

    private readonly bool _isPopup;
    private readonly float _minUnit;
    private float _unit;
    private float _density = 1;
    private float _proportions;

    private InterfacePlaces(float unit, bool isPopup)
    {
        _minUnit = unit;
        _isPopup = isPopup;
    }

    private float Gap => MathF.Max(MinGap, FullGap * _unit * _density);

    /// <summary>Sets <see cref="SketchObject.Area"/> of all objects of a template.</summary>
    /// <param name="root">The root of the template.</param>
    /// <param name="screen">The size of the screen, into which everything must fit.</param>
    /// <param name="background">The kind of background of a template that fills the screen; null if it is as large as its content.</param>
    /// <param name="unit">The scale of all controls: 1 for children, and less for adults.</param>
    public static void Arrange(SketchObject root, Vector2 screen, string? background, float unit)
    {
        var places = new InterfacePlaces(unit, background == "popup");
        places.MeasureToFit(root, screen, mayEnlarge: background is not (null or "nothing"));
        places.Place(root, new Rect(Vector2.Zero, background == null ? root.Wanted : screen));
    }

    /// <summary>Measures all objects with the largest scale at which they fit into the screen, or else with the smallest one.</summary>
    /// <param name="mayEnlarge">Whether the scale may exceed 1. Elements over the world stay small, at the edge of the screen.</param>
    private void MeasureToFit(SketchObject root, Vector2 screen, bool mayEnlarge)
    {
        foreach (var density in Densities.Where(density => density <= 1 || mayEnlarge))
        {
            foreach (var proportions in Proportions)
            {
                _density = MathF.Min(density, 1);
                _unit = _minUnit * MathF.Max(density, 1);
                _proportions = proportions;
                Measure(root);
                var available = density > 1 ? screen * EnlargedShare : screen;
                if (root.Wanted.X <= available.X && root.Wanted.Y <= available.Y)
                    return;
            }
        }
    }

    private void Measure(SketchObject thing)
    {
        foreach (var child in thing.Children)
            Measure(child);
        var own = OwnSize(thing);
        if (thing.Children.Count == 0)
        {
            thing.Wanted = own;
            return;
        }

        var parts = new Parts(thing);
        var top = SizeOfRow(parts.Top);
        var bottom = SizeOfRow(parts.Bottom);
        var middle = Grid(parts.Middle, ColumnsOf(thing, parts.Middle, null)).Size;
        var height = middle.Y + (top.Y > 0 ? top.Y + Gap : 0) + (bottom.Y > 0 ? bottom.Y + Gap : 0);
        var content = new Vector2(MathF.Max(middle.X, MathF.Max(top.X, bottom.X)), height) + new Vector2(2 * PaddingOf(thing));
        foreach (var page in parts.Over)
            content = Vector2.Max(content, page.Wanted + new Vector2(2 * PaddingOf(thing)));
        thing.Wanted = Vector2.Max(own, content);
    }

    private void Place(SketchObject thing, Rect area)
    {
        thing.Area = area;
        if (thing.Children.Count == 0)
            return;
        var parts = new Parts(thing);
        foreach (var child in parts.Back)
            Place(child, area);

        var padding = PaddingOf(thing);
        var inner = new Rect(area.X + padding, area.Y + padding, area.Width - 2 * padding, area.Height - 2 * padding);
        foreach (var page in parts.Over)
            Place(page, inner);
        var top = SizeOfRow(parts.Top).Y;
        var bottom = SizeOfRow(parts.Bottom).Y;
        PlaceStrip(parts.Top, new Rect(inner.X, inner.Top - top, inner.Width, top));
        PlaceStrip(parts.Bottom, new Rect(inner.X, inner.Y, inner.Width, bottom));
        var from = inner.Y + (bottom > 0 ? bottom + Gap : 0);
        var to = inner.Top - (top > 0 ? top + Gap : 0);
        PlaceGrid(thing, parts.Middle, new Rect(inner.X, from, inner.Width, to - from));
    }

    private void PlaceStrip(List<SketchObject> row, Rect area)
    {
        var left = row.Where(static child => child.Look.Place is SketchPlace.TopLeft or SketchPlace.BottomLeft).ToList();
        var right = row.Where(static child => child.Look.Place is SketchPlace.TopRight or SketchPlace.BottomRight).ToList();
        var middle = row.Except(left).Except(right).ToList();
        PlaceRow(left, area.X, area);
        PlaceRow(right, area.Right - WidthOf(right), area);
        var from = area.X + (left.Count > 0 ? WidthOf(left) + Gap : 0);
        var to = area.Right - (right.Count > 0 ? WidthOf(right) + Gap : 0);
        var width = WidthOf(middle);
        // Centred in the whole row, if the elements in its corners leave enough room.
        PlaceRow(middle, float.Clamp(area.Centre.X - width / 2, from, MathF.Max(from, to - width)), area);
    }

    private void PlaceRow(List<SketchObject> row, float x, Rect area)
    {
        foreach (var child in row)
        {
            Place(child, new Rect(x, area.Centre.Y - child.Wanted.Y / 2, child.Wanted.X, child.Wanted.Y));
            x += child.Wanted.X + Gap;
        }
    }

    private void PlaceGrid(SketchObject thing, List<SketchObject> children, Rect area)
    {
        if (children.Count == 0)
            return;
        var columns = ColumnsOf(thing, children, area.Size);
        var (size, widths, heights) = Grid(children, columns);
        var spare = Vector2.Max(Vector2.Zero, area.Size - size);
        // Containers take all free space. Other elements only move apart a little.
        var share = children.Exists(Grows) && !(_isPopup && thing.Parent == null)
            ? new Vector2(spare.X / widths.Length, spare.Y / heights.Length)
            : Vector2.Min(new Vector2(spare.X / (widths.Length + 1), spare.Y / (heights.Length + 1)), new Vector2(Gap));
        var start = area.Centre - (size + share * new Vector2(widths.Length, heights.Length)) / 2;
        var y = start.Y + size.Y + share.Y * heights.Length;
        for (var row = 0; row < heights.Length; row++)
        {
            var height = heights[row] + share.Y;
            y -= height;
            var line = children.Skip(row * columns).Take(columns).ToArray();
            // An incomplete last row is centred.
            var used = line.Select((_, column) => widths[column] + share.X + Gap).Sum() - Gap;
            var x = area.Centre.X - used / 2;
            for (var column = 0; column < line.Length; column++)
            {
                PlaceInCell(line[column], new Rect(x, y, widths[column] + share.X, height));
                x += widths[column] + share.X + Gap;
            }

            y -= Gap;
        }
    }

    private static bool Grows(SketchObject thing) =>
        thing.Children.Count > 0 && !InterfaceLooks.IsButton(thing) && !thing.Is("inputField", "slider");

    private void PlaceInCell(SketchObject thing, Rect cell)
    {
        var size = Grows(thing) ? cell.Size : Vector2.Min(thing.Wanted, Vector2.Max(cell.Size, Vector2.Zero));
        Place(thing, new Rect(cell.Centre - size / 2, size));
    }

    /// <summary>The number of columns with which a grid fits best into an area, or comes closest to the wanted aspect ratio.</summary>
    private int ColumnsOf(SketchObject thing, List<SketchObject> children, Vector2? area)
    {
        if (children.Count < 2)
            return 1;
        // Buttons, and everything on a button, prefer to be side by side.
        var isButton = InterfaceLooks.IsButton(thing);
        var target = area ?? (isButton || children.TrueForAll(InterfaceLooks.IsButton) ? new Vector2(ButtonRowAspect, 1) : new Vector2(_proportions, 1));
        var best = float.NegativeInfinity;
        var columns = 1;
        for (var tried = 1; tried <= children.Count; tried++)
        {
            // A further column that saves no row only leaves gaps.
            if (tried > 1 && tried < children.Count && RowCount(children, tried) == RowCount(children, tried - 1))
                continue;
            var size = Grid(children, tried).Size;
            var fit = MathF.Min(target.X / MathF.Max(size.X, 1), target.Y / MathF.Max(size.Y, 1));
            if (area != null)
                fit = MathF.Min(fit, AmpleFit);
            if (fit > best * (best > 0 ? MinImprovement : 1))
            {
                best = fit;
                columns = tried;
            }
        }

        return columns;
    }

    private static int RowCount(List<SketchObject> children, int columns) => (children.Count + columns - 1) / columns;

    private (Vector2 Size, float[] Widths, float[] Heights) Grid(List<SketchObject> children, int columns)
    {
        if (children.Count == 0)
            return (Vector2.Zero, [], []);
        var widths = new float[Math.Min(columns, children.Count)];
        var heights = new float[RowCount(children, columns)];
        for (var i = 0; i < children.Count; i++)
        {
            widths[i % columns] = MathF.Max(widths[i % columns], children[i].Wanted.X);
            heights[i / columns] = MathF.Max(heights[i / columns], children[i].Wanted.Y);
        }

        return (new Vector2(widths.Sum() + Gap * (widths.Length - 1), heights.Sum() + Gap * (heights.Length - 1)), widths, heights);
    }

    private Vector2 SizeOfRow(List<SketchObject> row) =>
        row.Count == 0 ? Vector2.Zero : new Vector2(WidthOf(row), row.Max(static child => child.Wanted.Y));

    private float WidthOf(List<SketchObject> row) => row.Count == 0 ? 0 : row.Sum(static child => child.Wanted.X) + Gap * (row.Count - 1);

    private float PaddingOf(SketchObject thing)
    {
        if (InterfaceLooks.IsButton(thing))
            return thing.Look.IsStretched ? ButtonPadding * _unit : 0;
        if (thing.Look.IsStretched)
            return MathF.Max(MinPanelPadding, PanelPadding * _density) * _unit;
        return thing.Parent == null ? RootPadding * _unit : 0;
    }

    /// <summary>The size of an element without its children.</summary>
    private Vector2 OwnSize(SketchObject thing)
    {
        var size = thing.Look.Size * _unit;
        if (InterfaceLooks.IsButton(thing))
            return thing.Look.Size < MinPictureButtonSize
                ? new Vector2(thing.Look.IsStretched ? size * ButtonAspect : size, size)
                : new Vector2(MathF.Max(size * _density, MinButtonSize * _unit));
        if (thing.Is("inputField", "dropdown", "slider"))
            return new Vector2(FieldWidth * _unit, size);
        if (thing.Look.Text is { } text)
        {
            var letters = size * MathF.Max(MinTextDensity, _density);
            // Leaves room for the final texts, most of which are longer than the generated ones.
            return new Vector2(
                float.Clamp(text.Length * LetterWidth * letters, MinTextWidth * letters, MaxTextWidth * letters),
                letters * (thing.Look.Size == ParagraphFontSize ? ParagraphLines : SingleLine));
        }

        if (thing.Look is { Sprite: "Looks/Bar" } && !thing.Is("slider"))
            return new Vector2(size, 4 * size) * _density;
        if (thing.Look.Sprite != null && thing.Children.Count == 0 && thing.Look.Place != SketchPlace.Back)
            return new Vector2(size * _density);
        return thing.Children.Count == 0 ? new Vector2(EmptySize * _unit * _density) : Vector2.Zero;
    }

    /// <summary>The children of an element, grouped by the part of the element where they belong.</summary>
    private readonly struct Parts
    {
        public Parts(SketchObject thing)
        {
            var children = thing.Children.OrderBy(static child => child.Order).ToList();
            // A group that consists only of buttons ignores their corners and edges.
            var isRow = InterfaceLooks.IsButton(thing) || (children.TrueForAll(InterfaceLooks.IsButton) && thing.Parent != null);
            Back = children.FindAll(static child => child.Look.Place == SketchPlace.Back);
            Over = children.FindAll(static child => child.Look.Place == SketchPlace.Over);
            Top = isRow ? [] : children.FindAll(static child => child.Look.Place is SketchPlace.TopLeft or SketchPlace.Top or SketchPlace.TopRight);
            Bottom = isRow ? [] : children.FindAll(static child => child.Look.Place is SketchPlace.BottomLeft or SketchPlace.Bottom or SketchPlace.BottomRight);
            Middle = [.. children.Except(Back).Except(Over).Except(Top).Except(Bottom)];
        }

        public List<SketchObject> Back { get; }

        public List<SketchObject> Over { get; }

        public List<SketchObject> Top { get; }

        public List<SketchObject> Bottom { get; }

        public List<SketchObject> Middle { get; }
    }
}
