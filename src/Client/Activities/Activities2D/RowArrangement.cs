using System;
using System.Collections.Generic;

namespace Client.Activities.Activities2D;

/// <summary>Distributes the pieces of a 2D game over a few rows.</summary>
internal static class RowArrangement
{
    /// <summary>The places for a number of pieces, row by row.</summary>
    public static IEnumerable<Place> PlacesFor(int count)
    {
        var rows = count switch
        {
            <= 10 => 2,
            <= 15 => 3,
            _ => 4,
        };
        var columns = (count + rows - 1) / rows;
        var remaining = count;
        for (var row = 0; remaining > 0; row++)
        {
            var inRow = Math.Min(columns, remaining);
            for (var column = 0; column < inRow; column++)
                yield return new Place(row, column / Math.Max(inRow - 1f, 1), row / (rows - 1f));
            remaining -= inRow;
        }
    }

    /// <summary>The place of one piece.</summary>
    /// <param name="Row">The index of its row.</param>
    /// <param name="X">The horizontal position, from 0 at the beginning of the row to 1 at its end.</param>
    /// <param name="Y">The vertical position, from 0 in the first row to 1 in the last.</param>
    public readonly record struct Place(int Row, float X, float Y);
}
