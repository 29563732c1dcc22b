namespace GameEngine;

/// <summary>What decides how many cells stand side by side in a grid.</summary>
public enum UiGridLimit
{
    /// <summary>As many as there is room for.</summary>
    Flexible,

    FixedColumns,

    FixedRows,
}
