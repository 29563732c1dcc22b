/*
 * Runs a timed tapping game on a board of cells. Loading keeps the letters that have usable words,
 * then picks one to find and, if there is a suitable one, another to distract. The run shows the
 * intro, builds the board and waits on one game timer. The schedules that create tiles are made on
 * that timer, so they stop with it, whether the time runs out or the crosses are used up. Each
 * tile reports its tap through IsPhonicElementCorrect, which changes the score bar, and gives its
 * cell back when it is deleted.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Activities.Activities2D;
using Client.Activities.Common;
using Client.Activities.DigitalActivities.Common.UIs;
using Client.Entities.ActivityLauncher;
using Client.Layouts.Activities.DigitalActivities.PhonicsGrid.PhonicsGridScene;
using Client.Learning;
using Client.Screens.Common;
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

/// <summary>A game in which letters and pictures pop up for a minute. A tap on the wanted sound scores; three taps on another letter end the game.</summary>
public sealed class FlashPhonicsActivity(PhonicsWordListActivityData activityData, ActivitySequence activity)
    : ActivityMainLoop2D<FlashPhonicsScene, PhonicsWordListAssetLoader, PhonicsWordListActivityData>(activityData, activity, null)
{
    private const int MistakesToEnd = 3;
    private const float TimeLimitSeconds = 60;
    /// <summary>
    /// Shorter than the shortest life of a tile, so tiles of successive pairs are on the board
    /// together.
    /// </summary>
    private const float SpawnIntervalSeconds = 3;
    private const float DistractionIntervalSeconds = 5;
    private const float MinTileSeconds = 5;
    private const float MaxTileSeconds = 8;
    private const int InitialPairs = 4;
    private const int CellCount = 20;
    private const float AfterGameSeconds = 1;

    private readonly List<PhonicGrid> _phonicGrids = [];
    /// <summary>
    /// The tiles that are not yet deleted, including those still playing their last animation.
    /// RegisterElement adds them and their Deleted handler removes them.
    /// </summary>
    private readonly List<PhonicPhysical> _phonicElements = [];
    /// <summary>
    /// The playable words of each letter. A letter without any has no entry, so a random pick from
    /// a list here finds at least one word.
    /// </summary>
    private readonly Dictionary<CurriculumPhonic, List<CurriculumWord>> _learningData = [];
    private SplashScreen _splashScreen = null!;
    private PhonicGrid _phonicGridMaster = null!;
    private PhonicPhysical _phonicElementMaster = null!;
    private FMODEvent _spawnSound = null!;
    private FMODEvent _gameEndSound = null!;
    private CurriculumWord _focusWord = null!;
    private CurriculumPhonic? _distractPhonic;
    private PhonemeAssets? _distractPhonemeAsset;
    /// <summary>
    /// Shared by the wanted letter and the distracting one, so that colour doesn't give the answer
    /// away.
    /// </summary>
    private Color _letterColor;

    public ScoreTimeCrossUI TopUI { get; private set; } = null!;

    /// <summary>The letter to find, or null if the word list has no letters.</summary>
    public CurriculumPhonic? FocusPhonic { get; private set; }

    private PhonicsGridSceneLayout Layout => ActivityScene.Layout;

    /// <summary>Judges a tile that was tapped, and counts the point or the cross.</summary>
    public bool IsPhonicElementCorrect(PhonicPhysical phonicElement)
    {
        // Picture tiles carry the focus phonic too, so a tap on a picture scores just like a tap
        // on the letter.
        if (phonicElement.Phonic.Grapheme != FocusPhonic!.Grapheme)
        {
            TopUI.CrossCount++;
            return false;
        }

        TopUI.Score++;
        ActivityScene.Cheer.Sparkle(phonicElement.Position);
        return true;
    }

    protected override void CreatePhysicals()
    {
        _splashScreen = new SplashScreen(this);
        TopUI = new ScoreTimeCrossUI(this, Interface.ScoreTimeCrossUI1, Interface.CrossItem1);
        _phonicGridMaster = new PhonicGrid(this);
        _phonicElementMaster = new PhonicPhysical(this);

        // A tile answers a tap with its own word or letter, so the chime is free to announce new tiles.
        _spawnSound = new FMODEvent(Sounds.CorrectAnswer, this, fadeOutOnStop: true);
        _gameEndSound = new FMODEvent(Sounds.EndActivity, this, fadeOutOnStop: true);
    }

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();
        // The panel with the wanted letter stays hidden until SpawnFocus has filled it in.
        Layout.FocusPhonicGridSceneObject.Active = false;
        Layout.FocusPhonicElementSceneObject.Active = false;
        yield return AssetLoader.LoadAssets();
        foreach (var (phonic, words) in ActivityData.WordsGroupByEmphasisPhonic)
        {
            // The pattern matches only a list with at least one word. If one of three words lacks
            // the phonic, two are kept; if all three lack it, the phonic is left out of the game.
            if (words.Where(word => HasPhonic(word, phonic)).ToList() is [_, ..] playable)
                _learningData[phonic] = playable!;
        }

        // Needs the finished dictionary, because both the focus and the first choice of
        // distractions come from its keys.
        yield return SelectFocusAndDistractPhonics();
        yield return DigitalActivitiesUtil.LoadBackground(this, Layout.SceneBGImage);
    }

    protected override IEnumerator RunActivityInternal()
    {
        yield return base.RunActivityInternal();
        // FocusPhonic is null when no letter had a playable word. The run then stops here, before
        // Completed is set, and the code below can rely on a focus.
        if (!DigitalActivitiesUtil.CanPlay(this, FocusPhonic != null, "a phonic with a word"))
            yield break;

        yield return ShowSplashScreen();
        TopUI.Instantiate();
        TopUI.SetCrossMax(MistakesToEnd);
        CreateGrid();

        // The grid positions the new cells at the end of the frame.
        yield return null;

        var gameTimer = TopUI.SetTimeout(TimeLimitSeconds);

        // The timers that create tiles depend on this one. They must end with the scene.
        gameTimer.DependsOn(ActivityScene);
        // Deleting the timer ends the wait below early, and the schedules made on the timer end
        // with it.
        TopUI.OnAllCrossed += gameTimer.Delete;
        SpawnFocus(gameTimer);
        gameTimer.NewSchedulef(DistractionIntervalSeconds, SpawnDistractPhonicElement);
        yield return gameTimer;

        // Exit makes a tile ignore later taps, so the score and the crosses read below no longer
        // change.
        RemoveTiles();
        _gameEndSound.Play();
        // Five points with two crosses win; five points with three crosses lose, and so does a
        // game without a point, even if it has no crosses.
        var hasWon = TopUI.Score > 0 && TopUI.CrossCount < MistakesToEnd;
        if (hasWon)
            ActivityScene.Cheer.ThrowConfetti();
        Completed = true;
        yield return AfterGameSeconds;
        if (WrenfoldApp.Product.DigitalActivitiesPromptForRestart)
            yield return DigitalActivitiesUtil.DebriefPopup(ActivitySequence, "Game Over", $"Your score: {TopUI.Score}", praises: hasWon);
    }

    /// <summary>Returns whether a word has the phonic, and logs an error if a word lacks it.</summary>
    private static bool HasPhonic(CurriculumWord? word, CurriculumPhonic phonic)
    {
        // Empty entries are dropped without an error; only a real word that lacks the phonic is
        // logged.
        if (word == null)
            return false;
        // A word without a phonics list gives null here, which is not true, so it counts as
        // lacking the phonic.
        if (word.Phonics?.Contains(phonic) == true)
            return true;
        Log.Error($"The word `{word.Text}` doesn't contains the focused phonic `{phonic.Name}`!");
        return false;
    }

    private static float RandomLifeTime() => Rand.NextFloat(MinTileSeconds, MaxTileSeconds);

    private IEnumerator SelectFocusAndDistractPhonics()
    {
        // Leaves FocusPhonic null, which RunActivityInternal takes as the sign that the game can't
        // be played.
        if (_learningData.Count == 0)
            yield break;
        var focus = Rand.RandomItem(_learningData.Keys);
        FocusPhonic = focus;
        _focusWord = Rand.RandomItem(_learningData[focus]);
        // Letters of this lesson are preferred. The rest of the curriculum is searched only if
        // none of them differs from the focus in both spelling and sound.
        var distracting = WithoutAmbiguous(_learningData.Keys);
        if (distracting.Count == 0)
            distracting = WithoutAmbiguous(FindDistractionPhonicsElsewhere());
        // Without a candidate _distractPhonic stays null, and the game runs with tiles of the
        // focus only.
        if (distracting.Count == 0)
            yield break;
        _distractPhonic = Rand.RandomItem(distracting);
        // This phonic may come from outside the lesson, so its assets are requested here. Its word
        // list is empty because a distracting tile shows a letter and never a picture.
        yield return AssetLoader.LoadAssets(new() { [_distractPhonic] = [] });
        _distractPhonemeAsset = AssetLoader.Get<PhonemeAssets>(_distractPhonic.Phoneme!);

        // A different spelling of the same sound, or a different sound of the same letter, would be neither clearly right nor clearly wrong.
        List<CurriculumPhonic> WithoutAmbiguous(IEnumerable<CurriculumPhonic> phonics) =>
            [.. phonics.Where(phonic => phonic.Grapheme != focus.Grapheme && phonic.Phoneme != focus.Phoneme)];
    }

    /// <summary>Returns the first letter of each curriculum word that contains none of the letters of this game.</summary>
    private IEnumerable<CurriculumPhonic> FindDistractionPhonicsElsewhere() => CollectionManager.CurriculumWordCollection
        .Where(word => word.Phonics is [not null, ..] phonics && !phonics.Any(phonic => phonic != null && _learningData.ContainsKey(phonic)))
        .Select(static word => word.Phonics![0]!);

    private IEnumerator ShowSplashScreen()
    {
        CommonUI.SetVisible(CommonUI.DisplayMode.HIDDEN);
        // The letter setters below write to the layout that the screen creates in Bind, so the
        // screen is opened first.
        _splashScreen.Open(ActivitySequence, DigitalActivitiesUtil.TitleOf(EngineActivityType.FlashPhonics));
        var letters = _learningData.Keys.Select(static phonic => LearningDataUtility.FormatLetter(phonic.Grapheme!.Symbol!)).ToList();
        // There is at least one letter, since a focus was chosen from the same keys. With only two
        // letters, Letter3 is not set and keeps the text of its template.
        _splashScreen.Letter1 = letters[0];
        if (letters.Count > 1)
            _splashScreen.Letter2 = letters[1];
        if (letters.Count > 2)
            _splashScreen.Letter3 = letters[2];
        yield return _splashScreen;
        CommonUI.SetVisible(CommonUIDisplayMode);
    }

    private void CreateGrid()
    {
        var grid = Layout.GridCenterSceneObject;
        // Iterates over a copy, because destroying a placeholder may change the list of children.
        foreach (var placeholder in grid.Transform.Children.ToList())
            placeholder.SceneObject.Destroy();
        while (_phonicGrids.Count < CellCount)
        {
            var cell = _phonicGridMaster.Clone();
            cell.BringToFront();
            cell.SetParent(grid);
            _phonicGrids.Add(cell);
        }

        grid.Active = true;
    }

    /// <summary>Shows the letter to look for, and makes it pop up at regular intervals.</summary>
    private void SpawnFocus(Timer gameTimer)
    {
        _letterColor = Rand.RandomItem(DigitalActivitiesUtil.MakeColourPallete());
        Layout.FocusPhonicGridSceneObject.Active = true;
        Layout.FocusPhonicElementSceneObject.Active = true;
        Layout.FocusPhonicElementLetterText.Text = LearningDataUtility.FormatLetter(FocusPhonic!.Grapheme!.Symbol!);
        Layout.FocusPhonicElementLetterText.Color = _letterColor;
        // Four calls with two tiles each put eight tiles on the twenty cells at the start.
        for (var i = 0; i < InitialPairs; i++)
            SpawnPhonicElements();
        gameTimer.NewSchedulef(SpawnIntervalSeconds, SpawnPhonicElements);
    }

    /// <summary>Creates a tile with the letter and one with a picture, if there are free cells.</summary>
    private void SpawnPhonicElements()
    {
        // PopRandom below takes the chosen cell out of this list, so the two tiles of a pair can't
        // land in the same cell.
        var free = _phonicGrids.FindAll(static cell => !cell.Occupy);
        var word = AssetLoader.Get<WordAssets>(_focusWord)!;
        var phoneme = AssetLoader.Get<PhonemeAssets>(FocusPhonic!.Phoneme!)?.AudioClip;
        // The values come in ascending order, so Letter precedes Picture. If just one cell is
        // free, only the letter appears.
        foreach (var type in Enum.GetValues<PhonicPhysical.PhonicElementType>())
        {
            if (free.Count == 0)
                return;
            var cell = Rand.PopRandom(free);
            var tile = _phonicElementMaster.Clone();
            tile.BringToFront();
            tile.SetLearningData(FocusPhonic!, word.Picture(), phoneme, word.AudioClip, type, RandomLifeTime(), _letterColor);
            RegisterElement(tile, cell);
            // Played for one tile of the two, so that a pair is announced by a single chime.
            if (type == PhonicPhysical.PhonicElementType.Picture)
                _spawnSound.Play();
        }
    }

    private void SpawnDistractPhonicElement()
    {
        var free = _phonicGrids.FindAll(static cell => !cell.Occupy);
        // A distraction needs a free cell, a chosen phonic and its sound; if one is missing, this
        // turn is skipped and the schedule goes on.
        if (free.Count == 0 || _distractPhonic == null || _distractPhonemeAsset?.AudioClip == null)
            return;
        _spawnSound.Play();
        var tile = _phonicElementMaster.Clone();
        tile.BringToFront();
        tile.SetLearningData(
            _distractPhonic, null, _distractPhonemeAsset.AudioClip, null, PhonicPhysical.PhonicElementType.Letter, RandomLifeTime(), _letterColor);
        RegisterElement(tile, Rand.RandomItem(free));
    }

    private void RegisterElement(PhonicPhysical tile, PhonicGrid cell)
    {
        tile.DetermineCorrectnessFunc = IsPhonicElementCorrect;
        // Copies the cell's position once, which is why the grid must have been laid out before
        // the first tile is created.
        tile.Position = cell.Position;
        cell.Occupy = true;
        _phonicElements.Add(tile);
        // The cell is freed on deletion, not on the tap, so no new tile appears in it while the
        // old one is still playing its last animation.
        tile.Deleted += _ =>
        {
            cell.Occupy = false;
            _phonicElements.Remove(tile);
        };
    }

    private void RemoveTiles()
    {
        // Iterates over a copy, because the deletion of a tile removes it from _phonicElements.
        foreach (var tile in _phonicElements.ToList())
            tile.Exit();
    }
}
