using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities.Activities2D.MemoryMatch.Physicals;
using Client.Activities.Activities2D.MemoryMatch.Sequences;
using Client.Activities.Common;
using Client.Animations.Activities.MemoryMatch.Animation.ImageRevealingEffects;
using Client.Entities.ActivityLauncher;
using Client.Layouts.Activities.MemoryMatch.MemoryMatchScene;
using Client.Physicals;
using Client.Screens;
using Client.Screens.Common;
using GameEngine;
using GameWorld.Learning.Core;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Tech.General;
using Velmont.Curriculum.Data.Objects;
using Effects = Client.Assets.Activities.MemoryMatch_.Effects;
using RewardImages = Client.Assets.Activities.MemoryMatch_.RewardImages;
using Sounds = Client.FMOD.Banks.MemoryChallenge.sfx.Activities.MemoryChallenge;

namespace Client.Activities.Activities2D.MemoryMatch;

/// <summary>The memory game, in which each word is on two hidden cards. Matching pairs leave the table and uncover a picture.</summary>
public sealed partial class MemoryMatchActivity : WordGame<MemoryMatchScene>
{
    private const float BeforeDealSeconds = 1;
    private const float CardFlightSeconds = 0.5f;
    private const float BetweenCardsSeconds = 0.1f;
    private const float BeforePreviewSeconds = 0.5f;
    private const float BeforeRevealSeconds = 1;
    private const float BeforeBrighteningSeconds = 0.5f;
    private const float BrighteningSeconds = 1.5f;
    private const float AfterRevealSeconds = 0.5f;

    private const string NotEnoughWords = "[MemoryMatch] There are not enough words in the word list to use with the Memory Match activity";

    private static readonly Color Grey = new(0.5f, 0.5f, 0.5f);

    private readonly MemoryMatchLevel _level;
    private readonly MemoryMatchClassroom _sequence;
    private List<CardData> _dataList = [];
    private Card _cardMaster = null!;
    private FMODEvent _cardDealSound = null!;
    private FMODEvent _peekOnSound = null!;
    private FMODEvent _peekOffSound = null!;
    private FMODEvent _finalRevealSound = null!;
    private Transient? _flipCardRoutine;
    private MemoryMatchGameMode _gameMode;

    /// <param name="activityData">The words to choose from.</param>
    /// <param name="activity">The sequence that runs the game.</param>
    /// <param name="learningResultRegister">Not used: the game reports no results for single words.</param>
    public MemoryMatchActivity(WordListActivityData activityData, ActivitySequence activity, ILearningElementTracker? learningResultRegister)
        : base(activityData, activity)
    {
        _level = SetDependant(new MemoryMatchLevel(2 * Choices.Count));
        _sequence = SetDependant(IsClassroomEdition ? new MemoryMatchClassroom(this) : new MemoryMatchGameWorld(this));
        if (IsClassroomEdition)
        {
            MemoryMatchLevel.MaximizeDificulty();
        }
        else if (RuntimeInstance.Runtime is { } runtime)
        {
            // The difficulty is kept until the root scope ends. An earlier game may have subscribed already.
            runtime.Deleted -= MemoryMatchLevel.ResetDifficulty;
            runtime.Deleted += MemoryMatchLevel.ResetDifficulty;
        }
    }

    private event Action<Pair<PlayerActionResult, bool>>? PlayerAction;

    public enum MemoryMatchGameMode
    {
        PictureToPicture,
        PictureToWord,
        WordToWord,
    }

    /// <summary>The end of a turn. Two cards that were turned are always a <see cref="PairFound"/>; the flag beside it tells whether they match.</summary>
    public enum PlayerActionResult
    {
        Unknown,
        PairFound,
        IncorrectPair,
        ReshuffleCards,
    }

    /// <summary>Whether a tap can turn a card or continue the game. False while another screen covers the game.</summary>
    public bool InFocus { get; set; } = true;

    /// <summary>Whether a card says its word when it is turned.</summary>
    public bool AudioEnabled { get; private set; } = true;

    public bool IsSuspended { get; private set; }

    /// <summary>The cards of the current deal; null between deals.</summary>
    public MemoryMatchGrid? Grid { get; private set; }

    internal Card? FirstSelectedCard { get; set; }

    internal Card? SecondSelectedCard { get; set; }

    /// <summary>Whether a turn is being shown, during which no other card can be turned.</summary>
    internal bool CardInteractionInProgress { get; set; }

    internal FMODEvent CardCorrectSound { get; private set; } = null!;

    internal FMODEvent CardIncorrectSound { get; private set; } = null!;

    private static bool IsClassroomEdition => !WrenfoldApp.IsWorld;

    private MemoryMatchSceneLayout Layout => ActivityScene.SceneLayout;

    public override void Suspend()
    {
        IsSuspended = true;
        base.Suspend();
    }

    public override void Resume()
    {
        base.Resume();
        IsSuspended = false;
    }

    /// <summary>Shows the effect with which a card leaves the table.</summary>
    public void SpawnDeathEffect(Card card)
    {
        if (!IsDeleted)
            this.SpawnEffect(Effects.CardDestroyed, card.Position, card.GetHighestSortingOrder());
    }

    /// <summary>Reports the result of a turn.</summary>
    /// <returns>Whether the game was waiting for a turn.</returns>
    internal bool EndTurn(PlayerActionResult result, bool match)
    {
        if (PlayerAction == null)
            return false;
        PlayerAction(new Pair<PlayerActionResult, bool>(result, match));
        return true;
    }

    protected override void CreatePhysicals()
    {
        _cardMaster = new Card(this);
        CreateControls();
        Effect.Initialize<Effects>(this);
        CardCorrectSound = NewSound(Sounds.sfx_CardCorrect);
        CardIncorrectSound = NewSound(Sounds.sfx_CardIncorrect);
        _cardDealSound = NewSound(Sounds.sfx_CardDeal);
        _peekOnSound = NewSound(Sounds.sfx_CardPeekOpen);
        _peekOffSound = NewSound(Sounds.sfx_CardPeekClose);
        _finalRevealSound = NewSound(Sounds.sfx_FinalReveal);
    }

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();
        yield return DigitalActivitiesUtil.LoadBackground(this, Layout.BGImageHolder, Rand.RandomEnumVal<RewardImages>());
        if (IsClassroomEdition)
            yield return LoadEyes();
        yield return LoadWords();
        ActivityScene.LosingFocus += _ => InFocus = false;

        // Waits, so that the tap that closed the other screen does not turn a card.
        ActivityScene.GainingFocus += _ => NewScheduleOncef(AfterPopupSeconds, () => InFocus = true);
    }

    protected override IEnumerator RunActivityInternal()
    {
        yield return base.RunActivityInternal();
        if (Choices.Count < FewestChoices)
        {
            Log.Error(NotEnoughWords);
            yield break;
        }

        SetupInGameMenu();
        yield return GetUserSettings();
        Layout.ImageRevealingEffectsAnimator.SceneObject.Active = true;
        if (CommonUI.CurrentDisplayMode != CommonUI.DisplayMode.InGame)
            CommonUI.SetVisible(CommonUI.DisplayMode.InGame, updateStats: true, muteSound: true, force: true);

        var wrongPairs = 0;
        do
        {
            yield return Deal();
            yield return PlayTurns(() => wrongPairs++);
        }
        while (Grid!.HasCards);

        DisplayInGameMenu(false);
        yield return BeforeRevealSeconds;
        yield return RevealBG();
        yield return _sequence.WaitForTapToResume();
        if (IsClassroomEdition)
            yield break;
        Completed = true;
        SetResult(_level.GetResult(wrongPairs));
    }

    private FMODEvent NewSound(Sounds key) => new(key, this, fadeOutOnStop: true);

    /// <summary>A routine that puts new cards on the table and shows them. It ends when the cards begin to turn back.</summary>
    private IEnumerator Deal()
    {
        ResetPreview();
        Grid?.ApplyToAll(static card => card.Explode());
        Grid = null;
        _allowInput = false;
        var level = _level.Data;
        var words = Choices.ToList();
        while (words.Count > level.TotalCards / 2)
            Rand.PopRandom(words);
        yield return AssignCardData(words);
        var cell = new Vector2(ScreenSize) / new Vector2(level.Columns, level.Rows);
        Grid = new MemoryMatchGrid(level.Columns, level.Rows, GenerateCards(level.TotalCards, cell), ScreenSize);
        Layout.MaskPlaceholder.SceneObject.Active = true;
        Layout.BGImageHolder.Color = Grey;
        yield return BeforeDealSeconds;

        yield return PositionCards(Grid);
        yield return BeforePreviewSeconds;
        yield return PreviewAllCards(PreviewDuration, quickPreview: true);
    }

    /// <summary>A routine that prepares the content of the cards. Each card has a character of its own on its back, by which the class can name it.</summary>
    private IEnumerator AssignCardData(List<CurriculumWord> words)
    {
        var loading = MemoryMatchAssetLoader.GetCharacterIcons(this);
        yield return loading;
        var icons = loading.Value;
        _dataList = words.ConvertAll(word => new CardData(
            word.Text!, AssetsOf(word).Picture(), AssetsOf(word).AudioClip, Rand.PopRandom(icons), Rand.PopRandom(icons), cardBackBG: null));
    }

    /// <param name="count">The number of cards.</param>
    /// <param name="cell">The size of a card on the table.</param>
    private List<Card> GenerateCards(int count, Vector2 cell)
    {
        if (count % 2 != 0)
            throw new InvalidOperationException($"[MemoryMatch] Cannot have an uneven number of cards...duh, Supplied count: {count}");
        if (_dataList.Count < count / 2)
            throw new InvalidOperationException(NotEnoughWords);
        var fontSize = FindTheBestFontSize(cell);
        var cards = new List<Card>();
        for (var pairID = 0; pairID < count / 2; pairID++)
        {
            var data = Rand.PopRandom(_dataList);
            cards.Add(MakeCard(data, data.CardBackIconA, pairID, isWritten: _gameMode == MemoryMatchGameMode.WordToWord, fontSize));
            cards.Add(MakeCard(data, data.CardBackIconB, pairID, isWritten: _gameMode != MemoryMatchGameMode.PictureToPicture, fontSize));
        }

        return cards;
    }

    private Card MakeCard(CardData data, Sprite cardBackIcon, int pairID, bool isWritten, float fontSize)
    {
        var card = _cardMaster.Clone();
        if (isWritten)
            card.InitializeCard(this, cardBackIcon, data.Name, pairID, data.Audio, frontSprite: null, data.CardBackBG, fontSize);
        else
            card.InitializeCard(this, cardBackIcon, "", pairID, data.Audio, data.Sprite, data.CardBackBG, fontSize: -1);
        card.SceneObjectName = "memorymatch_card_" + data.Name;
        card.BringToFront();
        card.Position = Vector3.Zero;
        card.OnFlipCardInteraction += TurnCard;
        return card;
    }

    /// <summary>The common font size of all cards, at which the longest single word fits.</summary>
    private float FindTheBestFontSize(Vector2 cell)
    {
        var longest = _dataList.SelectMany(static data => data.Name.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries))
            .MaxBy(static part => part.Length) ?? "";
        var probe = _cardMaster.Clone();
        probe.InitializeCard(this, _dataList[0].CardBackIconA, longest, pairID: 0, audio: null, frontSprite: null, cardBackBG: null, fontSize: -1);
        probe.PrepareScale(cell);
        var size = probe.GetAutoTextSize();
        probe.Delete();
        return size;
    }

    private IEnumerator PositionCards(MemoryMatchGrid grid)
    {
        foreach (var cell in grid.Cells)
        {
            _cardDealSound.Play(force: true);
            grid.GetCard(cell)!.LerpPosition(grid.GetTargetPosition(cell), CardFlightSeconds);
            yield return BetweenCardsSeconds;
        }
    }

    private void TurnCard(Card card)
    {
        if (!CardInteractionInProgress && card != FirstSelectedCard)
            _flipCardRoutine = NewCoroutine(() => _sequence.FlipInteraction(card));
    }

    /// <summary>A routine in which the players turn cards, until none is left or the teacher asks for new ones.</summary>
    private IEnumerator PlayTurns(Action foundWrongPair)
    {
        DisplayInGameMenu(true);
        _allowInput = true;
        while (Grid!.HasCards)
        {
            // Automatic play can be switched on in the middle of a turn.
            var turn = WaitForTurn();
            while (!turn.IsDeleted)
                yield return IsAutomated ? RunAutomation() : null;
            if (!turn.Value.B)
                foundWrongPair();
            if (turn.Value.A != PlayerActionResult.ReshuffleCards)
                continue;
            DisplayInGameMenu(false);
            yield return ClearCurrentSelection();
            _allowInput = false;
            yield break;
        }
    }

    private Future<Pair<PlayerActionResult, bool>> WaitForTurn()
    {
        var turn = NewFuture<Pair<PlayerActionResult, bool>>();
        PlayerAction += turn.SetValue;
        turn.Deleted += _ => PlayerAction -= turn.SetValue;
        return turn;
    }

    /// <summary>Stops the turn that is being shown, if there is one, and allows what it has forbidden until its end.</summary>
    private void AbandonTurn()
    {
        if (IsNullOrDeleted(_flipCardRoutine))
            return;
        _flipCardRoutine!.Delete();
        CardInteractionInProgress = false;
        _allowInput = true;
    }

    /// <summary>A routine that abandons the current turn and turns its cards back.</summary>
    private IEnumerator ClearCurrentSelection()
    {
        AbandonTurn();
        Card?[] selected = [FirstSelectedCard, SecondSelectedCard];
        FirstSelectedCard = null;
        SecondSelectedCard = null;
        yield return NewBarrier([.. selected.OfType<Card>().Select(card => NewCoroutine(card.UnFlipCard))]);
    }

    private IEnumerator RevealBG()
    {
        AnimationUtility.Play(Layout.ImageRevealingEffectsAnimator, ImageRevealingEffectsAnimations.ImageReveal);
        yield return BeforeBrighteningSeconds;
        var brightening = NewTimerf(BrighteningSeconds);
        brightening.Tick += () => Layout.BGImageHolder.Color = Color.Lerp(Layout.BGImageHolder.Color, Color.White, brightening.PercentageComplete);
        _finalRevealSound.Play();
        ActivityScene.Cheer.ThrowConfetti();
        yield return brightening;
        while (_finalRevealSound.IsPlaying)
            yield return null;
        yield return AfterRevealSeconds;
    }

    /// <summary>The content of the two cards of a word.</summary>
    public sealed class CardData(string name, Sprite? sprite, AudioClip? audio, Sprite cardBackIconA, Sprite cardBackIconB, Sprite? cardBackBG)
    {
        public string Name => name;

        public Sprite? Sprite => sprite;

        public AudioClip? Audio => audio;

        public Sprite CardBackIconA => cardBackIconA;

        public Sprite CardBackIconB => cardBackIconB;

        /// <summary>Null keeps the back of the template.</summary>
        public Sprite? CardBackBG => cardBackBG;
    }
}
