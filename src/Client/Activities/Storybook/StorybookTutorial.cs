using Client.Animations.Activities.Storybook.Misc.StorybookTutorial;
using Client.Layouts.Activities.Storybook.Misc.StorybookTutorial;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Sounds = Client.FMOD.Banks.Storybook.sfx.Activities.Storybook;

namespace Client.Activities.Storybook;

/// <summary>The hand that shows where to tap for the next page.</summary>
public sealed class StorybookTutorial(Scope scope) : Physical(scope)
{
    private const int DelayMilliseconds = 200;

    private readonly FMODEvent _tutorialSound = new(Sounds.PositiveScoreBling, scope, fadeOutOnStop: true);
    private Transient? _animTimer;

    public override object PrefabKey => Assets.Activities.Storybook.Misc.StorybookTutorial;

    public override bool CanvasObject => true;

    public void StartTimer()
    {
        StopTimer();
        _animTimer = NewScheduleOnce(DelayMilliseconds, PlayAnimation);
    }

    public void StopTimer()
    {
        _animTimer?.Delete();
        SetActive(false);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        SetActive(false);
    }

    private void PlayAnimation()
    {
        SetActive(true);
        Transform.MoveToLast();
        AnimationUtility.Play(new StorybookTutorialLayout(SceneObject).StorybookTutorialAnimator, StorybookTutorialAnimations.StorybookTutorialFlip);
        _tutorialSound.Play();
    }
}
