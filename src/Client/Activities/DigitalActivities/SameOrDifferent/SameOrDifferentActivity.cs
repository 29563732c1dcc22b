/*
 * Runs a comparing game in which two cards are reused for a series of random word pairs. Loading
 * fetches the words and draws the pairs from them; the main coroutine then deals the cards and
 * plays one round per pair. A round waits on the transient _answer, and the button handlers end
 * that wait from outside by deleting it when the choice is right. Asked holds the pair to judge
 * and is set just while the buttons are meant to count.
 */
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities.Activities2D;
using Client.Activities.Common;
using Client.Activities.DigitalActivities.Common.Physicals;
using Client.Activities.DigitalActivities.Common.UIs;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using EngineWidgets;
using Tech.Engine;
using Tech.Flow;
using Tech.General;
using Interface = Client.Assets.Activities.DigitalActivities.Common.UIs;
using Templates = Client.Assets.Activities.DigitalActivities.SameOrDifferent.UI;

namespace Client.Activities.DigitalActivities.SameOrDifferent;

/// <summary>A game in which two cards are turned over, and the class decides whether they show the same picture.</summary>
public sealed class SameOrDifferentActivity(WordListActivityData activityData, ActivitySequence activity)
    : WordGame<SameOrDifferentScene>(activityData, activity)
{
    private const string Title = "Same or Different?";
    private const float CelebrationSeconds = 2;
    private const float FlipOverSeconds = 0.5f;
    private const float FlipDownSeconds = 1;

    private readonly List<VocabElementFlippablePhysical> _targetCards = [];
    private VocabElementFlippablePhysical _cardMaster = null!;
    private TopUI _topUI = null!;
    private ReadyScreen _readyScreen = null!;
    private AnswerSounds _sounds = null!;
    /// <summary>
    /// Created anew by PlayRound and deleted by HandleAnswer after a correct answer, which lets the
    /// waiting round go on.
    /// </summary>
    private Transient? _answer;
    private List<WordPair> _wordPairs = [];

    /// <summary>The pair that the class has to compare, or null between the rounds.</summary>
    public WordPair? Asked { get; private set; }

    private TeacherDashboardButton SameButton => ActivityScene.SceneLayout.SameButtonTeacherDashboardButton;

    private TeacherDashboardButton DifferentButton => ActivityScene.SceneLayout.DifferentButtonTeacherDashboardButton;

    /// <summary>
    /// With no pair asked, the comparison with true fails, as does the one with false in
    /// DifferentClicked, so a click between rounds would count as wrong.
    /// </summary>
    public void SameClicked() => HandleAnswer(Asked?.Same == true, SameButton);

    public void DifferentClicked() => HandleAnswer(Asked?.Same == false, DifferentButton);

    /// <summary>Ends the round after a correct answer. After a wrong answer, hides the button until the next round.</summary>
    public void HandleAnswer(bool isCorrect, TeacherDashboardButton buttonToHide)
    {
        if (isCorrect)
        {
            _sounds.PlayRight();
            _topUI.RoundCount++;
            foreach (var card in _targetCards)
                ActivityScene.Cheer.Sparkle(card.Position);
            _answer?.Delete();
            return;
        }

        _sounds.PlayWrong();
        // Both buttons are locked while the wrong one shrinks, so a second click can't start
        // another answer meanwhile. Unlocking both afterwards is enough, because the wrong one now
        // has scale 0.
        EnableButtons(false);
        Scale(buttonToHide, 0).Deleted += _ => EnableButtons(true);
    }

    protected override void CreatePhysicals()
    {
        _cardMaster = new VocabElementFlippablePhysical(this);
        _topUI = new TopUI(this, Interface.TopUI1, Templates.RoundItem);
        _readyScreen = new ReadyScreen(this, Templates.SameOrDifferentReadyScreen);
        _sounds = AnswerSounds.OfMushroomGame(this);
    }

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();
        yield return LoadWords();
        // The pairs are drawn from Words, so this has to follow LoadWords.
        _wordPairs = GenerateUniqueCardPairs();
    }

    protected override void PostLoad()
    {
        base.PostLoad();
        EnableButtons(false);
        ShowButtons(false);
        DifferentButton.OnClick += DifferentClicked;
        SameButton.OnClick += SameClicked;
    }

    protected override IEnumerator RunActivityInternal()
    {
        yield return base.RunActivityInternal();
        if (!DigitalActivitiesUtil.CanPlay(this, Words.Count > 0, "a word"))
            yield break;

        yield return _readyScreen.Open(ActivitySequence, Title);
        _topUI.Open(Title, SameOrDifferentActivitySettings.Rounds);
        // PlayRound addresses the cards by the indexes 0 and 1, so exactly two must be dealt
        // before the first round.
        DealCard();
        DealCard();
        ShowButtons(true);
        foreach (var pair in _wordPairs)
            yield return PlayRound(pair);

        ScaleButtons(0);
        DigitalActivitiesUtil.Celebrate(this, ActivityScene);
        Completed = true;
        yield return CelebrationSeconds;
        yield return DigitalActivitiesUtil.OfferPracticeAgain(ActivitySequence);
    }

    private static Transient Scale(TeacherDashboardButton button, float scale) =>
        Glidex.ScaleTo(button.SceneObject, new Vector3(scale), SameOrDifferentActivitySettings.ButtonScalingDuration, Glidex.EaseType.linear);

    private void ScaleButtons(float scale)
    {
        Scale(SameButton, scale);
        Scale(DifferentButton, scale);
    }

    private void EnableButtons(bool enabled) => SameButton.Interactable = DifferentButton.Interactable = enabled;

    private void ShowButtons(bool shown) => SameButton.SceneObject.Active = DifferentButton.SceneObject.Active = shown;

    /// <summary>Chooses random pairs from all combinations of two words that are the same or clearly different.</summary>
    private List<WordPair> GenerateUniqueCardPairs()
    {
        var pairs = new List<WordPair>();
        for (var i = 0; i < Words.Count; i++)
        {
            // Skipping i words rather than i + 1 also pairs a word with itself, which gives the
            // "same" rounds, and avoids the mirror image of an earlier pair. Three words give 3 +
            // 2 + 1 = 6 combinations before the similar ones are dropped.
            foreach (var other in Words.Skip(i).Where(other => !SimilarWords.AreSimilar(Words[i], other)))
                pairs.Add(new WordPair { Word1 = Words[i], Word2 = other });
        }

        return Rand.RandomItem(pairs, SameOrDifferentActivitySettings.Rounds);
    }

    private void DealCard()
    {
        var card = _cardMaster.Clone();
        card.SetParent(ActivityScene.SceneLayout.GridCenterSceneObject);
        Flourish.Arrive(card.SceneObject);
        _targetCards.Add(card);
    }

    private IEnumerator PlayRound(WordPair pair)
    {
        // Brings back a button that a wrong answer hid in the round before. The scaling takes 0.5
        // seconds and turning both cards takes 2 × 0.5, so the buttons have their full size before
        // they are enabled.
        ScaleButtons(1);
        _targetCards[0].SetWord(AssetsOf(pair.Word1));
        _targetCards[1].SetWord(AssetsOf(pair.Word2));
        _answer = NewTransient();
        foreach (var card in _targetCards)
        {
            card.PlayFlipOver();
            yield return FlipOverSeconds;
        }

        // The pair is set after both cards have been turned over, and before the buttons can be
        // clicked, so that a click finds something to judge.
        Asked = pair;
        EnableButtons(true);
        yield return _answer;
        Asked = null;
        EnableButtons(false);
        foreach (var card in _targetCards)
        {
            card.PlayFlipDown();
            yield return FlipDownSeconds;
        }
    }
}
