/*
 * Runs one play of the balloon game as a coroutine. RunActivityInternal waits for the ready
 * screen, then checks once per frame whether time or the allowed misses have run out, and lets
 * ReleaseBalloonWhenDue add balloons. Taps arrive as events between those frames: BalloonPopped
 * raises Score, while BackgroundClicked raises _failedAttempts, which both the loop and HasWon
 * read. Loading must come first, because CreateBalloon needs the words, the palette and the
 * masters made in CreatePhysicals.
 */
using System.Collections;
using System.Collections.Generic;
using Client.Activities.Activities2D;
using Client.Activities.Common;
using Client.Activities.DigitalActivities.Common.Physicals;
using Client.Activities.DigitalActivities.Common.UIs;
using Client.Entities.ActivityLauncher;
using GameEngine;
using Tech.Engine;
using Tech.General;
using Interface = Client.Assets.Activities.DigitalActivities.Common.UIs;
using Templates = Client.Assets.Activities.BalloonPop.Physicals;

namespace Client.Activities.DigitalActivities.BalloonPop;

/// <summary>A game in which balloons with pictures rise for a minute. A tap pops a balloon; three taps that miss end the game.</summary>
public sealed class BalloonPopActivity(WordListActivityData activityData, ActivitySequence activity) : WordGame<BalloonPopScene>(activityData, activity)
{
    private const string Title = "Balloon Pop";
    private const float BeforeCelebrationSeconds = 0.5f;
    private const float CelebrationSeconds = 1;
    private const float AfterCelebrationSeconds = 1;

    /// <summary>
    /// Holds the released balloons, popped ones included, until ClearAllBalloons empties it: a pop
    /// changes only the score.
    /// </summary>
    private readonly List<BalloonPhysical> _balloons = [];
    private BalloonPhysical _balloonMaster = null!;
    private VocabPhysical _pictureMaster = null!;
    private ClickableBackgroundPhysical _background = null!;
    private TopUI _topUI = null!;
    private ReadyScreen _readyScreen = null!;
    private AnswerSounds _sounds = null!;
    private List<Color> _possibleColours = [];
    private float _secondsSinceLastBalloon;
    /// <summary>
    /// Only ever grows, so an instance serves a single play.
    /// </summary>
    private int _failedAttempts;

    public int Score { get; private set; }

    /// <summary>Whether the child has popped a balloon without too many failed attempts. Balloons can still be popped while the celebration runs.</summary>
    private bool HasWon => Score > 0 && _failedAttempts < BalloonPopActivitySettings.InvalidPopsAllowed;

    /// <summary>
    /// Pair each call with one to UnSubscribeToBackGround; a second subscription would count each
    /// missed tap twice.
    /// </summary>
    public void SubscribeToBackGround() => _background.BackgroundClicked += BackgroundClicked;

    public void UnSubscribeToBackGround() => _background.BackgroundClicked -= BackgroundClicked;

    public BalloonPhysical CreateBalloon()
    {
        var balloon = _balloonMaster.Clone();
        balloon.BalloonPopped += BalloonPopped;
        var min = ActivityScene.SceneLayout.MinBalloopSpawnPositionTransform.Position;
        var max = ActivityScene.SceneLayout.MaxBalloopSpawnPositionTransform.Position;
        // Only X is random; height and depth come from the minimum position, so balloons start on
        // one level.
        balloon.Position = min with { X = Rand.NextFloat(min.X, max.X) };
        balloon.BringToFront();

        var word = Rand.RandomItem(Words);
        // Ties the colour to the word's place in the list, so a word keeps its colour on every
        // balloon. With 5 colours, the word at index 7 gets colour 2 (7 % 5). The palette must not
        // be empty, or the remainder fails.
        balloon.SetBalloonColour(_possibleColours[Words.IndexOf(word) % _possibleColours.Count]);
        balloon.SetVocabPhysical(_pictureMaster.Clone(), AssetsOf(word));
        balloon.BringSuccessToFront();
        return balloon;
    }

    public void ClearAllBalloons()
    {
        _balloons.ForEach(static balloon => balloon.Delete());
        _balloons.Clear();
    }

    public void BalloonPopped() => Score++;

    /// <summary>Counts a tap that has missed all balloons, and removes the balloons.</summary>
    public void BackgroundClicked()
    {
        _failedAttempts++;
        _sounds.PlayWrong();
        // Keeps the bar at the allowed misses minus _failedAttempts: it starts at 3 and shows 1
        // after two misses.
        _topUI.RoundCount--;
        ClearAllBalloons();
    }

    protected override void CreatePhysicals()
    {
        _balloonMaster = new BalloonPhysical(this);
        _pictureMaster = new VocabPhysical(this);
        _background = new ClickableBackgroundPhysical(this);
        _topUI = new TopUI(this, Interface.TopUI1, Templates.RoundItem);
        _readyScreen = new ReadyScreen(this, Templates.BalloonPopReadyScreen);
        _sounds = AnswerSounds.OfSortingGame(this);
    }

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();
        yield return LoadWords();
        _possibleColours = DigitalActivitiesUtil.MakeColourPallete();
    }

    protected override void PostLoad()
    {
        base.PostLoad();
        _background.Instantiate();
    }

    protected override IEnumerator RunActivityInternal()
    {
        yield return base.RunActivityInternal();
        // CreateBalloon draws from Words, so an empty list ends the activity before the ready
        // screen opens.
        if (!DigitalActivitiesUtil.CanPlay(this, Words.Count > 0, "a word"))
            yield break;

        yield return _readyScreen.Open(ActivitySequence, Title);
        SubscribeToBackGround();
        _topUI.Open(Title, BalloonPopActivitySettings.InvalidPopsAllowed);
        _topUI.RoundCount = BalloonPopActivitySettings.InvalidPopsAllowed;
        var runSeconds = 0f;
        while (runSeconds < BalloonPopActivitySettings.GameDuration && _failedAttempts < BalloonPopActivitySettings.InvalidPopsAllowed)
        {
            runSeconds += DeltaTimeSeconds;
            ReleaseBalloonWhenDue();
            yield return null;
        }

        // From here on misses no longer count, which keeps a late tap from turning a win into a
        // loss during the celebration.
        UnSubscribeToBackGround();
        yield return BeforeCelebrationSeconds;
        DigitalActivitiesUtil.PlayCelebrateSound(this);
        if (HasWon)
            ActivityScene.Cheer.ThrowConfetti();
        yield return CelebrationSeconds;
        ClearAllBalloons();
        yield return AfterCelebrationSeconds;
        // Score is read only now, so pops made during the celebration are included.
        yield return DigitalActivitiesUtil.OfferPracticeAgain(ActivitySequence, $"Score:{Score}", praises: HasWon);
    }

    private void ReleaseBalloonWhenDue()
    {
        _secondsSinceLastBalloon += DeltaTimeSeconds;

        // If the player quits, the scene may be deleted before this routine is.
        if (_secondsSinceLastBalloon <= BalloonPopActivitySettings.TimeBetweenBalloons || ActivityScene.IsDeleted)
            return;
        // Restarts from zero and drops the excess: with frames of 0.3 seconds, balloons come every
        // 1.2 seconds, not every second.
        _secondsSinceLastBalloon = 0;
        _balloons.Add(CreateBalloon());
    }
}
