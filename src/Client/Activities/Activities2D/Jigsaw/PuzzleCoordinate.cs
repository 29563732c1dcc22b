namespace Client.Activities.Activities2D.Jigsaw;

/// <summary>A cell of the board: its column from the left, and its row from the bottom.</summary>
public readonly record struct PuzzleCoordinate(int X, int Y)
{
    public override string ToString() => $"({X}, {Y})";
}
