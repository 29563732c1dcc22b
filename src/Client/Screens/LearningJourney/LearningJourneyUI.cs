using System;
using System.Collections;
using Client.Account;
using Client.Layouts.Screens.LearningJourney.LearningJourneyUI;
using Client.Localisation;
using EngineWidgets;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Sounds = Client.FMOD.Banks.Master_Bank.sfx.Activities.LearningJourney;

namespace Client.Screens.LearningJourney;

/// <summary>The UI of the learning journey: a pager with its pages, and below it a path with a dot for each page.</summary>
public sealed class LearningJourneyUI(Scope scope) : Physical(scope)
{
    /// <summary>The speed of the moving background, in texture widths per second.</summary>
    private const float BackgroundUVScrollSpeed = 1.2f;

    private const float DoGradientFinishOffset = 0.018f;
    private const float DoGradientInitialDelaySeconds = 1.2f;
    private const float DoGradientSeconds = 2;
    private const float ProgressSoundDelaySeconds = 1.53f;

    private FMODEvent _sfxNewGoal = null!;
    private FMODEvent _sfxProgressBar = null!;
    private int _lastPageIndex;

    /// <summary>Raised with a page's index whenever one is chosen, even if it is unchanged.</summary>
    public event Action<int>? OnSnapped
    {
        add => Pager.OnSnapped += value;
        remove => Pager.OnSnapped -= value;
    }

    public override object PrefabKey => Assets.Screens.LearningJourney.LearningJourneyUI;

    public override bool CanvasObject => true;

    public LearningJourneyUILayout Layout { get; private set; } = null!;

    public ScrollRectSnap Pager => Layout.ScrollRectSnap;

    public TeacherDashboardButton QuitButton => Layout.QuitButton;

    /// <summary>The parent of the pages.</summary>
    public SceneObject ActivityParent => Layout.ActivityParent;

    /// <summary>The parent of the dots.</summary>
    public SceneObject ContentParent => Layout.CurveContentParent.SceneObject;

    /// <summary>Colours the path as completed up to a dot, with animation and sound.</summary>
    public Coroutine SetGradient(int index) => SetGradient(index, DoGradientFinishOffset, DoGradientSeconds, playAudio: true);

    /// <summary>Colours the path as completed up to a dot.</summary>
    /// <param name="index">The index of the dot.</param>
    /// <param name="finishOffset">The share of the path that is coloured in one step at the end of the animation.</param>
    /// <param name="duration">The length of the animation in seconds, without its initial delay.</param>
    /// <param name="playAudio">Whether to play the progress sound.</param>
    public Coroutine SetGradient(int index, float finishOffset, float duration, bool playAudio)
    {
        if (playAudio)
            NewScheduleOncef(ProgressSoundDelaySeconds, () => _sfxProgressBar.Play());
        return SetDependant(Layout.CurveCreator.DoLine(index, finishOffset, DoGradientInitialDelaySeconds, duration));
    }

    public void HorizontalScrollingEnabled(bool enabled) => Layout.ScrollRect.Horizontal = enabled;

    public void ScrollRight() => Pager.Right();

    public void SetUVScrollSpeed(float speed) => Layout.BackgroundImageScroller.XScrollSpeed = speed;

    public void SetStudentName(string? name) => Layout.LearningJourneyText.Text = string.Format(Strings.LearningJourney.Title, name);

    public void PlayPageSwitchAudio(int index)
    {
        if (index != _lastPageIndex)
            _sfxNewGoal.Play(force: true);
        _lastPageIndex = index;
    }

    /// <summary>Shows the path and places the dots on it. Call it after all dots have been added.</summary>
    public void ShowPath()
    {
        Layout.CurveCreator.SceneObject.Active = true;
        Layout.CurveCreator.PlaceObjects();
    }

    protected override IEnumerator LoadInternal()
    {
        _sfxNewGoal = new FMODEvent(Sounds.sfx_NewGoal, Scope, fadeOutOnStop: true);
        _sfxProgressBar = new FMODEvent(Sounds.sfx_ProgressBar, Scope, fadeOutOnStop: true);
        yield return NewBarrier(_sfxNewGoal.Loading, _sfxProgressBar.Loading);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Layout = new LearningJourneyUILayout(SceneObject);
        Pager.useEngineEvents = true;
        Pager.OnSnapped += PlayPageSwitchAudio;
        SetUVScrollSpeed(BackgroundUVScrollSpeed);
        SetStudentName(Pellora.WorldService!.Avatar.StudentData.Name);
        Layout.CurveCreator.DisableAfterStart = true;
        Layout.CurveCreator.OutlineCurve?.DisableAfterStart = true;
        Layout.CurveCreator.SetGradientPosition(0);
        Layout.CurveCreator.SceneObject.Active = false;
    }
}
