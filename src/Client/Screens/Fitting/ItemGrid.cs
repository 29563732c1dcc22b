using System;

namespace Client.Screens.Fitting;

/// <summary>The layout of a grid with two rows that scrolls by whole pages. Padding replaces the empty columns of the last page.</summary>
internal readonly struct ItemGrid
{
    private const int Rows = 2;
    private const int MinimumItemSlotSpacing = 20;
    private const int MinimumItemSlotPadding = 20;

    /// <summary>Calculates the layout.</summary>
    /// <param name="viewWidth">The width of a page, in canvas units.</param>
    /// <param name="cellWidth">The width of an item, in canvas units.</param>
    /// <param name="itemCount">The number of items in the whole grid.</param>
    public ItemGrid(float viewWidth, float cellWidth, int itemCount)
    {
        Columns = Math.Max(1, (int)((viewWidth - MinimumItemSlotPadding) / (cellWidth + MinimumItemSlotSpacing)));
        Gap = (viewWidth - cellWidth * Columns) / (Columns + 1);
        LeftPadding = (int)Gap;
        RightPadding = LeftPadding;
        Pages = (itemCount + ItemsPerPage - 1) / ItemsPerPage;
        var usedColumns = (itemCount + Rows - 1) / Rows;
        // On a single page the remainder can be too small, but there the padding is not visible, because nothing scrolls.
        var emptyColumns = usedColumns == 0 ? 0 : Columns * Pages % usedColumns;
        if (emptyColumns > 0)
            RightPadding = (int)MathF.Ceiling(Gap + (Gap + cellWidth) * emptyColumns);
        ContentWidth = LeftPadding + RightPadding + usedColumns * (cellWidth + Gap) - Gap;
    }

    /// <summary>The number of columns on a page.</summary>
    public int Columns { get; }

    public int ItemsPerPage => Columns * Rows;

    public int Pages { get; }

    /// <summary>The space between two columns.</summary>
    public float Gap { get; }

    public int LeftPadding { get; }

    public int RightPadding { get; }

    public float ContentWidth { get; }
}
