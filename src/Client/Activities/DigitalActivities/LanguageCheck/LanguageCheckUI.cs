/*
 * Shows a question and its cards, at most ten at a time over two rows, and reads sentences aloud
 * on a tap. SetState starts each page: it stores the cards, ends the running feedback, sets the
 * question and deals the first sub-page, and the small arrows then deal the others. Taps on a card
 * or on the question go through StartFeedback, which keeps a single feedback routine and ends the
 * one before it. That routine, the current voice and the question's clips are shared state, so new
 * kinds of feedback should start the same way.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities.Activities2D;
using Client.Activities.Common;
using Client.Activities.DigitalActivities.Common;
using Client.Activities.DigitalActivities.Common.UIs;
using Client.CurriculumObjects;
using Client.Layouts.Activities.DigitalActivities.Common.UIs.LanguageCheck;
using Client.Learning;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Narrator = Client.Assets.Activities.VoiceOver.Narrator;
using Templates = Client.Assets.Activities.DigitalActivities.Common.UIs;

namespace Client.Activities.DigitalActivities.LanguageCheck;

/// <summary>The UI of the language check: a question, rows of cards, and a speech bubble with the sentence of the tapped card.</summary>
public class LanguageCheckUI(Scope scope) : CanvasPiece(scope, Templates.LanguageCheck)
{
    private const int NavLeft = -1;
    private const int NavRight = 1;
    private const int MaxItemsPerSubPage = 10;
    private const float SecondsBetweenArrivals = 0.05f;

    /// <summary>The most cards that are shown in a single row. More are spread over two rows.</summary>
    private const int CardsPerRow = 4;

    private LanguageCheckLayout _layout = null!;
    private SceneObject _questionBoard = null!;
    /// <summary>
    /// The label's position in the template, recorded in PostInstantiate before SetUpQuestionText
    /// can move the label.
    /// </summary>
    private Vector3 _defaultGrammarSentenceTextPosition;
    /// <summary>
    /// What a tap on the question reads. SetQuestion fills it for the page, and CardClickedProc
    /// replaces it with the clips of a tapped card that has its own question.
    /// </summary>
    private List<AudioClip> _questionSentenceClips = [];
    private List<FlashCard> _cards = [];
    private Transient? _currentFeedback;
    private Transient? _currentVoice;
    private int _currentSubPagination;
    /// <summary>
    /// Zero-based, and -1 when the page has no cards.
    /// </summary>
    private int _lastSubPage;

    /// <summary>Shows a page of cards.</summary>
    /// <param name="questionStructure">The question of the page, or null if it has none or each card has its own.</param>
    public void SetState(
        List<FlashCard> cards, CurriculumStructure? questionStructure, StructureAssets? questionStructureAssets,
        bool canNavigateLeft, bool canNavigateRight, string paginationText)
    {
        // Stored before SetQuestion runs, because SetUpQuestionText places the label by the number
        // of cards.
        _cards = [.. cards];
        _layout.PaginationText.Text = paginationText;
        // Rounds up and then makes the number zero-based: 10 cards give 19 / 10 - 1 = 0, and 11
        // cards give 20 / 10 - 1 = 1.
        _lastSubPage = (_cards.Count + MaxItemsPerSubPage - 1) / MaxItemsPerSubPage - 1;
        // Must come before PrepareSubPage, which deals from the sub-page number that is set back
        // to 0 here.
        CleanupPage(canNavigateLeft, canNavigateRight);
        SetQuestion(questionStructure, questionStructureAssets);
        PrepareSubPage();
    }

    public void SetLeftNavigationEvent(Action action) => SetNavigationEvent(_layout.ButtonLeftButton, action);

    public void SetRightNavigationEvent(Action action) => SetNavigationEvent(_layout.ButtonRightButton, action);

    protected virtual void SetQuestion(CurriculumStructure? questionStructure, StructureAssets? questionStructureAssets)
    {
        // Without a voice-over the list is empty, and a tap on the question then plays no clip.
        // OfType drops null clips.
        _questionSentenceClips = questionStructureAssets is not { VoiceOverAssetsCollection.Count: > 0 }
            ? []
            : [.. questionStructureAssets.GetVoiceOverStructureSafe(null, typeof(Narrator)).AudioClips.OfType<AudioClip>()];
        SetUpQuestionText(questionStructure?.CreateSentence() ?? "");
    }

    /// <summary>Reads the question aloud after a tap on it.</summary>
    protected virtual IEnumerator QuestionClickedProc() =>
        PlayTextFeedback(_layout.GrammarSentenceText.SceneObject, TryPlayClips(_questionSentenceClips));

    /// <summary>Reads aloud the question of a tapped card, if it has one, and then its answer.</summary>
    protected virtual IEnumerator CardClickedProc(FlashCard card)
    {
        // CleanupPage hides the bubble, so it appears with the first tapped card of a page.
        _layout.TextSceneObject.Active = true;
        _layout.SentenceText.Text = card.AnswerText;
        if (!card.HasQuestion)
        {
            _layout.TextSceneObject.Arrange();
            yield return PlayTextFeedback(_layout.TextSceneObject, card.PlayAnswerAudio());
            yield break;
        }

        // The card's question takes over the board along with its clips, so a later tap on the
        // board repeats this question and not the one set before.
        SetUpQuestionText(card.QuestionText);
        _questionSentenceClips = [.. card.QuestionClips];
        _layout.TextSceneObject.Arrange();
        // The question must finish before the answer starts, and each one pulses its own text
        // while it is read. A card without a question pulses the whole bubble instead.
        yield return PlayTextFeedback(_layout.GrammarSentenceText.SceneObject, card.PlayQuestionAudio());
        yield return PlayTextFeedback(_layout.SentenceText.SceneObject, card.PlayAnswerAudio());
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new LanguageCheckLayout(SceneObject);
        _questionBoard = SceneObject.Require("QuestionBoard");
        // The template's own children of the rows are removed, so that only dealt cards take up
        // room there.
        foreach (var placeholder in ChildrenOfRows())
            placeholder.Destroy();
        _defaultGrammarSentenceTextPosition = _layout.GrammarSentenceText.Transform.LocalPosition;
        _layout.GrammarSentenceButton.OnClick += () => StartFeedback(QuestionClickedProc);
        _layout.LeftCardPaginationButton.Clicked += () => NavigateSubPagination(NavLeft);
        _layout.RightCardPaginationButton.Clicked += () => NavigateSubPagination(NavRight);
    }

    private static void SetNavigationEvent(UiButton button, Action action)
    {
        // Drops the earlier handlers, so setting the event again replaces the action and one tap
        // does not run both.
        button.ClearClicked();
        button.Clicked += action;
    }

    /// <summary>
    /// Builds a new list, so a caller can destroy children while it loops without disturbing the
    /// sequence it reads.
    /// </summary>
    private List<SceneObject> ChildrenOfRows() =>
        [.. _layout.Row1SceneObject.Transform.Children.Concat(_layout.Row2SceneObject.Transform.Children).Select(static child => child.SceneObject)];

    private void CleanupPage(bool canNavigateLeft, bool canNavigateRight)
    {
        // Ends a reading from the previous page. The Deleted handler set in StartFeedback also
        // stops its voice and resets the pulsing texts.
        _currentFeedback?.Delete();
        _currentSubPagination = 0;
        _layout.PaginationSceneObject.Active = canNavigateLeft || canNavigateRight;
        _layout.ButtonLeftSceneObject.Active = canNavigateLeft;
        _layout.ButtonRightSceneObject.Active = canNavigateRight;
        _layout.TextSceneObject.Active = false;
    }

    private void SetUpQuestionText(string question)
    {
        _layout.GrammarSentenceText.Text = question;
        // Without a text, a tap on the label would cut off the card that is being read.
        _layout.GrammarSentenceText.SceneObject.Active = question.Length > 0;
        _questionBoard.Active = question.Length > 0;
        // A page without cards puts the question at the local origin; otherwise the label returns
        // to its place in the template.
        _layout.GrammarSentenceText.Transform.LocalPosition = _cards.Count == 0 ? Vector3.Zero : _defaultGrammarSentenceTextPosition;
    }

    private void PrepareSubPage()
    {
        var cards = _cards.Skip(MaxItemsPerSubPage * _currentSubPagination).Take(MaxItemsPerSubPage).ToList();
        // Up to 4 cards stay in the first row. Beyond that the first row gets half, rounded down:
        // 5 cards are dealt as 2 and 3, and 10 as 5 and 5.
        DealCards(cards, inFirstRow: cards.Count > CardsPerRow ? cards.Count / 2 : cards.Count);
        GetSubPageButton(NavLeft).SceneObject.Active = _currentSubPagination > 0;
        GetSubPageButton(NavRight).SceneObject.Active = _currentSubPagination < _lastSubPage;
    }

    /// <summary>Replaces the cards of both rows.</summary>
    private void DealCards(List<FlashCard> cards, int inFirstRow)
    {
        _layout.LayoutSceneObject.Active = true;
        _layout.Row1SceneObject.Active = false;
        _layout.Row2SceneObject.Active = false;
        // Cards of other sub-pages are hidden and not destroyed, because _cards still holds them
        // and paging back deals them again.
        ChildrenOfRows().ForEach(static child => child.Active = false);
        foreach (var (place, card) in cards.Index())
        {
            var row = place < inFirstRow ? _layout.Row1SceneObject : _layout.Row2SceneObject;
            row.Active = true;
            card.SetParentAndReset(row);
            // A card is dealt again whenever its sub-page returns. Removing the handler first
            // keeps it subscribed once, and does nothing on the first deal.
            card.Clicked -= HandleCardClick;
            card.Clicked += HandleCardClick;
            card.SetActive(true);
            // The place counts on across both rows, so the cards arrive one after another: the
            // first at once, the fourth after 0.15 seconds.
            Flourish.Arrive(card.SceneObject, SecondsBetweenArrivals * place);
        }
    }

    private void NavigateSubPagination(int direction)
    {
        // Keeps the number between the first and the last sub-page. With no cards the range would
        // be invalid, but PrepareSubPage then hides both arrows.
        _currentSubPagination = Math.Clamp(_currentSubPagination + direction, 0, _lastSubPage);
        PrepareSubPage();
    }

    private UiButton GetSubPageButton(int direction) => direction switch
    {
        NavLeft => _layout.LeftCardPaginationButton,
        NavRight => _layout.RightCardPaginationButton,
        _ => throw new ArgumentException($"Bad direction provided for navigation: {direction}", nameof(direction)),
    };

    private void HandleCardClick(FlashCard card) => StartFeedback(() => CardClickedProc(card));

    private void StartFeedback(Func<IEnumerator> steps)
    {
        // The old routine goes before the new one is made, since both use _currentVoice and the
        // same texts.
        _currentFeedback?.Delete();
        _currentFeedback = NewCoroutine(steps);
        // The handler reads _currentVoice when it runs, so it stops whichever clip came last,
        // question or answer. It resets all three texts because it does not know which one was
        // pulsing.
        _currentFeedback.Deleted += _ =>
        {
            _currentVoice?.Delete();
            TextPulse.Reset(_layout.GrammarSentenceText.SceneObject);
            TextPulse.Reset(_layout.TextSceneObject);
            TextPulse.Reset(_layout.SentenceText.SceneObject);
        };
    }

    private IEnumerator PlayTextFeedback(SceneObject target, Transient audio)
    {
        // This method is not an iterator, so the voice is stored as soon as it is called, before
        // the first step of the pulse.
        _currentVoice = audio;
        return TextPulse.Play(target, audio);
    }

    /// <summary>
    /// Returns a deleted transient when there is nothing to play, so that PlayTextFeedback gets a
    /// transient in either case.
    /// </summary>
    private Transient TryPlayClips(List<AudioClip> clips) =>
        clips.Count == 0 ? DeletedTransient() : StoppableSound.Start(this, ClientExtensions.PlayClips(clips, Scope));
}
