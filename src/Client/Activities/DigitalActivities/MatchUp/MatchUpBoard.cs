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
using Backgrounds = Client.Assets.Activities.DigitalActivities.MatchMaster.UI;
using Cards = Client.Assets.Activities.DigitalActivities.MatchUpSlices.UI;
using Interface = Client.Assets.Activities.DigitalActivities.Common.UIs;

namespace Client.Activities.DigitalActivities.MatchUp;

/// <summary>What the games of shadows, slices and shapes share: a grid of tiles, and their partners, which are dealt one at a time.</summary>
public sealed class MatchUpBoard(ActivityMainLoop game, object readyScreenKey)
{
    private const float StartCardSide = 1.95f;

    private readonly VocabPhysical _tileMaster = new(game);
    private readonly RectTransformSprite _boxMaster = new(game);
    private readonly TopUI _topUI = new(game, Interface.TopUI1, null);
    private readonly ReadyScreen _readyScreen = new(game, readyScreenKey);
    private readonly AnswerSounds _sounds = AnswerSounds.OfMatching(game);
    private readonly List<VocabPhysical> _gridTiles = [];
    private ShadowMatchUpScene _scene = null!;
    private Sprite _boxSprite = null!;

    /// <summary>The tile that waits to be placed, if one does.</summary>
    public VocabPhysical? Loose { get; private set; }

    public IReadOnlyList<VocabPhysical> GridTiles => _gridTiles;

    private ShadowMatchUpSceneLayout Layout => _scene.SceneLayout;

    public static object GetRandomBackground() => Rand.RandomEnumVal([Backgrounds.TileBlank]);

    public IEnumerator Load(ShadowMatchUpScene scene)
    {
        _scene = scene;
        var box = Asset.LoadAsync<Sprite>(Cards.MatchupCard, game);
        yield return DigitalActivitiesUtil.LoadBackground(game, Layout.SceneBGImage, GetRandomBackground());
        yield return box;
        _boxSprite = box.Value;
    }

    /// <summary>Waits for the class to be ready, and makes room for the tiles.</summary>
    public IEnumerator Open(string title, int rows, float cell, float gap)
    {
        yield return _readyScreen.Open(game.ActivitySequence);
        _topUI.Open(title);
        var grid = Layout.GridCenterLayoutGroup;
        grid.Limit = UiGridLimit.FixedRows;
        grid.Count = rows;
        grid.CellSize = new Vector2(cell);
        grid.Spacing = new Vector2(gap);
    }

    /// <summary>Makes a tile in the grid, and its hidden partner.</summary>
    public (VocabPhysical Fixed, VocabPhysical Loose) AddPair()
    {
        var grid = Layout.GridCenterLayoutGroup;
        var tile = _tileMaster.Copy();
        var loose = _tileMaster.Copy();
        tile.MatchingVocabPhysical = loose;
        loose.MatchingVocabPhysical = tile;
        tile.SetParentAndReset(grid.SceneObject);
        tile.Resize(grid.CellSize.X);
        _boxMaster.CreateBox(_boxSprite, tile.Transform, grid.CellSize + grid.Spacing);
        Flourish.Arrive(tile.SceneObject, 0.07f * _gridTiles.Count);
        _gridTiles.Add(tile);

        loose.Resize(grid.CellSize.X);
        loose.SetActive(false);
        loose.OnDraggableSelected += () => loose.Carry(() => Drop(loose));
        return (tile, loose);
    }

    /// <summary>Deals the loose tiles until all are placed, and celebrates.</summary>
    /// <param name="dealt">Called with each loose tile, once it is in front of all others.</param>
    /// <param name="placed">Called with each tile of the grid, once its partner lies on it.</param>
    public IEnumerator Play(Action<VocabPhysical>? dealt = null, Action<VocabPhysical>? placed = null)
    {
        var start = Layout.VocabPositionSceneObject.Transform;
        var startCard = _boxMaster.CreateBox(_boxSprite, start, new Vector2(StartCardSide));
        start.SceneObject.Active = true;
        yield return 0.6f;
        foreach (var tile in Rand.ToRandomizedOrder(_gridTiles))
        {
            var loose = Deal(tile.MatchingVocabPhysical!, start.Position);
            dealt?.Invoke(loose);
            while (Loose != null)
                yield return null;
            yield return 0.25f;
            placed?.Invoke(tile);
            yield return 0.25f;
        }

        game.Completed = true;
        startCard.Delete();
        start.SceneObject.Active = false;
        Layout.ThumbsUpSceneObject.Active = true;
        DigitalActivitiesUtil.Celebrate(game, _scene);
        yield return 1.5f;
        yield return DigitalActivitiesUtil.OfferPracticeAgain(game.ActivitySequence);
    }

    private VocabPhysical Deal(VocabPhysical loose, Vector3 place)
    {
        loose.Position = place;
        loose.Draggable = true;
        loose.SetOriginalPosition(place);
        loose.SetActive(true);
        loose.BringToFront();
        Flourish.Arrive(loose.SceneObject);
        return Loose = loose;
    }

    private void Drop(VocabPhysical loose)
    {
        if (loose.PlaceUnder(_gridTiles) is { } tile && tile == loose.MatchingVocabPhysical)
        {
            loose.Land(tile.Position, _scene.Cheer);
            _sounds.PlayRight();
            Loose = null;
            return;
        }

        loose.GoBack();
        _sounds.PlayWrong();
    }
}
