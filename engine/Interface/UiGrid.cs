/*
 * Arranges children in equal cells: the measuring methods report the size wanted, and the placing
 * methods then set each child by its index. Both derive the number of columns first and the rows
 * from that. A flexible grid takes its columns from the current width, so the width must be
 * settled before the height is measured or anything is placed.
 */
using System;
using System.Numerics;

namespace GameEngine;

/// <summary>Sets its children in cells of one size, row by row from the upper left.</summary>
public sealed class UiGrid : UiLayoutGroup
{
    private Vector2 _cellSize = new(100);
    private Vector2 _spacing;
    private UiGridLimit _limit;
    private int _count = 2;

    public Vector2 CellSize
    {
        get => _cellSize;
        set => Set(ref _cellSize, value);
    }

    public Vector2 Spacing
    {
        get => _spacing;
        set => Set(ref _spacing, value);
    }

    public UiGridLimit Limit
    {
        get => _limit;
        set => Set(ref _limit, value);
    }

    /// <summary>The number of columns or rows, if it is fixed.</summary>
    public int Count
    {
        get => _count;
        // At least 1, because FixedColumns divides by it.
        set => Set(ref _count, Math.Max(1, value));
    }

    public override void MeasureWidth()
    {
        base.MeasureWidth();
        var least = _limit == UiGridLimit.Flexible ? 1 : FixedColumns;
        // A flexible grid can shrink to one column but prefers a near square: 7 children give 3
        // columns.
        var preferred = _limit == UiGridLimit.Flexible ? (int)MathF.Ceiling(MathF.Sqrt(Children.Count)) : FixedColumns;
        Report(0, Padding.Horizontal + Length(0, least), Padding.Horizontal + Length(0, preferred), -1);
    }

    public override void MeasureHeight()
    {
        var height = Padding.Vertical + Length(1, Rows(Columns));
        Report(1, height, height, -1);
    }

    public override void PlaceHorizontal()
    {
        var columns = Columns;
        // A single row that is not full is aligned by the cells it has, not by all columns.
        var start = AlignmentOffset(0, Length(0, Math.Min(columns, Children.Count)));
        for (var i = 0; i < Children.Count; i++)
            Place(Children[i], 0, start + i % columns * (_cellSize.X + _spacing.X), _cellSize.X);
    }

    public override void PlaceVertical()
    {
        var columns = Columns;
        var start = AlignmentOffset(1, Length(1, Rows(columns)));
        for (var i = 0; i < Children.Count; i++)
            Place(Children[i], 1, start + i / columns * (_cellSize.Y + _spacing.Y), _cellSize.Y);
    }

    /// <summary>
    /// With fixed rows the division rounds up: 7 children in 3 rows need (7 + 2) / 3 = 3 columns.
    /// </summary>
    private int FixedColumns =>
        _limit == UiGridLimit.FixedColumns ? _count : Math.Max(1, (Children.Count + _count - 1) / _count);

    private int Columns
    {
        get
        {
            if (_limit != UiGridLimit.Flexible)
                return FixedColumns;
            var step = _cellSize.X + _spacing.X;
            // Cells that don't advance would make the division below meaningless, so all go in one
            // row.
            if (step <= 0)
                return Math.Max(1, Children.Count);
            // A thousandth of a cell forgives rounding, in whatever units the grid lies.
            var room = (UiRect.Size.X - Padding.Horizontal + _spacing.X) / step;
            // The last cell needs no spacing after it, hence the one added to the room: width 320,
            // cells 100, spacing 10 and no padding give 330 / 110 = 3.
            return Math.Clamp((int)(room + 0.001f), 1, Math.Max(1, Children.Count));
        }
    }

    private int Rows(int columns) => (Children.Count + columns - 1) / columns;

    /// <summary>
    /// Spacing lies only between cells: 3 cells of 100 with spacing 10 take 320. The lower bound
    /// keeps zero cells from giving a negative length.
    /// </summary>
    private float Length(int axis, int cells) => MathF.Max(0, cells * (_cellSize[axis] + _spacing[axis]) - _spacing[axis]);
}
