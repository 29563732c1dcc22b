/*
 * Runs a fixed number of rounds in which tiles are dragged onto matching cards or the slots beside
 * them. LoadAllContent fetches the items once, and PlayRound then picks some at random, builds a
 * tile, a card and a slot for each, and waits until the count of found items reaches the number of
 * pairs. The drag callbacks raise that count through FoundPossibleTarget. ClearAndReset must run
 * between rounds, since the lists and the count are shared by all of them. Derived games change
 * the items and the look of the tiles by overriding GetVocabPhysicalData, InitRowData and
 * CreateVocabPhysical.
 */
using System;
using System.Collections;
using System.Collections.Generic;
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
using GameWorld.Learning.Core;
using Tech.Engine;
using Tech.General;
using Looks = Client.Assets.Activities.DigitalActivities.MatchMaster.UI;
using Templates = Client.Assets.Activities.DigitalActivities.MatchMaster.Physicals;

namespace Client.Activities.DigitalActivities.MatchMaster;

/// <summary>A game in which each picture is dragged to its written word. Derived games match other things in the same way.</summary>
public class MatchMasterActivity : WordGame<MatchMasterScene>
{
    private const float PlaceholderPictureSide = 0.56f;

    /// <summary>The time in which the UI layout positions new tiles.</summary>
    private const float LayoutSeconds = 0.01f;

    private const float AfterRoundSeconds = 1;
    private const float CelebrationSeconds = 1;

    /// <summary>The position outside the screen at which the tiles of a round are created and laid out.</summary>
    private static readonly Vector3 HiddenPosition = new(-1000, -1000, 0);

    /// <summary>
    /// Added to the size of a card to get the size of its background box, so a card of 1 by 1 has a
    /// box of 1.3 by 1.36.
    /// </summary>
    private static readonly Vector2 BoxMargin = new(0.3f, 0.36f);

    /// <summary>
    /// Items already used in this round, so that no two rows ask for the same one. The list is
    /// emptied after each round, so an item can return in a later round.
    /// </summary>
    private readonly List<VocabPhysicalData> _excludedVocabElements = [];
    /// <summary>
    /// The slots and cards on which a tile can be dropped. The dragged tiles are not in this list,
    /// so they never count as targets for each other.
    /// </summary>
    private readonly List<VocabPhysical> _targetElements = [];
    private readonly List<VocabPhysical> _requiresBoxes = [];
    private readonly List<VocabPhysical> _allVocabs = [];
    private readonly List<WorldText> _textToStandardize = [];
    /// <summary>
    /// The upper limit of pairs in a round. It is raised once, after the second of three rounds, so
    /// the rounds have up to 2, 2 and 3 pairs. ClearAndReset leaves it alone.
    /// </summary>
    private int _maxItems = 2;
    /// <summary>
    /// Counts correct drops in the current round. PlayRound ends when it equals the number of
    /// pairs.
    /// </summary>
    private int _foundItems;
    private VocabPhysical _vocabPhysicalMaster = null!;
    private VocabPhysical _emptyDisplayVocabMaster = null!;
    private VocabPhysical _selectableVocabMaster = null!;
    private RectTransformSprite _rectTransformSpriteMaster = null!;
    private TopUI _topUI = null!;
    private ReadyScreen _readyScreen = null!;
    private AnswerSounds _sounds = null!;
    private Sprite _boxSprite = null!;
    private List<VocabPhysicalData> _items = [];
    private Vector3 _answerParentOriginalPosition;
    private Vector3 _selectionParentOriginalPosition;

    /// <param name="learningElementRegister">Not used: the game records no results for single words.</param>
    public MatchMasterActivity(WordListActivityData activityData, ActivitySequence activity, ILearningElementTracker? learningElementRegister)
        : base(activityData, activity)
    {
    }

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
        _sounds = AnswerSounds.OfMushroomGame(this);
    }

    /// <summary>
    /// The items are fetched before the base content is loaded. An override whose items need its
    /// own assets must therefore load those before it calls this method.
    /// </summary>
    protected override IEnumerator LoadAllContent()
    {
        yield return GetVocabPhysicalData(items => _items = items);
        var box = Asset.LoadAsync<Sprite>(Looks.TileBlank, this);
        yield return box;
        _boxSprite = box.Value;
        yield return base.LoadAllContent();
        yield return DigitalActivitiesUtil.LoadBackground(this, Layout.SceneBGImage, ShadowMatchUpMainLoop.GetRandomBackground());
        // The positions from the scene are saved before the first round, because HideAwayParents
        // overwrites them and needs them to bring the parents back.
        _answerParentOriginalPosition = Layout.AnswerPositionsSceneObject.Transform.LocalPosition;
        _selectionParentOriginalPosition = Layout.SelectionPositionsSceneObject.Transform.LocalPosition;
    }

    protected override IEnumerator RunActivityInternal()
    {
        yield return base.RunActivityInternal();
        yield return _readyScreen.Open(ActivitySequence, Title);
        _topUI.Open(Title, MatchMasterActivitySettings.MaxRounds);
        for (var round = 0; round < MatchMasterActivitySettings.MaxRounds; round++)
        {
            yield return PlayRound();
            _topUI.RoundCount++;
            yield return AfterRoundSeconds;
            ClearAndReset();
            // The last round is slightly harder.
            if (round == MatchMasterActivitySettings.MaxRounds - 2)
                _maxItems++;
        }

        CommonUI.SetVisible(CommonUI.DisplayMode.HIDDEN);
        Completed = true;
        Layout.ThumbsUpSceneObject.Active = true;
        DigitalActivitiesUtil.Celebrate(this, ActivityScene);
        yield return CelebrationSeconds;
        yield return DigitalActivitiesUtil.OfferPracticeAgain(ActivitySequence);
    }

    /// <summary>Loads all items that can be matched.</summary>
    protected virtual IEnumerator GetVocabPhysicalData(Action<List<VocabPhysicalData>> vocabDataRetrieved)
    {
        yield return LoadWords();
        vocabDataRetrieved(Choices.ConvertAll(word => new VocabPhysicalData(word.Text!, AssetsOf(word).Picture(), AssetsOf(word).AudioClip)));
    }

    /// <summary>Called before the tiles of each row are created.</summary>
    protected virtual void InitRowData()
    {
    }

    /// <summary>
    /// Called three times for each row, once per tile type, with the same item. It works on a
    /// clone, so the master stays unchanged for later tiles. Overrides call this version first and
    /// then adjust the tile it returns.
    /// </summary>
    protected virtual VocabPhysical CreateVocabPhysical(
        VocabPhysical masterPhysical, string text, Sprite? sprite, AudioClip? audioClip, VocabTileType vocabTileType)
    {
        var tile = masterPhysical.Clone();
        tile.Sprite = sprite;
        tile.Audio = audioClip;
        if (vocabTileType == VocabTileType.Target)
        {
            // The card shows only the word. Its renderer is switched off so that the picture does
            // not give the answer away.
            tile.SetText(text, Color.Black);
            tile.Layout.SpriteRenderer.Enabled = false;
        }
        else if (vocabTileType == VocabTileType.Selectable)
        {
            tile.Draggable = true;
            tile.BringToFront();
        }
        else
        {
            tile.Layout.SpriteRenderer.ShowFitted(sprite, PlaceholderPictureSide);
        }

        return tile;
    }

    /// <summary>Deletes the tiles of a round.</summary>
    protected virtual void ClearAndReset()
    {
        _allVocabs.ForEach(static tile => tile.Delete());
        _allVocabs.Clear();
        _targetElements.Clear();
        _requiresBoxes.Clear();
        _excludedVocabElements.Clear();
        _textToStandardize.Clear();
        _foundItems = 0;
    }

    /// <summary>A routine that creates the tiles of a round, and ends when all of them have been placed.</summary>
    private IEnumerator PlayRound()
    {
        // The tiles are built off screen, so that they are not seen before the layout has put them
        // in place.
        HideAwayParents(true);
        var pairs = CreateVocabPhysicals(_items);
        CreateBackgroundBoxes();
        yield return LayoutSeconds;
        HideAwayParents(false);
        // Stores the place to which a wrong drop sends the tile back. This has to follow the
        // return of the parents, or that place would be off screen.
        foreach (var (tile, _) in pairs)
            tile.SetOriginalPosition(tile.Position);

        // Checks once per frame. Without any items there are no pairs, so 0 equals 0 and the round
        // ends immediately.
        while (_foundItems != pairs.Count)
            yield return null;
    }

    private void HideAwayParents(bool hide)
    {
        Layout.AnswerPositionsSceneObject.Transform.LocalPosition = hide ? HiddenPosition : _answerParentOriginalPosition;
        Layout.SelectionPositionsSceneObject.Transform.LocalPosition = hide ? HiddenPosition : _selectionParentOriginalPosition;
    }

    /// <summary>Creates the tiles of a round.</summary>
    private List<(VocabPhysical Selectable, VocabPhysical Target)> CreateVocabPhysicals(List<VocabPhysicalData> vocabData)
    {
        var pairs = new List<(VocabPhysical Selectable, VocabPhysical Target)>();
        // Never asks for more rows than there are items, so the random choice in CreateRow does
        // not run out.
        var count = Math.Min(vocabData.Count, _maxItems);
        while (pairs.Count < count)
            pairs.Add(CreateRow(vocabData, pairs.Count));
        // Cards get their parent in the order of the rows, but the tiles in random order, so a
        // tile's place says nothing about its match.
        foreach (var (tile, _) in Rand.ToRandomizedOrder(pairs))
            tile.SetParent(Layout.SelectionPositionsSceneObject);
        // Gives the words on the cards a common font size. The routine belongs to the first card
        // and works on a copy of the list, which ClearAndReset empties later. A label in the list
        // implies at least one pair, so index 0 exists.
        if (_textToStandardize.Count > 0)
            pairs[0].Target.NewCoroutine(() => TypesetUtility.StandardizeFontSize([.. _textToStandardize]));
        return pairs;
    }

    /// <summary>
    /// Builds one tile, card and slot from a random unused item and links them. The tile and the
    /// card both point to the slot, which is how FoundPossibleTarget recognises a match.
    /// </summary>
    private (VocabPhysical Selectable, VocabPhysical Target) CreateRow(List<VocabPhysicalData> vocabData, int row)
    {
        InitRowData();
        var item = Rand.RandomItem(vocabData, _excludedVocabElements);
        _excludedVocabElements.Add(item);
        var tile = CreateVocabPhysical(_selectableVocabMaster, item.Text, item.Sprite, item.AudioClip, VocabTileType.Selectable);
        var card = CreateVocabPhysical(_vocabPhysicalMaster, item.Text, item.Sprite, item.AudioClip, VocabTileType.Target);
        var slot = CreateVocabPhysical(_emptyDisplayVocabMaster, item.Text, item.Sprite, item.AudioClip, VocabTileType.EmptyPlaceholder);
        tile.MatchingVocabPhysical = slot;
        card.SnapToPlaceholder = slot;
        card.SetParent(Layout.AnswerPositionsSceneObject);
        slot.SetParent(Layout.AnswerPositionsSceneObject);
        tile.OnDraggableSelected += () => Drag(tile);
        tile.SceneObjectName = $"Selectable{row}";
        card.SceneObjectName = $"TargetAnswer{row}";
        slot.SceneObjectName = $"TargetEmptyAnswer{row}";

        _targetElements.AddRange([slot, card]);
        _requiresBoxes.Add(card);
        _allVocabs.AddRange([slot, card, tile]);
        // Only cards whose label exists and is active take part in the common font size.
        if (card.GetTypesetObject() is { SceneObject.Active: true } label)
            _textToStandardize.Add(label);
        return (tile, card);
    }

    private void CreateBackgroundBoxes()
    {
        // Arranges the cards first, because the sizes read in the loop depend on the layout.
        Layout.AnswerPositionsSceneObject.Arrange();
        foreach (var card in _requiresBoxes)
        {
            // Fits the collider to the card's laid-out size, without the margin that the visible
            // box gets.
            card.SceneObject.Get<BoxCollider2D>()!.Size = card.RectTransform.Size;
            // Ties the box to the card, so that it does not have to be deleted separately in
            // ClearAndReset.
            card.SetDependant(_rectTransformSpriteMaster.CreateBox(_boxSprite, card.Transform, card.RectTransform.Size + BoxMargin));
        }
    }

    private void Drag(VocabPhysical selected)
    {
        selected.BringToFront();
        // The target is looked up inside the callback, so it reflects where the tile is dropped
        // and not where the drag began.
        selected.Carry(() => FoundPossibleTarget(selected, selected.PlaceUnder(_targetElements)));
    }

    /// <summary>Places a tile that was dropped on its slot or on the matching card, and sends it back from anywhere else.</summary>
    private void FoundPossibleTarget(VocabPhysical selectedVocab, VocabPhysical? targetVocab)
    {
        var slot = selectedVocab.MatchingVocabPhysical!;
        // Accepts the slot itself or the card that points to it. With no target both tests are
        // false, because the slot is not null, so a drop on empty space takes the path for a
        // mistake.
        if (targetVocab == slot || targetVocab?.SnapToPlaceholder == slot)
        {
            selectedVocab.Land(slot.Position, ActivityScene.Cheer);
            // The slot's own picture is hidden, as the tile now lies on top of it.
            slot.ShowSprites(false);
            selectedVocab.PlayAudio();
            _foundItems++;
            _sounds.PlayRight();
            return;
        }

        // Play the word on which the tile was dropped, so that the class hears the mistake.
        targetVocab?.PlayAudio();
        selectedVocab.GoBack();
        _sounds.PlayWrong();
    }

    /// <summary>An item that can be matched.</summary>
    protected sealed record VocabPhysicalData(string Text, Sprite? Sprite, AudioClip? AudioClip);
}
