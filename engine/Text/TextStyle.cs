namespace GameEngine;

/// <summary>The style that the markup gives to a run of characters. Lengths are in em.</summary>
internal readonly record struct TextStyle(
    Color? Color, float Size, bool Bold, bool Underlined, float VerticalOffset, float Indent, int Picture)
{
    public const int NoPicture = -1;

    public static readonly TextStyle Plain = new(null, 1, false, false, 0, 0, NoPicture);
}
