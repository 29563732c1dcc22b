namespace GameEngine;

/// <summary>What tags say about a run of characters; lengths in em.</summary>
internal readonly record struct TextStyle(
    Color? Color, float Size, bool Bold, bool Underlined, float VerticalOffset, float Indent, int Picture)
{
    public const int NoPicture = -1;

    public static readonly TextStyle Plain = new(null, 1, false, false, 0, 0, NoPicture);
}
