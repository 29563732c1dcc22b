using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities.Activities2D;
using Client.Activities.Common;
using Client.Activities.DigitalActivities.Common.Physicals;
using Client.Activities.DigitalActivities.Common.UIs;
using Client.Activities.DigitalActivities.MatchUp;
using Client.Entities.ActivityLauncher;
using Client.Layouts.Activities.DigitalActivities.MatchMaster.Scene.MatchMasterScene;
using Client.Screens.Common;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.General;
using Looks = Client.Assets.Activities.DigitalActivities.MatchMaster.UI;
using Templates = Client.Assets.Activities.DigitalActivities.MatchMaster.Physicals;

namespace Client.Activities.DigitalActivities.MatchMaster;

/// <summary>Each picture is dragged to its written word. Those that derive from it match other things in the same way.</summary>
public class MatchMasterActivity(WordListActivityData activityData, ActivitySequence activity) : WordGame<MatchMasterScene>(activityData, activity)
{
    protected static readonly Color WordColour = Color.FromHex("#3A4A6B");

    private static readonly int[] PairsOfRounds = [2, 2, 3];
    private static readonly Vector2 BoxMargin = new(0.3f, 0.36f);

    private readonly List<VocabPhysical> _targetElements = [];
    private readonly List<VocabPhysical> _selectables = [];
    private VocabPhysical _vocabPhysicalMaster = null!;
    private VocabPhysical _emptyDisplayVocabMaster = null!;
    private VocabPhysical _selectableVocabMaster = null!;
    private RectTransformSprite _rectTransformSpriteMaster = null!;
    private TopUI _topUI = null!;
    private ReadyScreen _readyScreen = null!;
    private AnswerSounds _sounds = null!;
    private Future<Sprite> _boxSprite = null!;
    private List<VocabPhysicalData> _vocabPhysicalDatas = [];

    /// <summary>The tiles of the round that are dragged; each knows its empty place.</summary>
    public IReadOnlyList<VocabPhysical> Selectables => _selectables;

    protected virtual string Title => "Match Master Words";

    protected virtual object ReadyScreenPrefabKey => Templates.MatchMasterReadyScreen;

    private MatchMasterSceneLayout Layout => ActivityScene.SceneLayout;

    protected override void CreatePhysicals()
    {
        _vocabPhysicalMaster = new VocabPhysical(this);
        _rectTransformSpriteMaster = new RectTransformSprite(this);
        _emptyDisplayVocabMaster = new VocabPhysical(Templates.EmptyDisplayVocabElement, this);
        _selectableVocabMaster = new VocabPhysical(Templates.SelectableVocabElement, this);
        _topUI = new TopUI(this);
        _readyScreen = new ReadyScreen(this, ReadyScreenPrefabKey);
        _sounds = AnswerSounds.OfMatching(this);
    }

    protected override IEnumerator LoadAllContent()
    {
        _boxSprite = Asset.LoadAsync<Sprite>(Looks.TileBlank, this);
        yield return GetVocabPhysicalData(items => _vocabPhysicalDatas = items);
        yield return _boxSprite;
        yield return base.LoadAllContent();
        yield return DigitalActivitiesUtil.LoadBackground(this, Layout.SceneBGImage, MatchUpBoard.GetRandomBackground());
    }

    protected override IEnumerator RunActivityInternal()
    {
        yield return base.RunActivityInternal();
        yield return _readyScreen.Open(ActivitySequence, Title);
        _topUI.Open(Title, PairsOfRounds.Length);
        foreach (var pairs in PairsOfRounds)
        {
            CreateVocabPhysicals(Rand.RandomItem(_vocabPhysicalDatas, Math.Min(pairs, _vocabPhysicalDatas.Count)));
            while (_selectables.Exists(static tile => tile.Draggable))
                yield return null;
            _topUI.RoundCount++;
            yield return 1.0f;
            ClearAndReset();
        }

        CommonUI.SetVisible(CommonUI.DisplayMode.HIDDEN);
        Layout.ThumbsUpSceneObject.Active = Completed = true;
        DigitalActivitiesUtil.Celebrate(this, ActivityScene);
        yield return 1.5f;
        yield return DigitalActivitiesUtil.OfferPracticeAgain(ActivitySequence);
    }

    /// <summary>Loads all that can be matched.</summary>
    protected virtual IEnumerator GetVocabPhysicalData(Action<List<VocabPhysicalData>> vocabDataRetrieved)
    {
        yield return LoadWords();
        vocabDataRetrieved(Words.ConvertAll(word => new VocabPhysicalData(word.Text!, AssetsOf(word).Picture(), AssetsOf(word).AudioClip)));
    }

    /// <summary>Shows an item on the tile that is dragged, and on the card that it belongs to.</summary>
    protected virtual void Dress(VocabPhysicalData item, VocabPhysical tile, VocabPhysical card)
    {
        tile.Sprite = item.Sprite;
        card.SetText(item.Text, WordColour);
    }

    protected virtual void ClearAndReset()
    {
        foreach (var piece in _targetElements.Concat(_selectables))
            piece.Delete();
        _targetElements.Clear();
        _selectables.Clear();
    }

    private void CreateVocabPhysicals(List<VocabPhysicalData> items)
    {
        var cards = items.ConvertAll(CreateRow);
        foreach (var tile in Rand.ToRandomizedOrder(_selectables))
            tile.SetParentAndReset(Layout.SelectionPositionsSceneObject);
        Layout.SelectionPositionsSceneObject.Arrange();
        Layout.AnswerPositionsSceneObject.Arrange();
        _selectables.ForEach(static tile => tile.SetOriginalPosition(tile.Position));
        foreach (var card in cards)
        {
            card.SceneObject.Get<BoxCollider2D>()!.Size = card.RectTransform.Size;
            card.SetDependant(_rectTransformSpriteMaster.CreateBox(_boxSprite.Value, card.Transform, card.RectTransform.Size + BoxMargin));
        }

        foreach (var piece in _targetElements.Concat(_selectables))
            Flourish.Arrive(piece.SceneObject, 0.1f * (1.2f - piece.Position.Y));
        var labels = cards.ConvertAll(static card => card.GetTypesetObject()!).FindAll(static label => label.SceneObject.Active);
        if (labels.Count > 0)
            cards[0].NewCoroutine(() => TypesetUtility.StandardizeFontSize(labels));
    }

    /// <returns>The row's card.</returns>
    private VocabPhysical CreateRow(VocabPhysicalData item)
    {
        var tile = _selectableVocabMaster.Copy();
        var card = _vocabPhysicalMaster.Copy();
        var slot = _emptyDisplayVocabMaster.Copy();
        tile.Audio = card.Audio = slot.Audio = item.AudioClip;
        tile.MatchingVocabPhysical = card.SnapToPlaceholder = slot;
        Dress(item, tile, card);
        card.SetParentAndReset(Layout.AnswerPositionsSceneObject);
        slot.SetParentAndReset(Layout.AnswerPositionsSceneObject);
        _targetElements.AddRange([slot, card]);

        tile.Draggable = true;
        tile.BringToFront();
        tile.OnDraggableSelected += () =>
        {
            tile.BringToFront();
            tile.Carry(() => FoundPossibleTarget(tile, tile.PlaceUnder(_targetElements)));
        };
        _selectables.Add(tile);
        return card;
    }

    private void FoundPossibleTarget(VocabPhysical tile, VocabPhysical? target)
    {
        var slot = tile.MatchingVocabPhysical!;
        if (target != slot && target?.SnapToPlaceholder != slot)
        {
            target?.PlayAudio();
            tile.GoBack();
            _sounds.PlayWrong();
            return;
        }

        slot.SceneObject.GetBelow<SpriteRenderer>().ForEach(static renderer => renderer.Enabled = false);
        tile.Land(slot.Position, ActivityScene.Cheer);
        tile.PlayAudio();
        _sounds.PlayRight();
    }

    /// <summary>One thing to be matched.</summary>
    protected sealed record VocabPhysicalData(string Text, Sprite? Sprite, AudioClip? AudioClip);
}
