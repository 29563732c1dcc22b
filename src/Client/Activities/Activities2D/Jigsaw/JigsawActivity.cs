using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Client.Activities.Common;
using Client.Entities.ActivityLauncher;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Keys = Client.Assets.Activities.Jigsaw;

namespace Client.Activities.Activities2D.Jigsaw;

/// <summary>The jigsaw puzzle, whose nine pieces are dragged onto a board. Not used at present.</summary>
public sealed class JigsawActivity(ActivityData activityData, ActivitySequence activity) : ActivityMainLoop2D<JigsawActivityScene>(activityData, activity)
{
    /// <summary>The number of pieces in each row and column.</summary>
    private const int PuzzleSize = 3;

    private const float StartX = -1.5f;
    private const float StartY = -1;
    private const float SnapSeconds = 0.2f;
    private const float DealSeconds = 0.3f;
    private const float BetweenPiecesSeconds = 0.1f;
    private const float CelebrationSeconds = 2;

    private readonly List<Jigsaw> _jigsawPieces = [];
    private Jigsaw _jigsawMaster = null!;
    private Transient? _puzzleCompleteBlocker;

    public Grid Grid { get; private set; } = null!;

    /// <summary>Puts a dropped piece into the cell below it, if there is one.</summary>
    public void JigsawReleased(Jigsaw jigsaw)
    {
        if (Grid.GetSnapData(jigsaw) is not { } snap)
        {
            jigsaw.CurrentCoordinate = PuzzleCoordinate.OffTheBoard;
            return;
        }

        jigsaw.MoveTo(snap.Position, SnapSeconds);
        jigsaw.CurrentCoordinate = snap.Coordinate;
        CheckForCompletion();
    }

    /// <summary>Ends the game if each piece lies in its own cell.</summary>
    public void CheckForCompletion()
    {
        if (_jigsawPieces.TrueForAll(static piece => piece.InPosition))
            _puzzleCompleteBlocker?.Delete();
    }

    protected override void CreatePhysicals()
    {
        base.CreatePhysicals();
        _jigsawMaster = new Jigsaw(this);
    }

    protected override IEnumerator RunActivityInternal()
    {
        yield return base.RunActivityInternal();
        yield return GenerateJigsawPuzzle();
        _puzzleCompleteBlocker = NewTransient();

        // A quick child may have placed the last piece before it had arrived on its stack.
        CheckForCompletion();
        yield return _puzzleCompleteBlocker;
        DigitalActivitiesUtil.Celebrate(this, ActivityScene);
        yield return CelebrationSeconds;
    }

    /// <summary>Cuts the picture, draws the board, and lays the pieces of each row onto a stack beside it.</summary>
    private IEnumerator GenerateJigsawPuzzle()
    {
        var loading = Asset.LoadAsync<Sprite>(Keys.PuzzleImage, this);
        yield return loading;
        var picture = loading.Value;
        var pixels = new Vector2(picture.Texture.Width / PuzzleSize, picture.Texture.Height / PuzzleSize);
        var size = pixels / picture.PixelsPerUnit;
        Grid = new Grid(size.X, size.Y, StartX, StartY, PuzzleSize);
        Grid.GenerateLines(GetParentSceneObject());
        for (var x = 0; x < PuzzleSize; x++)
        {
            for (var y = 0; y < PuzzleSize; y++)
            {
                var piece = _jigsawMaster.Clone();
                var area = new Rect(pixels * new Vector2(x, y), pixels);
                piece.InitializeJigsaw(new Sprite(picture.Texture, area, new Vector2(0.5f), picture.PixelsPerUnit), new PuzzleCoordinate(x, y));
                piece.OnReleaseHold += JigsawReleased;
                piece.BringToFront();
                _jigsawPieces.Add(piece);
                piece.MoveTo(new Vector3(StartX, size.Y * y + StartY, 0), DealSeconds);
                yield return BetweenPiecesSeconds;
            }
        }
    }
}
