namespace GameEngine;

/// <summary>The constraints on the number of columns and rows of a <see cref="UiGrid"/>.</summary>
public enum UiGridLimit
{
    /// <summary>Each row has as many cells as fit.</summary>
    Flexible,

    /// <summary>The number of columns is fixed.</summary>
    FixedColumns,

    /// <summary>There are as few columns as keep the grid within a number of rows.</summary>
    FixedRows,
}
