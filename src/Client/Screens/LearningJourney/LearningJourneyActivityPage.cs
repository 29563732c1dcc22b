/*
 * Presents one activity and switches its page between locked, unlocked, completed and well-done
 * views. PostInstantiate creates the layout that the setters write to and locks the button; focus
 * or completion unlocks it, and a press goes to the inherited Click. PerformWellDoneSequence
 * replaces the content with the praise and plays the sound that LoadInternal has prepared, so
 * loading must come first. SetBackToNormal brings the content back.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Client.Activities.Activities2D;
using Client.Layouts.Screens.LearningJourney.LearningJourneyActivityPage;
using Client.Learning;
using Client.Localisation;
using Client.TeacherPlatform.Sections.PlayLessons;
using GameEngine;
using Tech.Engine;
using Tech.FMOD;
using Pictures = Client.Assets.Screens.TeacherPlatform.Lessons_.Images.Default;
using Sounds = Client.FMOD.Banks.Master_Bank.sfx.Activities.LearningJourney;

namespace Client.Screens.LearningJourney;

/// <summary>The page of one activity in a learning journey, with its picture, its words and the button that starts it.</summary>
public sealed class LearningJourneyActivityPage(Scope scope) : LearningJourneyPage(scope)
{
    private const float ThumbnailEffectDelaySeconds = 2;

    private LearningJourneyActivityPageLayout _layout = null!;
    private FMODEvent _fillingSound = null!;
    /// <summary>
    /// The preview's position in the template, to which ShowWellDone returns it after moving it to
    /// zero for the praise.
    /// </summary>
    private Vector2 _originalPos;

    public override object PrefabKey => Assets.Screens.LearningJourney.LearningJourneyActivityPage;

    public override UiRect MainRectTransform => _layout.RectTransform;

    public bool IsComplete { get; private set; }

    public EngineActivityType ActivityType { get; private set; }

    public void SetActivityType(EngineActivityType activityType)
    {
        ActivityType = activityType;
        SetActivityImage(activityType);
    }

    /// <summary>Shows the activity's lesson picture, or its icon if it has no picture.</summary>
    public void SetActivityImage(EngineActivityType activityType)
    {
        var name = LessonPlayActivityLoader.GetContentSystemActivityName(activityType);
        // An empty content system name is replaced by the name of the enum value, so Drawing would
        // then look for a picture called Drawing, in upper or lower case. A matching picture is
        // loaded asynchronously and appears only when the callback runs.
        if (Enum.TryParse<Pictures>(name.Length > 0 ? name : activityType.ToString(), ignoreCase: true, out var picture))
            Asset.LoadAsync<Texture>(picture, Scope, texture => _layout.ActivityImage.Texture = texture);
        else
            LearningJourneyProgressionDot.ShowIcon(activityType, _layout.ActivityImagePreview.Require("Emblem").Get<UiImage>()!, Scope);
    }

    public void SetLearningElements(IEnumerable<string?> texts) => SetLearningInfo(string.Join(", ", texts));

    public void SetLearningInfo(string text) => _layout.LearningElementsListText.Text = text;

    public void SetActivityButtonLocked(bool locked)
    {
        // The locked object and the real button take turns: one is active exactly when the other
        // is not.
        _layout.LockedButtonSceneObject.Active = locked;
        _layout.LearnNowButton.Interactable = !locked;
        _layout.LearnNowButton.SceneObject.Active = !locked;
    }

    public void SetComplete(bool completed)
    {
        IsComplete = completed;
        // Passing false only clears the flag; the lock and any texts set by an earlier completion
        // stay as they are.
        if (!completed)
            return;
        SetActivityButtonLocked(false);
        _layout.LearnNowText.LocalisationKey = "";
        _layout.WhatsNextText.LocalisationKey = "";
        _layout.LearnNowText.Text = Strings.LearningJourney.LearnAgain;
        _layout.WhatsNextText.Text = Strings.LearningJourney.Completed;
    }

    /// <summary>Unlocks the activity when its page is chosen.</summary>
    /// <remarks>The pager stops before activities whose turn has not come, unless the debug menu has unlocked all pages.</remarks>
    public override void SetFocused(bool focused)
    {
        // Losing the focus does not lock the activity again.
        if (focused)
            SetActivityButtonLocked(false);
    }

    public IEnumerator PerformWellDoneSequence()
    {
        // This also switches the thumbnail effect off, so that it appears only after the
        // two-second pause, even when the sequence is played again.
        ShowWellDone(true);
        Flourish.Arrive(_layout.WellDoneTextSceneObject);
        yield return ThumbnailEffectDelaySeconds;
        _layout.ThumbnailEffect.Active = true;
        Flourish.Arrive(_layout.ThumbnailEffect);
        _fillingSound.Play();
    }

    public void SetBackToNormal() => ShowWellDone(false);

    protected override IEnumerator LoadInternal()
    {
        _fillingSound = new FMODEvent(Sounds.sfx_UrineFillingUp, Scope, fadeOutOnStop: true);
        // Waits for the sound, so that it is ready when the well-done sequence plays it.
        yield return _fillingSound.Loading;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new LearningJourneyActivityPageLayout(SceneObject);
        // Must be read before ShowWellDone first moves the preview, or the template's position
        // would be lost.
        _originalPos = _layout.ActivityImagePreviewRectTransform.AnchoredPosition;
        _layout.LearnNowButton.OnClick += Click;
        SetActivityButtonLocked(true);
    }

    private void ShowWellDone(bool shown)
    {
        _layout.WellDoneTextSceneObject.Active = shown;
        _layout.ContentParent.Active = !shown;
        _layout.ThumbnailEffect.Active = false;
        _layout.ActivityImagePreviewRectTransform.AnchoredPosition = shown ? Vector2.Zero : _originalPos;
    }
}
