using System;
using System.Collections;
using System.Linq;
using System.Numerics;
using Client.Activities.Activities2D;
using Client.Layouts.Screens.LearningJourney.LearningJourneyActivityPage;
using Client.Localisation;
using Client.TeacherPlatform.Sections.PlayLessons;
using GameEngine;
using Tech.Engine;
using Tech.FMOD;
using Pictures = Client.Assets.Screens.TeacherPlatform.Lessons_.Images.Default;
using Sounds = Client.FMOD.Banks.Master_Bank.sfx.Activities.LearningJourney;

namespace Client.Screens.LearningJourney;

/// <summary>The page of one step: a picture of the activity, its words, and the button that starts it.</summary>
public sealed class LearningJourneyActivityPage(Scope scope) : LearningJourneyPage(scope)
{
    private LearningJourneyActivityPageLayout _layout = null!;
    private Vector2 _originalPos;

    public override object PrefabKey => Assets.Screens.LearningJourney.LearningJourneyActivityPage;

    public void Show(LearningJourneyActivity step)
    {
        _layout.LearningElementsListText.Text =
            step.Words == null ? LearningJourneyPlanner.DataOf(step).DisplayName ?? "" : string.Join(", ", step.Words.Select(static word => word!.Text));
        _layout.WhatsNextText.Text = step.IsComplete ? Strings.LearningJourney.Completed : Strings.LearningJourney.WhatsNext;
        _layout.LearnNowText.Text = step.IsComplete ? Strings.LearningJourney.LearnAgain : Strings.LearningJourney.LearnNow;
        SetActivityButtonLocked(!step.IsComplete);
        if (Enum.TryParse<Pictures>(LessonPlayActivityLoader.GetContentSystemActivityName(step.ActivityType), ignoreCase: true, out var picture))
            Asset.LoadAsync<Texture>(picture, Scope, texture => _layout.ActivityImage.Texture = texture);
        else
            LearningJourneyProgressionDot.ShowIcon(step, _layout.ActivityImagePreview.Find("Emblem")!.Get<UiImage>()!, Scope);
    }

    /// <summary>Only a page that is open can come into view.</summary>
    public override void SetFocused(bool focused)
    {
        if (focused)
            SetActivityButtonLocked(false);
    }

    public IEnumerator PerformWellDoneSequence()
    {
        ShowWellDone(true);
        Flourish.Arrive(_layout.WellDoneTextSceneObject);
        yield return 2f;
        _layout.ThumbnailEffect.Active = true;
        Flourish.Arrive(_layout.ThumbnailEffect);
        FMODEvent.PlayOneShot(Scope, Sounds.sfx_UrineFillingUp);
    }

    public void SetBackToNormal() => ShowWellDone(false);

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new LearningJourneyActivityPageLayout(SceneObject);
        _originalPos = _layout.ActivityImagePreviewRectTransform.AnchoredPosition;
        _layout.LearnNowButton.OnClick += Click;
    }

    private void SetActivityButtonLocked(bool locked)
    {
        _layout.LockedButtonSceneObject.Active = locked;
        _layout.LearnNowButton.SceneObject.Active = !locked;
    }

    private void ShowWellDone(bool shown)
    {
        _layout.WellDoneTextSceneObject.Active = shown;
        _layout.ContentParent.Active = !shown;
        _layout.ThumbnailEffect.Active = false;
        _layout.ActivityImagePreviewRectTransform.AnchoredPosition = shown ? Vector2.Zero : _originalPos;
    }
}
