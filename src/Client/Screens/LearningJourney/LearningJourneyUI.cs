using System;
using Client.Account;
using Client.Layouts.Screens.LearningJourney.LearningJourneyUI;
using Client.Localisation;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Sounds = Client.FMOD.Banks.Master_Bank.sfx.Activities.LearningJourney;

namespace Client.Screens.LearningJourney;

/// <summary>The frame of the journey: pages to leaf through as far as they are open, and below them a path with a dot for each.</summary>
public sealed class LearningJourneyUI(Scope scope) : Physical(scope)
{
    private const float BackgroundUVScrollSpeed = 0.03f;
    private const float DoGradientFinishOffset = 0.018f;
    private const float DoGradientInitialDelay = 1.2f;
    private const float DoGradientDuration = 2;
    private const float ProgressSoundDelay = 1.53f;

    private int _lastPageIndex;

    public override object PrefabKey => Assets.Screens.LearningJourney.LearningJourneyUI;

    public override bool CanvasObject => true;

    public LearningJourneyUILayout Layout { get; private set; } = null!;

    public ScrollRectSnap Pager => Layout.ScrollRectSnap;

    public void Add(LearningJourneyPage page, LearningJourneyDot dot)
    {
        page.SetParentAndReset(Layout.ActivityParent);
        page.SceneObject.Get<UiRect>()!.SizeDelta = Layout.ViewportRectTransform.Size;
        dot.SetParentAndReset(Layout.CurveContentParent.Transform);
        dot.Transform.MoveToLast();
    }

    /// <summary>Opens on the first page, once all have been added.</summary>
    public void Show(int pages, int lastOpen, int lineTo)
    {
        Pager.screens = pages;
        Pager.MaxUnlockedPage = Math.Min(lastOpen, pages - 1);
        Layout.CurveCreator.SceneObject.Active = pages > 1;
        if (pages > 1)
            Layout.CurveCreator.SetGradientPosition(lineTo / (pages - 1f));
    }

    /// <summary>Fills the path up to a dot.</summary>
    public Transient SetGradient(int index)
    {
        NewScheduleOncef(ProgressSoundDelay, () => FMODEvent.PlayOneShot(Scope, Sounds.sfx_ProgressBar));
        return SetDependant(Layout.CurveCreator.DoLine(index, DoGradientFinishOffset, DoGradientInitialDelay, DoGradientDuration));
    }

    public void HorizontalScrollingEnabled(bool enabled) => Layout.ScrollRect.Horizontal = enabled;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Layout = new LearningJourneyUILayout(SceneObject);
        Layout.BackgroundImageScroller.XScrollSpeed = BackgroundUVScrollSpeed;
        Layout.LearningJourneyText.Text = string.Format(Strings.LearningJourney.Title, Pellora.WorldService!.Avatar.StudentData.Name);
        Layout.ArrowLeftButton.Clicked += Pager.Left;
        Layout.ArrowRightButton.Clicked += Pager.Right;
        Pager.LockPages = true;
        Pager.OnSnapped += PlayPageSwitchAudio;
        Tick += ShowArrows;
    }

    private void ShowArrows()
    {
        Layout.ArrowLeftSceneObject.Active = Layout.ScrollRect.Horizontal && Pager.CurrentPoint > 0;
        Layout.ArrowRightSceneObject.Active = Layout.ScrollRect.Horizontal && Pager.CurrentPoint < Pager.screens - 1;
        Layout.ArrowRightButton.Interactable = Pager.CurrentPoint < Pager.MaxUnlockedPage;
    }

    private void PlayPageSwitchAudio(int index)
    {
        if (index != _lastPageIndex)
            FMODEvent.PlayOneShot(Scope, Sounds.sfx_NewGoal);
        _lastPageIndex = index;
    }
}
