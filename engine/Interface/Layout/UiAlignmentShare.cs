namespace GameEngine;

/// <summary>Calculates how much of the free space lies before aligned content.</summary>
internal static class UiAlignmentShare
{
    /// <summary>The fraction of the free width that lies to the left of the content.</summary>
    public static float Left(UiAlignment alignment) => (int)alignment % 3 / 2f;

    /// <summary>The fraction of the free height that lies above the content.</summary>
    public static float Above(UiAlignment alignment) => (int)alignment / 3 / 2f;
}
