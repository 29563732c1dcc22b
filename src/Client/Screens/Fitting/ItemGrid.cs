using System;

namespace Client.Screens.Fitting;

/// <summary>The measures of a grid of two rows that is scrolled by whole pages. Padding stands in for the empty columns of the last page.</summary>
internal readonly struct ItemGrid
{
    private const int Rows = 2;
    private const int MinimumItemSlotSpacing = 20;
    private const int MinimumItemSlotPadding = 20;

    /// <param name="viewWidth">The width of a page, in canvas units.</param>
    public ItemGrid(float viewWidth, float cellWidth, int itemCount)
    {
        Columns = Math.Max(1, (int)((viewWidth - MinimumItemSlotPadding) / (cellWidth + MinimumItemSlotSpacing)));
        Gap = (viewWidth - cellWidth * Columns) / (Columns + 1);
        LeftPadding = RightPadding = (int)Gap;
        Pages = (itemCount + ItemsPerPage - 1) / ItemsPerPage;
        var usedColumns = (itemCount + Rows - 1) / Rows;
        var emptyColumns = usedColumns == 0 ? 0 : Columns * Pages % usedColumns;
        if (emptyColumns > 0)
            RightPadding = (int)MathF.Ceiling(Gap + (Gap + cellWidth) * emptyColumns);
        ContentWidth = LeftPadding + RightPadding + usedColumns * (cellWidth + Gap) - Gap;
    }

    /// <summary>The columns of a page.</summary>
    public int Columns { get; }

    public int ItemsPerPage => Columns * Rows;

    public int Pages { get; }

    /// <summary>The space between two columns.</summary>
    public float Gap { get; }

    public int LeftPadding { get; }

    public int RightPadding { get; }

    public float ContentWidth { get; }
}
