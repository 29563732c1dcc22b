using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities.Activities2D;
using Client.Activities.Common;
using Client.Activities.DigitalActivities.Common.Physicals;
using Client.Activities.DigitalActivities.Common.UIs;
using Client.Entities.ActivityLauncher;
using Client.Layouts.Activities.DigitalActivities.Patterns.Patterns;
using Client.Learning;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Tech.General;
using Velmont.Curriculum.Data.Objects;
using SortingSounds = Client.FMOD.Banks.SortIt.sfx.Activities.SortIt;
using Templates = Client.Assets.Activities.DigitalActivities.Patterns.Physicals;
using Wagons = Client.Assets.Activities.DigitalActivities.Patterns.UI;

namespace Client.Activities.DigitalActivities.Patterns;

/// <summary>A train brings five pictures that repeat. The class loads the sixth, and the train goes on.</summary>
public sealed class PatternsActivity(WordListActivityData activityData, ActivitySequence activity) : WordGame<PatternsScene>(activityData, activity)
{
    private const int Rounds = 3;
    private const int PatternLength = 6;
    private const int AnswersLength = 4;
    private const float PictureSide = 1.35f;
    private const float TrackLength = 17;

    private static readonly int[][] PotentialPatterns = [[0, 1, 0, 1, 0, 1], [0, 1, 2, 0, 1, 2], [0, 0, 1, 1, 0, 0], [0, 0, 1, 0, 0, 1]];

    private readonly List<RectTransformSprite> _wagons = [];
    private readonly List<VocabPhysicalBase> _pieces = [];
    private VocabPhysical _vocabMaster = null!;
    private AnswerTile _answerTileMaster = null!;
    private RectTransformSprite _tileMaster = null!;
    private TopUI _topUI = null!;
    private ReadyScreen _readyScreen = null!;
    private AnswerSounds _sounds = null!;
    private Future<Sprite> _tileSprite = null!;
    private Future<Sprite> _emptyTileSprite = null!;

    /// <summary>The tile that completes the pattern, for as long as it is looked for.</summary>
    public AnswerTile? Wanted { get; private set; }

    public RectTransformSprite TargetTile => _wagons[^1];

    private PatternsLayout Layout => ActivityScene.SceneLayout;

    protected override void CreatePhysicals()
    {
        _vocabMaster = new VocabPhysical(this);
        _tileMaster = new RectTransformSprite(this);
        _answerTileMaster = new AnswerTile(this);
        _topUI = new TopUI(this);
        _readyScreen = new ReadyScreen(this, Templates.ReadyScreenPatterns);
        _sounds = AnswerSounds.OfSorting(this);
    }

    protected override IEnumerator LoadAllContent()
    {
        _tileSprite = Asset.LoadAsync<Sprite>(Wagons.PatternsSquare, this);
        _emptyTileSprite = Asset.LoadAsync<Sprite>(Wagons.PatternsEmptySquare, this);
        yield return LoadWords();
        yield return _tileSprite;
        yield return _emptyTileSprite;
        yield return base.LoadAllContent();
    }

    protected override IEnumerator RunActivityInternal()
    {
        var title = DigitalActivitiesUtil.TitleOf(EngineActivityType.Patterns);
        yield return base.RunActivityInternal();
        yield return _readyScreen.Open(ActivitySequence, title);
        _topUI.Open("", Rounds);
        Layout.InstructionsText.Text = title;
        Layout.InstructionsText.Transform.Parent!.SceneObject.Active = true;
        CreateTiles();
        while (!_topUI.CompleteAllRounds && Words.Count >= 2)
            yield return PlayRound();

        Completed = true;
        DigitalActivitiesUtil.Celebrate(this, ActivityScene);
        yield return DigitalActivitiesUtil.OfferPracticeAgain(ActivitySequence);
    }

    private void CreateTiles()
    {
        while (_wagons.Count < PatternLength)
        {
            var wagon = _tileMaster.Copy();
            wagon.SetParentAndReset(Layout.PatternLayoutSceneObject);
            wagon.Sprite = _tileSprite.Value;
            _wagons.Add(wagon);
        }
    }

    private IEnumerator PlayRound()
    {
        var words = Rand.RandomItem(Words, Math.Min(AnswersLength, Words.Count));
        var pattern = Rand.RandomItem(PotentialPatterns.Where(places => places.Max() < words.Count).ToList());
        TargetTile.Sprite = _emptyTileSprite.Value;
        for (var i = 0; i < PatternLength - 1; i++)
            Place(_vocabMaster, words[pattern[i]], _wagons[i].Transform).Resize(PictureSide);
        Layout.PatternLayoutRectTransform.Transform.Position = OnTrack(TrackLength);
        yield return Glidex.MoveTo(Layout.PatternLayoutSceneObject, OnTrack(0), 1.6f, Glidex.EaseType.easeOutCubic);

        List<Transform> spots = [Layout.Answer1Transform, Layout.Answer2Transform, Layout.Answer3Transform, Layout.Answer4Transform];
        Wanted = words.ConvertAll(word => Offer(word, Rand.PopRandom(spots)))[pattern[^1]];
        while (Wanted != null)
            yield return null;

        _topUI.RoundCount++;
        FMODEvent.PlayOneShot(this, SortingSounds.EndActivity);
        for (var i = 0; i < PatternLength; i++)
            Flourish.Bounce(_wagons[i].SceneObject, 0.3f + 0.08f * i);
        yield return 1.0f;
        yield return Glidex.MoveTo(Layout.PatternLayoutSceneObject, OnTrack(-TrackLength), 1.3f, Glidex.EaseType.easeInCubic);
        _pieces.ForEach(static piece => piece.Delete());
        _pieces.Clear();
    }

    private Vector3 OnTrack(float x) => Layout.PatternLayoutRectTransform.Transform.Position with { X = x };

    private T Place<T>(T master, CurriculumWord word, Transform parent) where T : VocabPhysicalBase
    {
        var piece = master.Copy();
        piece.SetWord(AssetsOf(word));
        piece.SetParentAndReset(parent);
        piece.BringToFront();
        _pieces.Add(piece);
        return piece;
    }

    private AnswerTile Offer(CurriculumWord word, Transform spot)
    {
        var tile = Place(_answerTileMaster, word, spot);
        tile.Draggable = true;
        tile.SetOriginalPosition(tile.Position);
        Flourish.Arrive(tile.SceneObject, Rand.NextFloat(0.2f));
        tile.OnDraggableSelected += () =>
        {
            tile.BringToFront();
            tile.Carry(() => Drop(tile));
        };
        return tile;
    }

    private void Drop(AnswerTile tile)
    {
        if (tile.PlaceUnder([TargetTile]) == null)
        {
            _sounds.PlayWrong();
            tile.GoBack();
        }
        else if (tile != Wanted)
        {
            _sounds.PlayWrong();
            Flourish.Shake(TargetTile.SceneObject);
            Withdraw(tile);
        }
        else
        {
            _sounds.PlayRight();
            tile.SetParent(TargetTile);
            tile.Land(TargetTile.Position, ActivityScene.Cheer);
            foreach (var other in _pieces.Where(static piece => piece.Draggable))
                Withdraw(other);
            Wanted = null;
        }
    }

    private static void Withdraw(VocabPhysicalBase tile)
    {
        tile.Draggable = tile.ListenForCollisions = false;
        Glidex.ScaleTo(tile.SceneObject, new Vector3(0.01f), 0.3f, Glidex.EaseType.easeInBack);
        tile.NewScheduleOncef(0.3f, () => tile.SetActive(false));
    }
}
