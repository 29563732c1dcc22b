namespace Tech.Engine;

/// <summary>A 2D point with integer coordinates. Not used at present.</summary>
public readonly record struct Point(int X, int Y)
{
    public static Point Zero => new(0, 0);

    public static Point XUnit => new(1, 0);

    public static Point YUnit => new(0, 1);

    public Point Offset(int xOffset, int yOffset) => new(X + xOffset, Y + yOffset);
}
