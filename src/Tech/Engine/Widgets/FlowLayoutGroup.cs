using System;
using System.Numerics;
using GameEngine;

namespace Client.UiExtensions;

/// <summary>Lays out children of different sizes in rows. Only the gallery uses it, and the library's filter panel, which no page shows.</summary>
public sealed class FlowLayoutGroup : UiLayoutGroup
{
    // These fields are set by templates.
    private Vector2 m_CellSize = new(100, 30);
    private Vector2 m_Spacing = Vector2.Zero;
    private bool _shouldFitContentVertically = true;
    private float _sizeToAddToFitting = 0;
    private float _itemHeight = 0;

    /// <summary>The approximate size of a child; children keep their own sizes.</summary>
    public Vector2 CellSize
    {
        get => m_CellSize;
        set => Set(ref m_CellSize, value);
    }

    public Vector2 Spacing
    {
        get => m_Spacing;
        set => Set(ref m_Spacing, value);
    }

    /// <summary>The height of all rows but the last, with the spacing below each.</summary>
    public float TotalHeight { get; private set; }

    /// <summary>Places the children now. Not used at present.</summary>
    public void Recalculate()
    {
        MeasureWidth();
        PlaceHorizontal();
        PlaceVertical();
    }

    public override void MeasureWidth()
    {
        base.MeasureWidth();
        var columns = MathF.Ceiling(MathF.Sqrt(Children.Count));
        var preferred = (CellSize.X + Spacing.X) * columns - Spacing.X;
        Report(0, Padding.Horizontal + CellSize.X, Padding.Horizontal + preferred, -1);
    }

    public override void MeasureHeight() => Report(1, Padding.Vertical + CellSize.Y, Padding.Vertical + CellSize.Y, -1);

    public override void PlaceHorizontal() => PlaceChildren();

    public override void PlaceVertical() => PlaceChildren();

    private void PlaceChildren()
    {
        var start = FindStart();
        var right = 0f;
        var tallest = 0f;
        TotalHeight = 0;
        for (var i = 0; i < Children.Count; i++)
        {
            var child = Children[i];
            if (i > 0 && right + child.Size.X + Spacing.X > UiRect.Size.X)
            {
                right = 0;
                TotalHeight += tallest + Spacing.Y;
                tallest = 0;
            }

            Place(child, 0, start.X + right);
            Place(child, 1, start.Y + TotalHeight);
            right += child.Size.X + Spacing.X;
            tallest = MathF.Max(tallest, child.Size.Y);
        }

        if (_shouldFitContentVertically)
            UiRect.SizeDelta = UiRect.SizeDelta with { Y = _sizeToAddToFitting + _itemHeight + TotalHeight };
    }

    /// <summary>Returns the position of the first child, as if the children were a grid of cells with the group's alignment.</summary>
    private Vector2 FindStart()
    {
        var cellsPerRow = CellsAlong(0, Padding.Horizontal);
        var columns = Math.Clamp(cellsPerRow, 1, Math.Max(1, Children.Count));
        var rows = Math.Clamp(CellsAlong(1, Padding.Vertical), 1, Math.Max(1, (Children.Count + cellsPerRow - 1) / cellsPerRow));
        return new Vector2(Offset(0, columns), Offset(1, rows));

        float Offset(int axis, int cells) => AlignmentOffset(axis, cells * (CellSize[axis] + Spacing[axis]) - Spacing[axis]);
    }

    private int CellsAlong(int axis, int padding)
    {
        var step = CellSize[axis] + Spacing[axis];
        // The small tolerance absorbs rounding errors.
        return step <= 0 ? short.MaxValue : Math.Max(1, (int)((UiRect.Size[axis] - padding + Spacing[axis] + 0.001f) / step));
    }
}
