/*
 * Plays three rounds of a memory game, driven from start to end by the coroutine
 * RunActivityInternal. InitializeRound picks a word, deals and reveals the cards, and then shows
 * the ready button. From there the player's presses carry the round: the ready button starts a
 * coroutine that hides the cards and asks for the word, and a press on a card then starts one that
 * handles the guess. Meanwhile the main coroutine waits on _waitForPlayer, which the correct card
 * deletes, and ClearRound then empties _allCards for the next round.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Client.Activities.Activities2D;
using Client.Activities.Common;
using Client.Activities.DigitalActivities.Common.Physicals;
using Client.Activities.DigitalActivities.Common.UIs;
using Client.Entities.ActivityLauncher;
using Client.Layouts.Activities.DigitalActivities.MiniMemory.MiniMemoryScene;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Tech.General;
using Velmont.Curriculum.Data.Objects;
using MemorySounds = Client.FMOD.Banks.MemoryChallenge.sfx.Activities.MemoryChallenge;
using Templates = Client.Assets.Activities.DigitalActivities.MiniMemory.Physicals;

namespace Client.Activities.DigitalActivities.MiniMemory;

/// <summary>A game in which up to six cards show their pictures and are turned over again. The child then has to find the picture of a word.</summary>
public sealed class MiniMemoryMainLoop(WordListActivityData activityData, ActivitySequence activity) : WordGame<MiniMemoryScene>(activityData, activity)
{
    private const int NumRounds = 3;
    private const int LeastWords = 2;

    /// <summary>The place right of the screen to which the cards leave, in widths of the screen from its left edge.</summary>
    private const float CardExitX = 1.2f;

    private const float DealtScale = 0.05f;
    private const float DealSeconds = 0.65f;
    private const float SlideSeconds = 0.55f;
    private const float WordBarExitSeconds = 0.65f;
    private const float CardExitSeconds = 0.44f;

    private const float BeforeFirstRoundSeconds = 0.33f;
    private const float AfterRoundSeconds = 0.5f;
    private const float BetweenDealtCardsSeconds = 0.09f;
    private const float BeforeRevealSeconds = 1;
    private const float AfterRevealedCardSeconds = 0.75f;
    private const float BetweenHiddenCardsSeconds = 0.15f;
    private const float ReadyButtonExitSeconds = 0.5f;
    private const float BeforeQuestionSeconds = 0.5f;
    private const float BeforePraiseSeconds = 0.1f;
    private const float BetweenExitingCardsSeconds = 0.065f;
    /// <summary>
    /// Must outlast the exit of the last card. That card needs 0.44 s and is deleted 0.065 + 0.5 =
    /// 0.565 s after it starts.
    /// </summary>
    private const float AfterLastExitSeconds = 0.5f;

    private readonly List<MiniMemoryCard> _allCards = [];
    private MiniMemoryCard _cardMaster = null!;
    private MiniMemorySceneLayout _layout = null!;
    private TickStarburst _starburstMaster = null!;
    /// <summary>
    /// Made anew for each round. Its deletion lets RunActivityInternal go on.
    /// </summary>
    private Transient? _waitForPlayer;
    private CurriculumWord _chosenData = null!;
    private MiniMemoryCard _correctCard = null!;
    private ReadyScreen _readyScreen = null!;
    private TopUI _topUI = null!;
    private bool _doneRevealingCards;
    /// <summary>
    /// InitializeRound lowers this to an even number that the words can fill: five words give
    /// Min(6, 5) / 2 * 2 = 4 cards. It is not raised again in later rounds.
    /// </summary>
    private int _numCards = 6;
    private AudioClip _correctSound = null!;
    private AudioClip _yaySound = null!;

    protected override void CreatePhysicals()
    {
        _readyScreen = new ReadyScreen(this, Templates.MiniMemoryReadyScreen);
        _cardMaster = new MiniMemoryCard(this);
        _starburstMaster = new TickStarburst(this);
        _topUI = new TopUI(this);
    }

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();
        var correct = MiniMemoryAssetLoader.GetCorrectSound(this);
        var yay = MiniMemoryAssetLoader.GetYaySound(this);
        // Both sounds load side by side, and their values are read only after the barrier.
        yield return NewBarrier(correct, yay);
        _correctSound = correct.Value;
        _yaySound = yay.Value;
    }

    protected override IEnumerator RunActivityInternal()
    {
        yield return base.RunActivityInternal();
        if (!DigitalActivitiesUtil.CanPlay(this, Words.Count >= LeastWords, "two different words"))
            yield break;

        _layout = ActivityScene.SceneLayout;
        // Subscribed once, outside the loop over the rounds. The handler reads _chosenData when
        // pressed, so it speaks the word of the current round.
        _layout.WordBarButton.OnClick += PlayChosenWordAudio;
        // Not awaited here, so that the words load while the ready screen is showing. The yield on
        // _readyScreen below then waits for the player.
        _readyScreen.Open(ActivitySequence);
        yield return LoadWords();
        yield return _readyScreen;
        yield return BeforeFirstRoundSeconds;
        _topUI.Open("Mini Memory", NumRounds);
        for (var round = 0; round < NumRounds; round++)
        {
            yield return InitializeRound(Choices);
            // The correct card gets its handler only after the ready button's coroutine has run
            // through its pauses, so this exists before anything can delete it.
            _waitForPlayer = NewTransient("MiniMemoryWaitForPlayer");
            yield return _waitForPlayer;
            yield return ClearRound();
            yield return AfterRoundSeconds;
        }

        Completed = true;
        ActivityScene.Cheer.ThrowConfetti();
        yield return DigitalActivitiesUtil.OfferPracticeAgain(ActivitySequence);
    }

    /// <summary>
    /// Starts the movement and returns at once. The target is a local position, so the parents of
    /// both objects must share the same coordinates.
    /// </summary>
    private static void Slide(SceneObject thing, UiRect place, float seconds = SlideSeconds) =>
        Glidex.MoveTo(thing, place.Transform.LocalPosition, seconds, Glidex.EaseType.easeOutCubic, isLocal: true);

    private Transient Say(CurriculumWord word) => this.Say(AssetsOf(word).AudioClip);

    private void PlayChosenWordAudio() => Say(_chosenData);

    /// <summary>
    /// Stays silent until the last card is revealed, so that a press does not talk over the words
    /// of the reveal.
    /// </summary>
    private void PlayCardSound(CurriculumWord word)
    {
        if (_doneRevealingCards)
            Say(word);
    }

    private IEnumerator InitializeRound(List<CurriculumWord> words)
    {
        // An even number, because the grid has two rows.
        _numCards = Math.Min(_numCards, words.Count) / 2 * 2;

        // Drawn without regard to earlier rounds, so a word can come up again.
        _chosenData = Rand.RandomItem(words);
        _layout.WordText.Text = _chosenData.Text!;
        var back = MiniMemoryAssetLoader.GetRandomCardBackground(this);
        yield return back;

        CreateCards(words, back.Value);
        yield return DealCards();
        yield return BeforeRevealSeconds;
        yield return RevealCards();
        _doneRevealingCards = true;
        _layout.ReadyButton.Clicked += () => NewCoroutine(ReadyButton);
        _layout.ReadyButtonSceneObject.Active = true;
        Slide(_layout.ReadyButtonSceneObject, _layout.BottomPosition);
    }

    private void CreateCards(List<CurriculumWord> words, Sprite back)
    {
        // The chosen word goes to a random place, and "used" keeps it off the other cards and
        // prevents repeats. With four cards and target 2, cards 0, 1 and 3 draw other words. This
        // needs at least _numCards words, which InitializeRound ensures.
        var target = Rand.NextInt(_numCards);
        List<CurriculumWord> used = [_chosenData];
        for (var i = 0; i < _numCards; i++)
        {
            var card = _cardMaster.Clone();
            _allCards.Add(card);
            card.SetParentAndReset(_layout.GridSceneObject);
            card.ResetSortingOrders();
            card.SetCardBackImage(back);
            card.Hide();
            if (i == target)
            {
                _correctCard = card;
                card.AssociatedLearningData = _chosenData;
            }
            else
            {
                card.AssociatedLearningData = Rand.RandomItem(words, used);
                used.Add(card.AssociatedLearningData);
            }

            card.SetImage(AssetsOf(card.AssociatedLearningData).Picture());
            card.OnClick = () => PlayCardSound(card.AssociatedLearningData);
            // Hidden until DealCards shows the cards one by one.
            card.ShowSprites(false);
        }
    }

    private IEnumerator DealCards()
    {
        foreach (var card in _allCards)
        {
            card.ShowSprites(true);
            card.SetScale(DealtScale);
            Glidex.ScaleTo(card.SceneObject, Vector3.One, DealSeconds, Glidex.EaseType.easeOutBack);
            yield return BetweenDealtCardsSeconds;
        }
    }

    private IEnumerator RevealCards()
    {
        foreach (var card in _allCards)
        {
            // Waits for the turn but not for the speech. With a turn of 0.65 s and a pause of 0.75
            // s, the words start 1.4 s apart, and a longer recording runs into the next turn.
            yield return card.RotateCardToShow();
            Say(card.AssociatedLearningData);
            yield return AfterRevealedCardSeconds;
        }
    }

    /// <summary>Turns the cards over, and asks for the word.</summary>
    private IEnumerator ReadyButton()
    {
        // Comes first, so that a second press starts no second coroutine, and because
        // InitializeRound subscribes again in each round.
        _layout.ReadyButton.ClearClicked();
        foreach (var card in _allCards)
        {
            FMODEvent.PlayOneShot(this, MemorySounds.sfx_CardFlip);
            // Not awaited, so the turns overlap. The last card still has 0.15 + 0.5 + 0.5 = 1.15 s
            // for its turn of 0.65 s before the question.
            card.RotateCardToHide();
            yield return BetweenHiddenCardsSeconds;
        }

        Slide(_layout.ReadyButtonSceneObject, _layout.BottomOffscreenPosition);
        yield return ReadyButtonExitSeconds;
        _layout.ReadyButtonSceneObject.Active = false;
        _layout.WordBarButton.SceneObject.Active = true;
        Slide(_layout.WordBarButton.SceneObject, _layout.BottomPosition);
        yield return BeforeQuestionSeconds;
        Say(_chosenData);
        foreach (var card in _allCards)
        {
            // Replaces the handler that only spoke the word. From here a press counts as a guess.
            card.OnClick = card == _correctCard
                ? () => NewCoroutine(() => CorrectButtonClick(card))
                : () => NewCoroutine(() => IncorrectButtonClick(card));
        }
    }

    private IEnumerator IncorrectButtonClick(MiniMemoryCard card)
    {
        // Blocks further presses until the word has been spoken. The card then stays face up, and
        // another press on it only repeats the word.
        AllowGuesses(false);
        yield return TurnUp(card);
        yield return Say(card.AssociatedLearningData);
        AllowGuesses(true);
        Flourish.Shake(card.SceneObject);
    }

    private IEnumerator CorrectButtonClick(MiniMemoryCard card)
    {
        // Guesses stay blocked for the rest of the round, so the round cannot be won twice. The
        // next round clones new cards, which listen from the start.
        AllowGuesses(false);
        yield return TurnUp(card);
        yield return Say(card.AssociatedLearningData);
        yield return BeforePraiseSeconds;
        Flourish.Bounce(card.SceneObject);
        _starburstMaster.Clone(card.Position);
        this.Say(_correctSound);
        this.Say(_yaySound);
        _waitForPlayer!.Delete();
    }

    /// <summary>Turns a card face up. The sound answers the tap at once, because the word is spoken only after the turn.</summary>
    private Transient TurnUp(MiniMemoryCard card)
    {
        // Checked before the turn, because RotateCardToShow sets IsFaceUp at once.
        if (!card.IsFaceUp)
            FMODEvent.PlayOneShot(this, MemorySounds.sfx_CardFlip);
        return card.RotateCardToShow();
    }

    private void AllowGuesses(bool allowed)
    {
        foreach (var card in _allCards)
            card.ListenForCollisions = allowed;
    }

    private IEnumerator ClearRound()
    {
        _doneRevealingCards = false;
        // An X of 1.2 lies a fifth of the screen's width beyond the right edge. Each card keeps
        // its own height as it leaves.
        var offscreen = Camera.Main!.ViewportToWorld(new Vector3(CardExitX, 0.5f, 0));
        foreach (var card in _allCards)
        {
            Glidex.MoveTo(card.SceneObject, new Vector3(offscreen.X, card.Position.Y, 0), CardExitSeconds, Glidex.EaseType.easeInBack);
            yield return BetweenExitingCardsSeconds;
        }

        Slide(_layout.WordBarButton.SceneObject, _layout.BottomOffscreenPosition, WordBarExitSeconds);
        yield return AfterLastExitSeconds;
        _topUI.RoundCount++;
        foreach (var card in _allCards)
        {
            card.OnClick = null;
            card.Delete();
        }

        // CreateCards appends to this list, so deleted cards left in it would be dealt again.
        _allCards.Clear();
    }
}
