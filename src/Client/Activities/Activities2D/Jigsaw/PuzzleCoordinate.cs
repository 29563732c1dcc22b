namespace Client.Activities.Activities2D.Jigsaw;

/// <summary>A cell of the jigsaw puzzle's board: its column from the left, and its row from the bottom. Not used at present.</summary>
public readonly record struct PuzzleCoordinate(int X, int Y)
{
    /// <summary>The coordinate of a piece that is on no cell.</summary>
    public static readonly PuzzleCoordinate OffTheBoard = new(-1, -1);

    public override string ToString() => $"({X}, {Y})";
}
