using System.Numerics;

namespace Client.Activities.Activities2D.Jigsaw;

/// <summary>The cell on which a piece of the jigsaw puzzle has been dropped. Not used at present.</summary>
/// <param name="Position">The centre of the cell.</param>
public readonly record struct SnapData(Vector3 Position, PuzzleCoordinate Coordinate);
