/*
 * Runs a game in which shapes are tapped and numbered in the order of the taps. The pictures and
 * the grid settings are ready before RunActivityInternal opens the ready screen, waits for it, and
 * deals the buttons as clones of one master. Each tap starts its own CountButton routine, and
 * several can overlap. They share _currentNumber, which the main routine watches to see when the
 * last shape has been counted.
 */
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Client.Activities.Activities2D;
using Client.Activities.Common;
using Client.Activities.DigitalActivities.Common.Physicals;
using Client.Activities.DigitalActivities.Common.UIs;
using Client.Entities.ActivityLauncher;
using Client.Layouts.Activities.DigitalActivities.LetsCount.LetsCountScene;
using Client.Learning;
using GameEngine;
using Tech.Engine;
using Tech.General;
using Velmont.Curriculum.Data.Objects;
using Templates = Client.Assets.Activities.DigitalActivities.LetsCount.Physicals;

namespace Client.Activities.DigitalActivities.LetsCount;

/// <summary>A game in which each tap counts one shape. The narrator says the number, and the tally at the bottom grows.</summary>
public sealed class LetsCountMainLoop(LetsCountActivityData activityData, ActivitySequence activity)
    : ActivityMainLoop2D<LetsCountScene, GenericActivityAssetLoader<LetsCountActivityData>, LetsCountActivityData>(activityData, activity, null)
{
    private const float FirstScale = 0.05f;
    private const float GrowSeconds = 0.7f;
    private const float SecondsBetweenButtons = 0.08f;
    private const float CelebrationSeconds = 1.5f;

    /// <summary>
    /// The number that the next tap gets, so one more than the shapes counted so far. With 5 shapes
    /// the fifth tap raises it to 6, which ends the wait in RunActivityInternal.
    /// </summary>
    private int _currentNumber = 1;
    /// <summary>
    /// Never placed in the grid itself: CreateButtons clones it for each shape. The game's mode,
    /// given to it here, decides which template is used.
    /// </summary>
    private LetsCountButton _buttonMaster = null!;
    private BottomElement _bottomElementMaster = null!;
    private ReadyScreen _readyScreen = null!;
    private LetsCountAssets _assets = null!;
    private LetsCountSceneLayout _layout = null!;
    private LetsCountSetting _settings;
    /// <summary>
    /// Stays null when only numbers are counted, and CreateButtons then sets no picture on the
    /// shapes.
    /// </summary>
    private CurriculumWord? _randomWord;

    private bool CountsThings => ActivityData.LetsCountMode == LetsCountMode.RandomWords;

    protected override void CreatePhysicals()
    {
        _readyScreen = new ReadyScreen(this, Templates.LetsCountReadyScreen);
        _buttonMaster = new LetsCountButton(this, ActivityData.LetsCountMode);
        _bottomElementMaster = new BottomElement(this);
    }

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();
        var assets = LetsCountAssetLoader.GetAssets(this);
        yield return assets;
        _assets = assets.Value;
    }

    protected override void PostLoad()
    {
        base.PostLoad();
        _layout = ActivityScene.SceneLayout;
        // The grid and the number of buttons come from the same settings, so the two fit together.
        _settings = LetsCountSettings.GetSettings(ActivityData);
        var grid = _layout.ButtonsGridGridLayoutGroup;
        grid.CellSize = _settings.CellSize;
        grid.Limit = _settings.ConstraintType;
        grid.Count = _settings.ConstraintCount;
    }

    protected override IEnumerator RunActivityInternal()
    {
        yield return base.RunActivityInternal();
        _readyScreen.Open(ActivitySequence, CountsThings ? "Count Them All" : "Let's Count");
        // The ready screen has a part for each kind of game, and exactly one of them is shown.
        _readyScreen.SceneObject.Require("Modal/ContentParent/Numbers").Active = !CountsThings;
        _readyScreen.SceneObject.Require("Modal/ContentParent/Things").Active = CountsThings;
        _layout.BackgroundImage.Sprite = _assets.BackgroundImage;
        _layout.InsetImage.Sprite = _assets.InsetImage;
        if (CountsThings)
        {
            _randomWord = Rand.RandomItem(ActivityData.CurriculumWords!);
            // The words load while the ready screen is already open. This must finish before
            // CreateButtons, which reads the word's picture.
            yield return AssetLoader.LoadWords();
        }

        yield return _readyScreen;
        yield return CreateButtons();
        // Checks once per frame. The number rises at the tap and not after the sound, so the
        // confetti may start before the last number is spoken.
        while (_currentNumber <= _settings.TotalButtonsCount)
            yield return null;
        ActivityScene.Cheer.ThrowConfetti();
        yield return CelebrationSeconds;
        yield return DigitalActivitiesUtil.OfferPracticeAgain(ActivitySequence);
    }

    private IEnumerator CreateButtons()
    {
        var grid = _layout.ButtonsGridGridLayoutGroup.SceneObject;
        // One word is drawn for the whole game, so every shape shows the same picture.
        var unit = _randomWord == null ? null : AssetLoader.Get<WordAssets>(_randomWord)!.Picture();
        var buttons = new List<LetsCountButton>();
        while (buttons.Count < _settings.TotalButtonsCount)
        {
            var button = _buttonMaster.Clone();
            button.SetParent(grid);
            button.SetSprite(_assets.ShapeImage);
            button.SetUnitSprite(unit);
            // Only the cell's width is used, so a shape is scaled equally in both directions.
            button.Resize(_settings.CellSize.X);
            // The variable belongs to this pass of the loop, so each action counts its own button.
            button.OnClick = () => NewCoroutine(() => CountButton(button));
            // Kept invisible until all the buttons are in the grid; the loop below then reveals
            // them one by one.
            button.ShowSprites(false);
            buttons.Add(button);
        }

        foreach (var button in buttons)
        {
            button.ShowSprites(true);
            button.SetScale(FirstScale);
            // Each button grows for 0.7 seconds but the next starts after 0.08, so about nine are
            // growing at the same time.
            Glidex.ScaleTo(button.SceneObject, Vector3.One, GrowSeconds, Glidex.EaseType.easeOutBack);
            yield return SecondsBetweenButtons;
        }
    }

    private IEnumerator CountButton(LetsCountButton button)
    {
        // The shape gets its number at once, because the next tap may come before this routine ends.
        button.OnClick = null;
        // The first tap takes 1 and leaves 2. There is no yield between reading and raising the
        // number, so overlapping routines never get the same one.
        var number = _currentNumber++;
        button.ClickButton(number);
        ActivityScene.Cheer.Sparkle(button.Position);
        // Hidden while it still sits over the previous mark, and shown again once it has moved to
        // the new one.
        _layout.CounterText.SceneObject.Active = false;
        _layout.CounterText.Text = $"{number}";
        // The list starts with one at index 0, so the number 7 uses index 6. It has 20 entries, so
        // a game must not have more shapes than that.
        var clip = Asset.LoadAsync<AudioClip>(LetsCountAssetLoader.AudioClipKeys[number - 1], this);
        yield return clip;
        this.Say(clip.Value);

        var mark = _bottomElementMaster.Clone();
        mark.SetSprite(_assets.IconImage);
        mark.SetParentAndReset(_layout.CountGroupSceneObject);
        // The layout places the new mark before the counter is shown over it.
        yield return null;
        // Replaces the single source that the counter follows, so it sits at the newest mark.
        _layout.CounterTextPositionConstraint.SetSource(0, mark.Transform);
        yield return null;
        _layout.CounterText.SceneObject.Active = true;
    }
}
