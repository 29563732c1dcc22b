/*
 * Drives one activity's dot through its states, from an empty dot to a filled one with a tick.
 * `PostInstantiate` binds the layout and resets the dot, after which `LearningJourneyScreen` sets
 * the activity type and, for a saved activity that is done, calls `SetComplete(true)` at once.
 * During a celebration the screen calls `PlayBobbleAnimation`, then `PlayGreenTickAnimation`,
 * waits while `IsFilling`, disables the animator and only then calls `SetComplete(true)`.
 */
using System;
using System.Collections;
using System.Numerics;
using Client.Animations.Screens.LearningJourney.Animations.DotAnimator;
using Client.Assets.Screens.TeacherPlatform;
using Client.Layouts.Screens.LearningJourney.LearningJourneyProgressionDot;
using Client.Learning;
using Client.TeacherPlatform.Sections.PlayLessons;
using GameEngine;
using Tech.Engine;
using Tech.FMOD;
using Sounds = Client.FMOD.Banks.Master_Bank.sfx.Activities.LearningJourney;
using WorldIcons = Client.Assets.Screens.Common_.QuestLog.ActivityType;

namespace Client.Screens.LearningJourney;

/// <summary>The dot of an activity on the journey's path. It shows the activity's icon while its page is in view, and a tick once it is done.</summary>
public sealed class LearningJourneyProgressionDot(Scope scope) : LearningJourneyDot(scope)
{
    private const float IconTweenSeconds = 0.2f;

    /// <summary>
    /// Null until `PostInstantiate` has run, so the animator, the icon and the completion state
    /// can't be used before that.
    /// </summary>
    private LearningJourneyProgressionDotLayout _layout = null!;
    private FMODEvent _sfxProgressBubble = null!;
    private bool _isCompleted;

    public override object PrefabKey => Assets.Screens.LearningJourney.LearningJourneyProgressionDot;

    public Animator Animator => _layout.Animator;

    /// <summary>Whether the animation of <see cref="PlayGreenTickAnimation"/> is playing.</summary>
    public bool IsFilling => AnimationUtility.IsPlaying(Animator, DotAnimatorAnimations.CompleteFill);

    protected override Vector3 NormalScale => Vector3.One;

    protected override Vector3 BigFocusedScale => new(1.5f);

    /// <summary>Loads and shows an activity's icon from the classroom, or from the world if the classroom has none.</summary>
    public static void ShowIcon(EngineActivityType activityType, UiImage image, Scope scope)
    {
        // Without an icon in either set, the image keeps its current sprite and active state.
        if (FindIcon(activityType) is not { } icon)
            return;
        Asset.LoadAsync<Sprite>(icon, scope, sprite =>
        {
            // Runs once the sprite has loaded, so an image that starts inactive never appears
            // without its icon.
            image.Sprite = sprite;
            image.SceneObject.Active = true;
        });
    }

    public void SetActivityType(EngineActivityType activityType) => ShowIcon(activityType, _layout.ActivityIconImage, Scope);

    public override void SetComplete(bool completed)
    {
        _isCompleted = completed;
        _layout.Complete.Active = completed;
        _layout.Tick.Active = completed;
        _layout.Incomplete.Active = !completed;
        // Sets the end state directly, so a saved activity looks filled without the animation.
        _layout.CompleteImage.FillAmount = completed ? 1 : 0;
    }

    public override void SetFocused(bool focused)
    {
        base.SetFocused(focused);
        // Once the dot is complete, a change of page starts no new tween, and the icon is left at
        // the scale it has.
        if (!_isCompleted)
            Glidex.ScaleTo(_layout.ActivityIconImage.SceneObject, focused ? Vector3.One : Vector3.Zero, IconTweenSeconds, Glidex.EaseType.linear);
    }

    public void PlayBobbleAnimation() => Animator.Enabled = true;

    /// <summary>Plays the animation that fills the dot, with its sound.</summary>
    public void PlayGreenTickAnimation()
    {
        // The animator must be enabled for the trigger to take effect, and reacts only at its next
        // update. Callers therefore wait a frame before they poll `IsFilling`.
        Animator.SetTrigger(DotAnimatorAnimations.Parameters.Complete);
        _sfxProgressBubble.Play();
    }

    protected override IEnumerator LoadInternal()
    {
        _sfxProgressBubble = new FMODEvent(Sounds.sfxProgressBubble, Scope, fadeOutOnStop: true);
        yield return _sfxProgressBubble.Loading;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new LearningJourneyProgressionDotLayout(SceneObject);
        // At zero scale the icon stays invisible even after its sprite has loaded, until
        // `SetFocused(true)` enlarges it.
        _layout.ActivityIconImage.SceneObject.Transform.LocalScale = Vector3.Zero;
        SetComplete(false);
    }

    private static object? FindIcon(EngineActivityType activityType)
    {
        // The classroom's name for an activity can differ from its enum name, so each icon set is
        // searched by its own name, ignoring case.
        var classroomName = LessonPlayActivityLoader.GetContentSystemActivityName(activityType);
        if (Enum.TryParse<ActivityIcons>(classroomName, ignoreCase: true, out var classroomIcon))
            return classroomIcon;
        return Enum.TryParse<WorldIcons>(activityType.ToString(), ignoreCase: true, out var worldIcon) ? worldIcon : null;
    }
}
