using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities.Common;
using Client.Entities.ActivityLauncher;
using GameEngine;
using Tech.Engine;
using Tech.General;
using Keys = Client.Assets.Activities.Jigsaw;

namespace Client.Activities.Activities2D.Jigsaw;

/// <summary>A picture is cut into nine pieces, which are dragged onto a board. No lesson and no launcher offers it.</summary>
public sealed class JigsawActivity(ActivityData activityData, ActivitySequence activity) : ActivityMainLoop2D<JigsawActivityScene>(activityData, activity)
{
    private const int PuzzleSize = 3;

    private static readonly Vector2 BoardStart = new(-1.5f, -1);

    private readonly List<Jigsaw> _jigsawPieces = [];
    private Jigsaw _jigsawMaster = null!;
    private AnswerSounds _sounds = null!;

    public Grid Grid { get; private set; } = null!;

    public IReadOnlyList<Jigsaw> JigsawPieces => _jigsawPieces;

    protected override void CreatePhysicals()
    {
        _jigsawMaster = new Jigsaw(this);
        _sounds = AnswerSounds.OfSorting(this);
    }

    protected override IEnumerator RunActivityInternal()
    {
        yield return base.RunActivityInternal();
        var picture = Asset.LoadAsync<Sprite>(Keys.PuzzleImage, this);
        yield return picture;
        yield return GenerateJigsawPuzzle(picture.Value);
        while (_jigsawPieces.Exists(static piece => !piece.InPosition))
            yield return null;
        _allowInput = false;
        DigitalActivitiesUtil.Celebrate(this, ActivityScene);
        yield return 2f;
    }

    /// <summary>The pieces of each row lie in a fan beside it.</summary>
    private IEnumerator GenerateJigsawPuzzle(Sprite picture)
    {
        var pixels = new Vector2(picture.Texture.Width / PuzzleSize, picture.Texture.Height / PuzzleSize);
        Grid = new Grid(pixels / picture.PixelsPerUnit, BoardStart, PuzzleSize);
        var cells = Enumerable.Range(0, PuzzleSize * PuzzleSize).Select(static place => new PuzzleCoordinate(place / PuzzleSize, place % PuzzleSize));
        foreach (var cell in Rand.ToRandomizedOrder(cells.ToList()))
        {
            var below = _jigsawPieces.Count(other => other.TargetCoordinate.Y == cell.Y);
            var piece = _jigsawMaster.Copy();
            var area = new Rect(pixels * new Vector2(cell.X, cell.Y), pixels);
            piece.InitializeJigsaw(new Sprite(picture.Texture, area, new Vector2(0.5f), picture.PixelsPerUnit), cell);
            piece.BringToFront();
            piece.SetRotation(Rand.NextFloat(-9, 9));
            piece.OnReleaseHold += JigsawReleased;
            piece.GlideTo(new Vector3(-2.7f + 0.4f * below, 1.15f * cell.Y - 0.15f, 0));
            _jigsawPieces.Add(piece);
            yield return 0.1f;
        }
    }

    private void JigsawReleased(Jigsaw piece)
    {
        piece.CurrentCoordinate = Grid.CellAt(piece.Position);
        if (piece.CurrentCoordinate is not { } cell)
            return;
        piece.SetRotation(0);
        piece.GlideTo(Grid.CentreOf(cell));
        if (!piece.InPosition)
            return;
        _sounds.PlayRight();
        ActivityScene.Cheer.Sparkle(Grid.CentreOf(cell));
    }
}
