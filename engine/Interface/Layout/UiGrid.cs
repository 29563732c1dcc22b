using System;
using System.Numerics;

namespace GameEngine;

/// <summary>Lays out its children in equal cells from the upper left, either row by row or column by column.</summary>
public sealed class UiGrid : UiLayoutGroup
{
    public Vector2 CellSize { get; set => Set(ref field, value); } = new(100);

    public Vector2 Spacing { get; set => Set(ref field, value); }

    public UiGridLimit Limit { get; set => Set(ref field, value); }

    /// <summary>The fixed number of columns or the greatest number of rows, depending on the <see cref="Limit"/>.</summary>
    public int Count { get; set => Set(ref field, Math.Max(1, value)); } = 2;

    /// <summary>Whether the cells are filled column by column instead of row by row.</summary>
    public bool FillsColumns { get; set => Set(ref field, value); }

    private int FixedColumns =>
        Limit == UiGridLimit.FixedColumns ? Count : Math.Max(1, (Children.Count + Count - 1) / Count);

    private int Columns
    {
        get
        {
            if (Limit != UiGridLimit.Flexible)
                return FixedColumns;
            var step = CellSize.X + Spacing.X;
            if (step <= 0)
                return Math.Max(1, Children.Count);
            var fitting = (UiRect.Size.X - Padding.Horizontal + Spacing.X) / step;
            // A tolerance of a thousandth of a cell absorbs rounding errors in any unit.
            return Math.Clamp((int)(fitting + 0.001f), 1, Math.Max(1, Children.Count));
        }
    }

    public override void MeasureWidth()
    {
        base.MeasureWidth();
        var minColumns = Limit == UiGridLimit.Flexible ? 1 : FixedColumns;
        var preferredColumns = Limit == UiGridLimit.Flexible ? (int)MathF.Ceiling(MathF.Sqrt(Children.Count)) : FixedColumns;
        Report(0, Padding.Horizontal + Length(0, minColumns), Padding.Horizontal + Length(0, preferredColumns), -1);
    }

    public override void MeasureHeight()
    {
        var height = Padding.Vertical + Length(1, Rows(Columns));
        Report(1, height, height, -1);
    }

    public override void PlaceHorizontal()
    {
        var columns = Columns;
        var start = AlignmentOffset(0, Length(0, Math.Min(columns, Children.Count)));
        for (var i = 0; i < Children.Count; i++)
        {
            var column = FillsColumns ? i / Rows(columns) : i % columns;
            Place(Children[i], 0, start + column * (CellSize.X + Spacing.X), CellSize.X);
        }
    }

    public override void PlaceVertical()
    {
        var columns = Columns;
        var start = AlignmentOffset(1, Length(1, Rows(columns)));
        for (var i = 0; i < Children.Count; i++)
        {
            var row = FillsColumns ? i % Rows(columns) : i / columns;
            Place(Children[i], 1, start + row * (CellSize.Y + Spacing.Y), CellSize.Y);
        }
    }

    private int Rows(int columns) => (Children.Count + columns - 1) / columns;

    private float Length(int axis, int cells) => MathF.Max(0, cells * (CellSize[axis] + Spacing[axis]) - Spacing[axis]);
}
