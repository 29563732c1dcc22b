using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Client.Activities.Activities2D;
using Client.Activities.Common;
using Client.Activities.DigitalActivities.Common.Physicals;
using Client.Activities.DigitalActivities.Common.UIs;
using Client.Layouts.Activities.DigitalActivities.ShadowMatchUp.ShadowMatchUpScene;
using GameEngine;
using Tech.Engine;
using Tech.General;
using Cards = Client.Assets.Activities.DigitalActivities.MatchUpSlices.UI;
using Interface = Client.Assets.Activities.DigitalActivities.Common.UIs;

namespace Client.Activities.DigitalActivities.MatchUp;

/// <summary>The board of the match-up games: a grid of tiles, and loose tiles that are dealt one at a time and dragged to their match.</summary>
/// <param name="startCardSide">The side length of the square card on which the loose tiles are dealt, in units of the scene.</param>
public sealed class MatchUpBoard(ActivityMainLoop game, object readyScreenKey, float startCardSide = 1.95f)
{
    private const float SecondsBetweenArrivals = 0.07f;
    private const float AfterTileSeconds = 0.5f;
    private const float CelebrationSeconds = 0.5f;

    private readonly VocabPhysical _tileMaster = new(game);
    private readonly RectTransformSprite _boxMaster = new(game);
    private readonly TopUI _topUI = new(game, Interface.TopUI1, null);
    private readonly AnswerSounds _sounds = AnswerSounds.OfMushroomGame(game);
    private readonly List<VocabPhysical> _gridTiles = [];
    private ShadowMatchUpScene _scene = null!;
    private Sprite _boxSprite = null!;
    private bool _foundCorrectItem;

    public ReadyScreen ReadyScreen { get; } = new(game, readyScreenKey);

    /// <summary>The loose tile that has to be placed next, or null.</summary>
    public VocabPhysical? Loose { get; private set; }

    /// <summary>The tiles on which a loose tile can be dropped. If several are in reach, the first one counts.</summary>
    public List<VocabPhysical> DropCandidates { get; } = [];

    private ShadowMatchUpSceneLayout Layout => _scene.SceneLayout;

    public IEnumerator Load(ShadowMatchUpScene scene)
    {
        _scene = scene;
        var box = Asset.LoadAsync<Sprite>(Cards.MatchupCard, game);
        yield return DigitalActivitiesUtil.LoadBackground(game, Layout.SceneBGImage, ShadowMatchUpMainLoop.GetRandomBackground());
        yield return box;
        _boxSprite = box.Value;
    }

    /// <summary>Shows the title, and prepares the grid for the tiles.</summary>
    public void Open(string title, int rows, float cell)
    {
        _topUI.Open(title);
        var grid = Layout.GridCenterLayoutGroup;
        grid.Limit = UiGridLimit.FixedRows;
        grid.Count = rows;
        grid.CellSize = new Vector2(cell);
    }

    /// <summary>Creates a tile in the grid, and the hidden loose tile that matches it.</summary>
    public (VocabPhysical Fixed, VocabPhysical Loose) AddPair()
    {
        var grid = Layout.GridCenterLayoutGroup;
        var tile = _tileMaster.Clone();
        var loose = _tileMaster.Clone();
        tile.MatchingVocabPhysical = loose;
        loose.MatchingVocabPhysical = tile;
        tile.SetParentAndReset(grid.SceneObject);
        tile.Resize(grid.CellSize.X);
        _boxMaster.CreateBox(_boxSprite, tile.Transform, grid.CellSize + grid.Spacing);
        Flourish.Arrive(tile.SceneObject, SecondsBetweenArrivals * _gridTiles.Count);
        _gridTiles.Add(tile);

        loose.Resize(grid.CellSize.X);
        loose.Draggable = true;
        loose.SetOriginalPosition(Layout.VocabPositionSceneObject.Transform.Position);
        loose.Position = loose.OriginalPosition;
        loose.SetActive(false);
        loose.OnDraggableSelected += () => loose.Carry(() => Drop(loose));
        return (tile, loose);
    }

    /// <summary>Deals the loose tiles until all of them have been placed, and celebrates the end of the game.</summary>
    /// <param name="dealt">Called with each loose tile when it appears.</param>
    /// <param name="placed">Called with each loose tile and the grid tile on which it has been placed.</param>
    public IEnumerator Play(Action<VocabPhysical>? dealt = null, Action<VocabPhysical, VocabPhysical>? placed = null)
    {
        var start = Layout.VocabPositionSceneObject;
        _boxMaster.CreateBox(_boxSprite, start.Transform, new Vector2(startCardSide));
        start.Active = true;
        yield return null;
        foreach (var tile in Rand.ToRandomizedOrder(_gridTiles))
        {
            Loose = tile.MatchingVocabPhysical!;
            Loose.SetActive(true);
            Loose.BringToFront();
            dealt?.Invoke(Loose);
            Flourish.Arrive(Loose.SceneObject);
            while (!_foundCorrectItem)
                yield return null;
            placed?.Invoke(Loose, tile);
            _foundCorrectItem = false;
            Loose = null;
            yield return AfterTileSeconds;
        }

        game.Completed = true;
        Layout.ThumbsUpSceneObject.Active = true;
        start.Active = false;
        DigitalActivitiesUtil.Celebrate(game, _scene);
        yield return CelebrationSeconds;
        yield return DigitalActivitiesUtil.OfferPracticeAgain(game.ActivitySequence);
    }

    /// <summary>Checks a dropped tile. If it was not dropped on a candidate, it returns without a sound.</summary>
    private void Drop(VocabPhysical loose)
    {
        if (loose.PlaceUnder(DropCandidates) is { } target)
            SnapTo(loose, target);
        else
            loose.GoBack();
    }

    private void SnapTo(VocabPhysical loose, VocabPhysical snapTo)
    {
        if (snapTo.MatchingVocabPhysical != loose)
        {
            loose.GoBack();
            _sounds.PlayWrong();
            return;
        }

        loose.Land(snapTo.Position, _scene.Cheer);
        _foundCorrectItem = true;
        _sounds.PlayRight();
    }
}
