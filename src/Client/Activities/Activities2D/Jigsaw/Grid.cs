using System.Numerics;

namespace Client.Activities.Activities2D.Jigsaw;

/// <summary>The board of a puzzle.</summary>
/// <param name="start">Lies one piece to the left of the first cell's middle, and one below it.</param>
public sealed class Grid(Vector2 pieceSize, Vector2 start, int puzzleSize)
{
    public Vector3 CentreOf(PuzzleCoordinate cell) => new(start + pieceSize * new Vector2(cell.X + 1, cell.Y + 1), 0);

    /// <summary>The cell that holds a point, if one does. Its left and its lower edge belong to it.</summary>
    public PuzzleCoordinate? CellAt(Vector3 point)
    {
        var place = (point.AsVector2() - start) / pieceSize - new Vector2(0.5f);
        return place.X >= 0 && place.Y >= 0 && place.X < puzzleSize && place.Y < puzzleSize ? new PuzzleCoordinate((int)place.X, (int)place.Y) : null;
    }
}
