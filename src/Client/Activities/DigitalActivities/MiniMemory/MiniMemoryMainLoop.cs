using System;
using System.Collections;
using System.Collections.Generic;
using Client.Activities.Activities2D;
using Client.Activities.Common;
using Client.Activities.DigitalActivities.Common.UIs;
using Client.Entities.ActivityLauncher;
using Client.Layouts.Activities.DigitalActivities.MiniMemory.MiniMemoryScene;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Tech.General;
using Velmont.Curriculum.Data.Objects;
using Backs = Client.Assets.Activities.DigitalActivities.MiniMemory.Sprites.Cards;
using Boy = Client.Assets.Activities.VoiceOver.Boy;
using Sounds = Client.Assets.Activities.Sounds;
using Templates = Client.Assets.Activities.DigitalActivities.MiniMemory.Physicals;

namespace Client.Activities.DigitalActivities.MiniMemory;

/// <summary>Six cards show their pictures and hide them again. Where was the word that is asked for?</summary>
public sealed class MiniMemoryMainLoop(WordListActivityData activityData, ActivitySequence activity) : WordGame<MiniMemoryScene>(activityData, activity)
{
    private const int NumRounds = 3;
    private const int MostCards = 6;
    private const float SlideTime = 0.55f;

    private readonly List<MiniMemoryCard> _allCards = [];
    private MiniMemoryCard _cardMaster = null!;
    private TickStarburst _starburstMaster = null!;
    private ReadyScreen _readyScreen = null!;
    private TopUI _topUI = null!;
    private CurriculumWord _chosenData = null!;
    private Transient? _waitForReady;
    private Future<MiniMemoryCard>? _guess;
    private bool _cardsSpeak;

    public IReadOnlyList<MiniMemoryCard> Cards => _allCards;

    public bool WaitsForGuess => IsNotNullAndNotDeleted(_guess);

    private MiniMemorySceneLayout Layout => ActivityScene.SceneLayout;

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
        yield return LoadWords();
    }

    protected override IEnumerator RunActivityInternal()
    {
        yield return base.RunActivityInternal();
        yield return _readyScreen.Open(ActivitySequence);
        yield return 0.33f;
        _topUI.Open("Mini Memory", NumRounds);
        Layout.WordBarButton.OnClick += () => Say(_chosenData);
        Layout.ReadyButton.Clicked += () => _waitForReady?.Delete();
        for (var round = 0; round < NumRounds && Words.Count >= 2; round++)
        {
            yield return DealCards();
            yield return ShowCards();
            yield return AskForWord();
            yield return Guess();
            yield return ClearRound();
            yield return 0.5f;
        }

        Completed = true;
        ActivityScene.Cheer.ThrowConfetti();
        yield return DigitalActivitiesUtil.OfferPracticeAgain(ActivitySequence);
    }

    private static void Slide(SceneObject thing, UiRect place) =>
        Glidex.MoveTo(thing, place.Transform.LocalPosition, SlideTime, Glidex.EaseType.easeOutCubic, isLocal: true);

    private Transient Say(CurriculumWord word) => Pieces.Say(this, AssetsOf(word).AudioClip);

    private IEnumerator DealCards()
    {
        var back = Asset.LoadAsync<Sprite>(Rand.RandomEnumVal([Backs.CardBlank]), this);
        yield return back;
        var words = Rand.RandomItem(Words, Math.Min(MostCards, Words.Count) / 2 * 2);
        _chosenData = Rand.RandomItem(words);
        Layout.WordText.Text = _chosenData.Text!;
        foreach (var word in words)
        {
            var card = _cardMaster.Copy();
            card.SetParentAndReset(Layout.GridSceneObject);
            card.Deal(word, AssetsOf(word).Picture(), back.Value);
            card.OnClick += () => CardPressed(card);
            Flourish.Arrive(card.SceneObject, 0.09f * _allCards.Count);
            _allCards.Add(card);
        }

        yield return 0.09f * words.Count + 1;
    }

    private IEnumerator ShowCards()
    {
        foreach (var card in _allCards)
        {
            yield return card.RotateCardToShow();
            Say(card.AssociatedLearningData);
            yield return 0.75f;
        }

        _cardsSpeak = true;
        Layout.ReadyButtonSceneObject.Active = true;
        Slide(Layout.ReadyButtonSceneObject, Layout.BottomPosition);
        yield return _waitForReady = NewTransient();
    }

    private IEnumerator AskForWord()
    {
        // A hidden card that says its word would give the answer away.
        _cardsSpeak = false;
        foreach (var card in _allCards)
        {
            card.RotateCardToHide();
            yield return 0.15f;
        }

        Slide(Layout.ReadyButtonSceneObject, Layout.BottomOffscreenPosition);
        yield return 0.5f;
        Layout.ReadyButtonSceneObject.Active = false;
        Layout.WordBarButton.SceneObject.Active = true;
        Slide(Layout.WordBarButton.SceneObject, Layout.BottomPosition);
        yield return 0.5f;
        Say(_chosenData);
    }

    private IEnumerator Guess()
    {
        while (true)
        {
            yield return _guess = NewFuture<MiniMemoryCard>();
            var card = _guess.Value;
            yield return card.RotateCardToShow();
            yield return Say(card.AssociatedLearningData);
            if (card.AssociatedLearningData == _chosenData)
                break;
            Flourish.Shake(card.SceneObject);
        }

        yield return 0.1f;
        Flourish.Bounce(_guess.Value.SceneObject);
        _starburstMaster.CloneInstantiate(_guess.Value.Position);
        FMODEvent.PlayOneShotWithAsset(this, Sounds.YouGotItRight);
        FMODEvent.PlayOneShotWithAsset(this, Boy.Yay);
        yield return 0.8f;
    }

    private void CardPressed(MiniMemoryCard card)
    {
        if (WaitsForGuess)
        {
            _guess!.SetValue(card);
        }
        else if (_cardsSpeak)
        {
            Flourish.Bounce(card.SceneObject);
            Say(card.AssociatedLearningData);
        }
    }

    private IEnumerator ClearRound()
    {
        foreach (var card in _allCards)
        {
            Glidex.MoveTo(card.SceneObject, card.Position with { X = 1.2f * ScreenSize }, 0.44f, Glidex.EaseType.easeInBack);
            yield return 0.065f;
        }

        Slide(Layout.WordBarButton.SceneObject, Layout.BottomOffscreenPosition);
        yield return 0.5f;
        Layout.WordBarButton.SceneObject.Active = false;
        _topUI.RoundCount++;
        _allCards.ForEach(static card => card.Delete());
        _allCards.Clear();
    }
}
