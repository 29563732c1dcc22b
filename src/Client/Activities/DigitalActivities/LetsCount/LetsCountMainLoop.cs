using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Client.Activities.Activities2D;
using Client.Activities.Common;
using Client.Activities.DigitalActivities.Common.UIs;
using Client.Entities.ActivityLauncher;
using Client.Layouts.Activities.DigitalActivities.LetsCount.LetsCountScene;
using Client.Learning;
using GameEngine;
using Tech.General;
using Templates = Client.Assets.Activities.DigitalActivities.LetsCount.Physicals;

namespace Client.Activities.DigitalActivities.LetsCount;

/// <summary>Each tap counts one shape: the narrator says the number, and the tally at the bottom grows.</summary>
public sealed class LetsCountMainLoop(LetsCountActivityData activityData, ActivitySequence activity)
    : ActivityMainLoop2D<LetsCountScene, GenericActivityAssetLoader<LetsCountActivityData>, LetsCountActivityData>(activityData, activity, null)
{
    /// <summary>The narrator counts no further.</summary>
    private const int MostButtons = 20;

    private readonly NumbersAssetLoader _numbers = new();
    private readonly List<LetsCountButton> _allButtons = [];
    private LetsCountButton _buttonMaster = null!;
    private BottomElement _bottomElementMaster = null!;
    private ReadyScreen _readyScreen = null!;
    private LetsCountAssets _assets = null!;
    private int _counted;

    public IReadOnlyList<LetsCountButton> Buttons => _allButtons;

    private int TotalButtonsCount => Math.Clamp(ActivityData.CardCount, 1, MostButtons);

    private bool CountsThings => ActivityData.LetsCountMode == LetsCountMode.RandomWords;

    private LetsCountSceneLayout Layout => ActivityScene.SceneLayout;

    protected override void CreatePhysicals()
    {
        _readyScreen = new ReadyScreen(this, Templates.LetsCountReadyScreen);
        _buttonMaster = new LetsCountButton(this, ActivityData.LetsCountMode);
        _bottomElementMaster = new BottomElement(this);
        _assets = new LetsCountAssets(this);
    }

    protected override IEnumerator LoadAllContent()
    {
        yield return base.LoadAllContent();
        yield return _assets.Loading;
        Layout.BackgroundImage.Sprite = _assets.BackgroundImage.Value;
        Layout.InsetImage.Sprite = _assets.InsetImage.Value;
        yield return _numbers.LoadNumbersAudio(this, TotalButtonsCount);
        if (CountsThings)
            yield return AssetLoader.LoadWords();
    }

    protected override IEnumerator RunActivityInternal()
    {
        yield return base.RunActivityInternal();
        yield return _readyScreen.Open(ActivitySequence, CountsThings ? "Count Them All" : "Let's Count");
        CreateButtons();
        while (_counted < TotalButtonsCount)
            yield return null;
        ActivityScene.Cheer.ThrowConfetti();
        yield return 1.5f;
        yield return DigitalActivitiesUtil.OfferPracticeAgain(ActivitySequence);
    }

    private void CreateButtons()
    {
        var (cell, columns) = TotalButtonsCount switch { <= 6 => (0.9f, 3), <= 12 => (0.7f, 6), _ => (0.55f, 6) };
        var grid = Layout.ButtonsGridGridLayoutGroup;
        grid.CellSize = new Vector2(cell);
        grid.Limit = UiGridLimit.FixedColumns;
        grid.Count = columns;
        var unit = CountsThings ? AssetLoader.Get<WordAssets>(Rand.RandomItem(ActivityData.CurriculumWords!)!)!.Picture() : null;
        while (_allButtons.Count < TotalButtonsCount)
        {
            var button = _buttonMaster.Copy();
            button.SetParentAndReset(grid.SceneObject);
            button.SetSprite(_assets.ShapeImage.Value);
            if (CountsThings)
                button.SetUnitSprite(unit);
            button.SetScale(cell);
            button.OnClick += () => Count(button);
            Flourish.Arrive(button.SceneObject, 0.08f * _allButtons.Count);
            _allButtons.Add(button);
        }
    }

    private void Count(LetsCountButton button)
    {
        button.ClickButton(++_counted);
        ActivityScene.Cheer.Sparkle(button.Position);
        this.Say(_numbers.GetNumberAudio(_counted));

        var mark = _bottomElementMaster.Copy();
        mark.SetSprite(_assets.IconImage.Value);
        mark.SetParentAndReset(Layout.CountGroupSceneObject);
        Layout.CountGroupSceneObject.Arrange();
        Flourish.Arrive(mark.SceneObject);
        Layout.CounterText.Text = $"{_counted}";
        Layout.CounterTextPositionConstraint.SetSource(0, mark.Transform);
        Flourish.Arrive(Layout.CounterText.SceneObject);
    }
}
