using System.Numerics;
using Client.Assets;
using GameEngine;
using Tech.Engine;

namespace Client.Activities.Activities2D.Jigsaw;

/// <summary>The board of a jigsaw puzzle. Its first cell is centred one piece to the right of its start and one above. Not used at present.</summary>
public sealed class Grid(float pWidth, float pHeight, float startX, float startY, int puzzleSize)
{
    private const float LineWidth = 0.03f;

    /// <summary>Not used at present.</summary>
    public float PieceWidth => pWidth;

    /// <summary>Not used at present.</summary>
    public float PieceHeight => pHeight;

    public Vector3 CentreOf(PuzzleCoordinate cell) => new(startX + pWidth * (cell.X + 1), startY + pHeight * (cell.Y + 1), 0);

    /// <summary>The cell that contains the centre of a piece; null if the piece is outside the board.</summary>
    public SnapData? GetSnapData(Jigsaw jigsaw)
    {
        for (var x = 0; x < puzzleSize; x++)
        {
            for (var y = 0; y < puzzleSize; y++)
            {
                var cell = new PuzzleCoordinate(x, y);
                var centre = CentreOf(cell);
                var isInside = jigsaw.Position.X >= centre.X - pWidth / 2 && jigsaw.Position.X < centre.X + pWidth / 2
                    && jigsaw.Position.Y >= centre.Y - pHeight / 2 && jigsaw.Position.Y < centre.Y + pHeight / 2;
                if (isInside)
                    return new SnapData(centre, cell);
            }
        }

        return null;
    }

    /// <summary>Draws the outline of each cell.</summary>
    public void GenerateLines(SceneObject parent)
    {
        var material = new Material(ShaderManager.Get(Shaders.LineShader));
        for (var column = 0; column < puzzleSize; column++)
        {
            for (var row = 0; row < puzzleSize; row++)
            {
                var outline = new SceneObject($"LineRenderer {column} {row}") { Layer = Physical2D.InteractLayer };
                outline.Transform.SetParent(parent.Transform);
                var line = outline.Add<LineRenderer>();
                line.StartWidth = LineWidth;
                line.EndWidth = LineWidth;
                line.StartColor = Color.Black;
                line.EndColor = Color.Black;
                line.CornerVertices = 2;
                line.SharedMaterial = material;
                line.Points = OutlineOf(new PuzzleCoordinate(column, row));
            }
        }
    }

    private Vector3[] OutlineOf(PuzzleCoordinate cell)
    {
        var corner = CentreOf(cell) - new Vector3(pWidth, pHeight, 0) / 2;
        var right = new Vector3(pWidth, 0, 0);
        var up = new Vector3(0, pHeight, 0);
        return [corner, corner + right, corner + right + up, corner + up, corner];
    }
}
