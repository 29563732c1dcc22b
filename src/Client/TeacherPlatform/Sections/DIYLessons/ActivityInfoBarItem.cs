using System;
using Client.Layouts.Screens.TeacherPlatform.Common.Prefabs.ActivityInfoElement;
using Client.TeacherPlatform.Utility;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Prefabs = Client.Assets.Screens.TeacherPlatform.Common_.Prefabs;

namespace Client.TeacherPlatform.Sections.DIYLessons;

/// <summary>A card on the activity bar. It shows the name, icon and duration of its activity, if it has one.</summary>
public class ActivityInfoBarItem(Scope scope, bool isLessonEditorItem) : ActivityInfoBarElement(scope)
{
    private const float AnimateColourSeconds = 0.15f;

    private Transient? _animateColourCoro;

    /// <summary>Not used at present, because cards cannot be dragged.</summary>
    public event Action<ActivityInfoBarItem>? OnItemStartDrag;

    /// <inheritdoc cref="OnItemStartDrag"/>
    public event Action<ActivityInfoBarItem>? OnItemEndDrag;

    public event Action? OnItemPressed;

    public event Action? OnInfoPressed;

    /// <summary>Not used at present.</summary>
    public event Action? OnDeletePressed;

    public override object PrefabKey => Prefabs.ActivityInfoElement;

    public override UiRect RectTransform => Layout.RectTransform;

    /// <summary>Not used at present.</summary>
    public bool IsLessonEditorItem { get; } = isLessonEditorItem;

    /// <summary>The card's layout, which exists once the card has been instantiated.</summary>
    protected ActivityInfoElementLayout Layout { get; private set; } = null!;

    public virtual void SetData(ClassroomActivity? activity)
    {
        Activity = activity;
        Layout.ActivityText.Text = activity?.Name ?? "";
        Layout.UnitText.Text = activity?.GetActivityDataDisplayName() ?? "";
        GiveTitleFreeSpace();
        Layout.DurationText.Text = "";
        Layout.NavigationButtonText.SceneObject.Active = false;
        Layout.DarkenSceneObject.Active = false;
        if (activity == null)
            return;
        Layout.ActivityIconImage.ShowIcon(activity.GetIcon(), Scope);
        activity.SetDurationText(Layout.DurationText);
    }

    /// <summary>Not used at present.</summary>
    public virtual void OnPointerDown(UiEvent pointer) => OnItemStartDrag?.Invoke(this);

    /// <summary>Not used at present.</summary>
    public virtual void OnPointerUp(UiEvent pointer) => OnItemEndDrag?.Invoke(this);

    /// <summary>Presses the card as a click would.</summary>
    public void Click() => UiDispatcher.Current?.Click(Layout.RootButton.SceneObject);

    /// <summary>Fades the card's background to a colour, replacing a fade that is still running. Not used at present.</summary>
    public void AnimateColour(Color colour)
    {
        _animateColourCoro?.Delete();
        var from = Layout.RootImage.Color;
        _animateColourCoro = AnimateFor(AnimateColourSeconds, progress => Layout.RootImage.Color = Color.Lerp(from, colour, progress));
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Layout = new ActivityInfoElementLayout(SceneObject);
        Layout.RootButton.OnClick += ItemBeingPressed;
        Layout.InfoButton.OnClick += InfoBeingPressed;
        Layout.DeleteButton.OnClick += DeleteBeingPressed;
    }

    protected virtual void ItemBeingPressed() => OnItemPressed?.Invoke();

    protected virtual void InfoBeingPressed() => OnInfoPressed?.Invoke();

    protected virtual void DeleteBeingPressed() => OnDeletePressed?.Invoke();

    /// <summary>Lets the title continue in the place of the subtitle if there is none.</summary>
    private void GiveTitleFreeSpace()
    {
        var hasSubtitle = Layout.UnitText.Text.Length > 0;
        var title = Layout.ActivityText.UiRect;
        var subtitle = Layout.UnitText.UiRect;
        title.OffsetMin = title.OffsetMin with { Y = hasSubtitle ? subtitle.OffsetMax.Y : subtitle.OffsetMin.Y };
    }
}
