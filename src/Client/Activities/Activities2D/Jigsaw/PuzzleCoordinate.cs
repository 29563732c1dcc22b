namespace Client.Activities.Activities2D.Jigsaw;

/// <summary>A cell of the board: its column from the left, and its row from the bottom.</summary>
public readonly record struct PuzzleCoordinate(int X, int Y)
{
    /// <summary>The coordinate of a piece that is on no cell.</summary>
    public static readonly PuzzleCoordinate OffTheBoard = new(-1, -1);

    public override string ToString() => $"({X}, {Y})";
}
