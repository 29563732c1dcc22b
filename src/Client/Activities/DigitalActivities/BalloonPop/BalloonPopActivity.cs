using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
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

/// <summary>Balloons carry the words' pictures up for a minute. A tap pops one; three taps that miss end the game.</summary>
public sealed class BalloonPopActivity(WordListActivityData activityData, ActivitySequence activity) : WordGame<BalloonPopScene>(activityData, activity)
{
    private const string Title = "Balloon Pop";

    private readonly List<BalloonPhysical> _balloons = [];
    private readonly List<Color> _possibleColours = DigitalActivitiesUtil.MakeColourPallete();
    private BalloonPhysical _balloonMaster = null!;
    private VocabPhysical _pictureMaster = null!;
    private ClickableBackgroundPhysical _background = null!;
    private TopUI _topUI = null!;
    private ReadyScreen _readyScreen = null!;
    private AnswerSounds _sounds = null!;
    private float _lane;

    public int Score { get; private set; }

    protected override void CreatePhysicals()
    {
        _balloonMaster = new BalloonPhysical(this);
        _pictureMaster = new VocabPhysical(this);
        _background = new ClickableBackgroundPhysical(this);
        _topUI = new TopUI(this, Interface.TopUI1, Templates.RoundItem);
        _readyScreen = new ReadyScreen(this, Templates.BalloonPopReadyScreen);
        _sounds = AnswerSounds.OfSorting(this);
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
        _background.Instantiate();
        _background.BackgroundClicked += BackgroundClicked;
        _topUI.Open(Title, BalloonPopActivitySettings.InvalidPopsAllowed);
        _topUI.RoundCount = BalloonPopActivitySettings.InvalidPopsAllowed;

        var time = NewTimerf(Words.Count > 0 ? BalloonPopActivitySettings.GameDuration : 0);
        // Nothing may be spawned into a scene that has been left.
        time.DependsOn(ActivityScene);
        time.NewSchedulef(BalloonPopActivitySettings.TimeBetweenBalloons, CreateBalloon);
        while (!time.IsDeleted && _topUI.RoundCount > 0)
            yield return null;
        time.Delete();

        _background.BackgroundClicked -= BackgroundClicked;
        yield return 500;
        DigitalActivitiesUtil.Celebrate(this, ActivityScene);
        yield return 1000;
        ClearAllBalloons();
        yield return 1000;
        yield return DigitalActivitiesUtil.OfferPracticeAgain(ActivitySequence, $"Score:{Score}");
    }

    private void CreateBalloon()
    {
        var layout = ActivityScene.SceneLayout;
        var min = layout.MinBalloopSpawnPositionTransform.Position;
        var max = layout.MaxBalloopSpawnPositionTransform.Position;

        // By chance, but never so close to the one before that it would hide its picture.
        _lane = (_lane + Rand.NextFloat(0.28f, 0.72f)) % 1;
        var word = Rand.NextInt(Words.Count);
        var balloon = _balloonMaster.Copy();
        balloon.Position = Vector3.Lerp(min, max, _lane);
        balloon.BringToFront();
        balloon.SetBalloonColour(_possibleColours[word % _possibleColours.Count]);
        balloon.SetVocabPhysical(_pictureMaster.Copy(), AssetsOf(Words[word]));
        balloon.BalloonPopped += BalloonPopped;
        _balloons.Add(balloon);
    }

    private void BalloonPopped()
    {
        Score++;
        _sounds.PlayRight();
    }

    private void BackgroundClicked()
    {
        _sounds.PlayWrong();
        _topUI.RoundCount--;
        ClearAllBalloons();
    }

    private void ClearAllBalloons()
    {
        foreach (var balloon in _balloons.Where(static balloon => !balloon.IsDeleted))
        {
            balloon.ListenForCollisions = false;
            Glidex.ScaleTo(balloon.SceneObject, new Vector3(0.01f), 0.2f, Glidex.EaseType.easeInBack);
            balloon.NewScheduleOncef(0.2f, balloon.Delete);
        }

        _balloons.Clear();
    }
}
