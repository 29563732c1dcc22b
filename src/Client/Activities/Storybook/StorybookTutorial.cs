using System;
using Client.Animations.Activities.Storybook.Misc.StorybookTutorial;
using Client.Layouts.Activities.Storybook.Misc.StorybookTutorial;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Sounds = Client.FMOD.Banks.Storybook.sfx.Activities.Storybook;

namespace Client.Activities.Storybook;

/// <summary>The hand that shows the child where to tap, to turn the page or to answer by speech.</summary>
public sealed class StorybookTutorial(Scope scope) : Physical(scope)
{
    /// <summary>Whether a page is being turned, until <see cref="OnPageTurned"/>.</summary>
    public bool _pageTurned;

    private const float DelaySeconds = 0.2f;

    private readonly FMODEvent _tutorialSound = new(Sounds.PositiveScoreBling, scope, fadeOutOnStop: true);
    private StorybookTutorialLayout _layout = null!;
    private Timer? _animTimer;
    private TutorialAnim _currentAnim;

    /// <summary>The gestures that the hand can show.</summary>
    public enum TutorialAnim
    {
        PageTurn = 0,
        ButtonTap = 1,
    }

    public override object PrefabKey => Assets.Activities.Storybook.Misc.StorybookTutorial;

    public override bool CanvasObject => true;

    /// <summary>Shows the hand a moment later, until <see cref="StopTimer"/>.</summary>
    public void StartTimer(TutorialAnim kind)
    {
        _animTimer?.Delete();
        StopAnimation();
        _currentAnim = kind;
        _animTimer = NewScheduleOncef(DelaySeconds, PlayAnimation);
    }

    public void StopTimer()
    {
        _animTimer?.Delete();
        _animTimer = null;
        StopAnimation();
    }

    /// <summary>Hides the hand, and shows it again after the usual delay unless it has been stopped. Not used at present.</summary>
    public void ResetTimer()
    {
        if (_animTimer is { IsDeleted: true })
            StartTimer(_currentAnim);
        else
            _animTimer?.Reset();
        StopAnimation();
    }

    /// <summary>Hides the hand while a page turns.</summary>
    public void HandlePageTurn()
    {
        if (!SceneObject.Exists())
            return;
        _pageTurned = true;
        SetActive(false);
    }

    /// <summary>Lets the hand appear again after a page has been turned.</summary>
    /// <param name="turned">Not used.</param>
    public void OnPageTurned(bool turned) => _pageTurned = false;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new StorybookTutorialLayout(SceneObject);
        StopAnimation();
    }

    private void StopAnimation()
    {
        _layout.StorybookTutorialAnimator.Enabled = false;
        SetActive(false);
    }

    private void PlayAnimation()
    {
        if (((StorybookActivity)Scope).IsTurning)
            return;
        if (!_pageTurned)
            SetActive(true);
        _layout.StorybookTutorialAnimator.Enabled = true;
        AnimationUtility.Play(_layout.StorybookTutorialAnimator, _currentAnim switch
        {
            TutorialAnim.PageTurn => StorybookTutorialAnimations.StorybookTutorialFlip,
            TutorialAnim.ButtonTap => StorybookTutorialAnimations.StorybookTutorialTap,
            _ => throw new NotImplementedException($"The hint has no animation for {_currentAnim}"),
        });
        if (_currentAnim == TutorialAnim.PageTurn)
            _tutorialSound.Play();
    }
}
