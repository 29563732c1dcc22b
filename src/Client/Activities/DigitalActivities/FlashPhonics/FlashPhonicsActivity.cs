using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Activities.Activities2D;
using Client.Activities.Common;
using Client.Activities.DigitalActivities.Common.UIs;
using Client.Entities.ActivityLauncher;
using Client.Layouts.Activities.DigitalActivities.PhonicsGrid.PhonicsGridScene;
using Client.Learning;
using Client.TeacherPlatform;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Tech.General;
using Velmont.Curriculum.Data.Objects;
using Interface = Client.Assets.Activities.DigitalActivities.Common.UIs;
using Sounds = Client.FMOD.Banks.SortIt.sfx.Activities.SortIt;

namespace Client.Activities.DigitalActivities.FlashPhonics;

/// <summary>For a minute, letters and pictures pop up. Those of the one sound score; three taps on another letter end the game.</summary>
public sealed class FlashPhonicsActivity(PhonicsWordListActivityData activityData, ActivitySequence activity)
    : ActivityMainLoop2D<FlashPhonicsScene, PhonicsWordListAssetLoader, PhonicsWordListActivityData>(activityData, activity, null)
{
    private const int TotalMistakeToEnd = 3;
    private const float TimeLimit = 60;
    private const float SpawnFrequency = 3;
    private const float DistractSpawnFrequency = 5;
    private const float ElementLiftTimeMin = 5;
    private const float ElementLiftTimeMax = 8;
    private const int InitialSpawnPair = 4;
    private const int GridSize = 20;

    private readonly List<PhonicGrid> _phonicGrids = [];
    private readonly Color _letterColor = DigitalActivitiesUtil.RandomInk();
    private SplashScreen _splashScreen = null!;
    private PhonicGrid _phonicGridMaster = null!;
    private PhonicPhysical _phonicElementMaster = null!;
    private FMODEvent _spawnSound = null!;
    private CurriculumWord _focusWord = null!;
    private CurriculumPhonic? _distractPhonic;

    public ScoreTimeCrossUI TopUI { get; private set; } = null!;

    /// <summary>The letter to find; null for a list without letters.</summary>
    public CurriculumPhonic? FocusPhonic { get; private set; }

    /// <summary>The tiles that can be tapped.</summary>
    public IEnumerable<PhonicPhysical> Tiles => _phonicGrids.Where(static cell => cell.Tile is { DidTapOrExit: false }).Select(static cell => cell.Tile!);

    private List<CurriculumPhonic> Phonics => [.. ActivityData.WordsGroupByEmphasisPhonic.Keys];

    private PhonicsGridSceneLayout Layout => ActivityScene.SceneLayout;

    protected override void CreatePhysicals()
    {
        _splashScreen = new SplashScreen(this, Phonics.ConvertAll(static phonic => phonic.Grapheme!.Symbol!));
        TopUI = new ScoreTimeCrossUI(this, Interface.ScoreTimeCrossUI1, Interface.CrossItem1);
        _phonicGridMaster = new PhonicGrid(this);
        _phonicElementMaster = new PhonicPhysical(this);
        _spawnSound = new FMODEvent(Sounds.CorrectAnswer, this, fadeOutOnStop: true);
    }

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();
        yield return AssetLoader.LoadAssets();
        SelectFocusAndDistractPhonics();
        if (_distractPhonic != null)
            yield return AssetLoader.LoadAssets(new() { [_distractPhonic] = [] });
        yield return DigitalActivitiesUtil.LoadBackground(this, Layout.SceneBGImage);
    }

    protected override IEnumerator RunActivityInternal()
    {
        yield return base.RunActivityInternal();
        yield return _splashScreen.Open(ActivitySequence, DigitalActivitiesUtil.TitleOf(EngineActivityType.FlashPhonics));
        TopUI.Instantiate();
        TopUI.SetCrossMax(TotalMistakeToEnd);
        if (FocusPhonic != null)
            yield return Play(FocusPhonic);

        foreach (var tile in Tiles)
            tile.Exit();
        FMODEvent.PlayOneShot(this, Sounds.EndActivity);
        ActivityScene.Cheer.ThrowConfetti();
        Completed = true;
        yield return 1000;
        if (WrenfoldApp.Product.DigitalActivitiesPromptForRestart)
            yield return DigitalActivitiesUtil.DebriefPopup(ActivitySequence, "Game Over", $"Your score: {TopUI.Score}");
    }

    /// <summary>What distracts has another letter, or a tap on it would count as right.</summary>
    private void SelectFocusAndDistractPhonics()
    {
        if (Phonics.Count == 0)
            return;
        var focus = FocusPhonic = Rand.RandomItem(Phonics);
        _focusWord = Rand.RandomItem(ActivityData.WordsGroupByEmphasisPhonic[focus])!;
        var others = Phonics.Count > 1 ? Phonics : CollectionManager.CurriculumWordCollection
            .Where(word => word.Phonics is [not null, ..] && !word.Phonics.Contains(focus)).Select(static word => word.Phonics![0]!).ToList();
        others.RemoveAll(phonic => phonic.Grapheme == focus.Grapheme || phonic.Phoneme == focus.Phoneme);
        _distractPhonic = others.Count > 0 ? Rand.RandomItem(others) : null;
    }

    private Timer Play(CurriculumPhonic focus)
    {
        while (_phonicGrids.Count < GridSize)
        {
            _phonicGrids.Add(_phonicGridMaster.Copy());
            _phonicGrids[^1].SetParentAndReset(Layout.GridCenterSceneObject);
        }

        Layout.GridCenterSceneObject.Active = Layout.FocusPhonicGridSceneObject.Active = Layout.FocusPhonicElementSceneObject.Active = true;
        Layout.GridCenterSceneObject.Arrange();
        Layout.FocusPhonicElementLetterText.Text = LearningDataUtility.FormatLetter(focus.Grapheme!.Symbol!);
        Layout.FocusPhonicElementLetterText.Color = _letterColor;
        Layout.FocusPhonicElementSpriteRenderer.ShowFitted(AssetLoader.Get<WordAssets>(_focusWord)!.Picture(), 0.95f);

        var time = TopUI.SetTimeout(TimeLimit);
        // Nothing may be spawned into a scene that has been left.
        time.DependsOn(ActivityScene);
        TopUI.OnAllCrossed += time.Delete;
        for (var i = 0; i < InitialSpawnPair; i++)
            SpawnPhonicElements();
        time.NewSchedulef(SpawnFrequency, SpawnPhonicElements);
        if (_distractPhonic is { } other)
            time.NewSchedulef(DistractSpawnFrequency, () => Spawn(other, null, SoundOf(other)));
        return time;
    }

    private AudioClip? SoundOf(CurriculumPhonic phonic) => AssetLoader.Get<PhonemeAssets>(phonic.Phoneme!)?.AudioClip;

    private void SpawnPhonicElements()
    {
        var word = AssetLoader.Get<WordAssets>(_focusWord)!;
        Spawn(FocusPhonic!, null, SoundOf(FocusPhonic!));
        Spawn(FocusPhonic!, word.Picture(), word.AudioClip);
    }

    private void Spawn(CurriculumPhonic phonic, Sprite? picture, AudioClip? audio)
    {
        if (_phonicGrids.FindAll(static cell => !cell.Occupy) is not [_, ..] free)
            return;
        var cell = Rand.RandomItem(free);
        var tile = _phonicElementMaster.Copy();
        cell.Tile = tile;
        tile.Position = cell.Position;
        tile.DetermineCorrectnessFunc = IsPhonicElementCorrect;
        tile.BringToFront();
        tile.SetLearningData(phonic, picture, audio, Rand.NextFloat(ElementLiftTimeMin, ElementLiftTimeMax), _letterColor);
        _spawnSound.Play();
    }

    private bool IsPhonicElementCorrect(PhonicPhysical tile)
    {
        if (tile.Phonic.Grapheme != FocusPhonic!.Grapheme)
        {
            TopUI.CrossCount++;
            return false;
        }

        TopUI.Score++;
        ActivityScene.Cheer.Sparkle(tile.Position);
        return true;
    }
}
