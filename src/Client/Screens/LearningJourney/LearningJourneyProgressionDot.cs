using System;
using System.Collections;
using Client.Assets.Screens.Common_.QuestLog;
using Client.Assets.Screens.TeacherPlatform;
using Client.Layouts.Screens.LearningJourney.LearningJourneyProgressionDot;
using Client.TeacherPlatform.Sections.PlayLessons;
using GameEngine;
using Tech.Engine;
using Tech.FMOD;
using Sounds = Client.FMOD.Banks.Master_Bank.sfx.Activities.LearningJourney;

namespace Client.Screens.LearningJourney;

/// <summary>One step on the journey's path: the sign of its activity, and a tick once it is done.</summary>
public sealed class LearningJourneyProgressionDot(Scope scope) : LearningJourneyDot(scope)
{
    private const float FillSeconds = 0.6f;

    private LearningJourneyProgressionDotLayout _layout = null!;

    public override object PrefabKey => Assets.Screens.LearningJourney.LearningJourneyProgressionDot;

    protected override float BigFocusedScale => 1.5f;

    public static void ShowIcon(LearningJourneyActivity step, UiImage image, Scope scope)
    {
        var iconName = LessonPlayActivityLoader.GetContentSystemActivityName(step.ActivityType);
        object? icon = Enum.TryParse<ActivityIcons>(iconName, ignoreCase: true, out var ofClassroom) ? ofClassroom
            : Enum.TryParse<ActivityType>(step.ActivityType.ToString(), ignoreCase: true, out var ofWorld) ? ofWorld
            : null;
        if (icon != null)
            Asset.LoadAsync<Sprite>(icon, scope, sprite =>
            {
                image.Sprite = sprite;
                image.SceneObject.Active = true;
            });
    }

    public void Show(LearningJourneyActivity step)
    {
        Fill(step.IsComplete ? 1 : 0);
        ShowIcon(step, _layout.ActivityIconImage, Scope);
    }

    public void PlayBobbleAnimation() => _layout.Animator.Enabled = true;

    /// <summary>A routine after which the dot is ticked and stands still.</summary>
    public IEnumerator PlayGreenTickAnimation()
    {
        _layout.Animator.SetTrigger("Complete");
        FMODEvent.PlayOneShot(Scope, Sounds.sfxProgressBubble);
        yield return this.NewGlide(FillSeconds, Fill);
        FMODEvent.PlayOneShot(Scope, Sounds.sfx_TickedGoal);
        _layout.Animator.Enabled = false;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new LearningJourneyProgressionDotLayout(SceneObject);
    }

    private void Fill(float share)
    {
        _layout.CompleteImage.FillAmount = share;
        _layout.Tick.Active = share >= 1;
    }
}
