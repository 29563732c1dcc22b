using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities.Activities2D;
using Client.Activities.Common;
using Client.Activities.DigitalActivities.Common.Physicals;
using Client.Activities.DigitalActivities.Common.UIs;
using Client.Entities.ActivityLauncher;
using EngineWidgets;
using Tech.Flow;
using Tech.General;
using Interface = Client.Assets.Activities.DigitalActivities.Common.UIs;
using Templates = Client.Assets.Activities.DigitalActivities.SameOrDifferent.UI;

namespace Client.Activities.DigitalActivities.SameOrDifferent;

/// <summary>Two cards turn over, and the class decides whether they show the same.</summary>
public sealed class SameOrDifferentActivity(WordListActivityData activityData, ActivitySequence activity)
    : WordGame<SameOrDifferentScene>(activityData, activity)
{
    private const string Title = "Same or Different?";

    private VocabElementFlippablePhysical _cardMaster = null!;
    private VocabElementFlippablePhysical[] _cards = [];
    private TopUI _topUI = null!;
    private ReadyScreen _readyScreen = null!;
    private AnswerSounds _sounds = null!;
    private Transient? _answer;

    /// <summary>The pair that waits for its answer, if one does.</summary>
    public WordPair? Asked { get; private set; }

    private TeacherDashboardButton SameButton => ActivityScene.SceneLayout.SameButtonTeacherDashboardButton;

    private TeacherDashboardButton DifferentButton => ActivityScene.SceneLayout.DifferentButtonTeacherDashboardButton;

    protected override void CreatePhysicals()
    {
        _cardMaster = new VocabElementFlippablePhysical(this);
        _topUI = new TopUI(this, Interface.TopUI1, Templates.RoundItem);
        _readyScreen = new ReadyScreen(this, Templates.SameOrDifferentReadyScreen);
        _sounds = AnswerSounds.OfMatching(this);
    }

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();
        yield return LoadWords();
    }

    protected override IEnumerator RunActivityInternal()
    {
        yield return base.RunActivityInternal();
        yield return _readyScreen.Open(ActivitySequence, Title);
        var pairs = GenerateUniqueCardPairs();
        _topUI.Open(Title, pairs.Count);
        _cards = [DealCard(0), DealCard(0.12f)];
        SameButton.OnClick += () => HandleAnswer(saysSame: true, SameButton);
        DifferentButton.OnClick += () => HandleAnswer(saysSame: false, DifferentButton);
        SameButton.SceneObject.Active = DifferentButton.SceneObject.Active = true;
        yield return 0.7f;

        foreach (var pair in pairs)
            yield return PlayRound(pair);

        Scale(SameButton, 0);
        Scale(DifferentButton, 0);
        DigitalActivitiesUtil.Celebrate(this, ActivityScene);
        Completed = true;
        yield return 2000;
        yield return DigitalActivitiesUtil.OfferPracticeAgain(ActivitySequence);
    }

    private static Transient Scale(TeacherDashboardButton button, float scale) =>
        Glidex.ScaleTo(button.SceneObject, new Vector3(scale), SameOrDifferentActivitySettings.ButtonScalingDuration, Glidex.EaseType.easeOutCubic);

    private List<WordPair> GenerateUniqueCardPairs()
    {
        var pairs = Words.SelectMany((first, place) => Words.Skip(place).Select(second => new WordPair(first, second))).ToList();
        Rand.RandomizeOrder(pairs);
        return [.. pairs.Take(SameOrDifferentActivitySettings.Rounds)];
    }

    private VocabElementFlippablePhysical DealCard(float delay)
    {
        var card = _cardMaster.Copy();
        card.SetParent(ActivityScene.SceneLayout.GridCenterSceneObject);
        Flourish.Arrive(card.SceneObject, delay);
        return card;
    }

    private IEnumerator PlayRound(WordPair pair)
    {
        Scale(SameButton, 1);
        Scale(DifferentButton, 1);
        _cards[0].SetWord(AssetsOf(pair.Word1));
        _cards[1].SetWord(AssetsOf(pair.Word2));
        foreach (var card in _cards)
        {
            card.PlayFlipOver();
            yield return 0.5f;
        }

        Asked = pair;
        yield return _answer = NewTransient();
        yield return 0.6f;
        foreach (var card in _cards)
        {
            card.PlayFlipDown();
            yield return 0.7f;
        }
    }

    private void HandleAnswer(bool saysSame, TeacherDashboardButton button)
    {
        if (Asked is not { } pair)
            return;
        Asked = null;
        if (saysSame != pair.Same)
        {
            _sounds.PlayWrong();
            NewCoroutine(() => TakeAway(button, pair));
            return;
        }

        _sounds.PlayRight();
        _topUI.RoundCount++;
        foreach (var card in _cards)
        {
            Flourish.Bounce(card.SceneObject);
            ActivityScene.Cheer.Sparkle(card.Position);
        }

        _answer!.Delete();
    }

    private IEnumerator TakeAway(TeacherDashboardButton button, WordPair pair)
    {
        foreach (var card in _cards)
            Flourish.Shake(card.SceneObject);

        // The button's own answer to the press changes its size too, and comes first.
        yield return 0.25f;
        yield return Scale(button, 0);
        Asked = pair;
    }
}
