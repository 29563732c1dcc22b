using System;
using Client.Layouts.Screens.TeacherPlatform.Lessons.ActivityPreview;
using Client.TeacherPlatform.Sections.Common;
using Client.TeacherPlatform.Sections.DIYLessons;
using Client.TeacherPlatform.Utility;
using GameEngine;
using Tech.Engine;
using Keys = Client.Assets.Screens.TeacherPlatform.Lessons;

namespace Client.TeacherPlatform.Sections.LessonPreview;

/// <summary>One activity in the plan of a lesson: a heading that unfolds its picture, aim and materials.</summary>
public sealed class ActivityPreview(Scope scope) : BoundPhysical<ActivityPreviewLayout>(scope)
{
    private const float CollapsedHeight = 50;
    private const float ExpandedHeight = 195;

    private bool _collapsed;
    private bool _hasMaterials;

    /// <summary>Raised whenever the card has been opened or closed.</summary>
    public event Action? OnCollapseCalled;

    public override object PrefabKey => Keys.ActivityPreview;

    /// <param name="activity">What the card shows.</param>
    /// <param name="lesson">The lesson that it belongs to; without one, the card also says how long it takes.</param>
    public void SetData(ClassroomActivity activity, ClassroomLesson? lesson)
    {
        SceneObjectName = Layout.TitleTeacherDashboardText.Text = (lesson == null ? activity.Name : activity.GetFormattedTitle()) ?? "";
        Layout.DurationTeacherDashboardText.SceneObject.Active = lesson == null;
        if (lesson == null)
            activity.SetDurationAndUnitNameText(Layout.DurationTeacherDashboardText);
        Layout.Description.Text = activity.GetDescription() ?? "";
        Layout.Materials.Text = RichText.Escape(ResourcesFormatter.GetActivityResourcesForLevel(lesson, activity, "\n"));
        _hasMaterials = !string.IsNullOrWhiteSpace(Layout.Materials.Text);
        Layout.IconImage.ShowIcon(activity.GetIcon(), Scope);
        Layout.Image.ShowIcon(activity.LessonImage, Scope);
        Layout.HeadingTeacherDashboardButton.OnClick += OnHeadingClicked;
        Layout.ReadMoreButton.OnClick += () => ActivityInfoPopup.Create(activity);
    }

    public void OnHeadingClicked() => ToggleCollapse();

    public void ToggleCollapse() => SetCollapse(!_collapsed);

    public void SetCollapse(bool collapsed)
    {
        _collapsed = collapsed;
        CollapseItems();
    }

    /// <summary>Shows what belongs to an open or a closed card.</summary>
    public void CollapseItems()
    {
        Layout.Materials.SceneObject.Active = Layout.MaterialSpacer.Active = !_collapsed && _hasMaterials;
        Layout.Description.SceneObject.Active = Layout.Image.SceneObject.Active = Layout.ReadMoreButton.SceneObject.Active = !_collapsed;
        Layout.ActivityPreviewLayoutElement.MinHeight = _collapsed ? CollapsedHeight : ExpandedHeight;
        Layout.ExpandIconImage.SceneObject.Active = _collapsed;
        Layout.CollapseIconImage.SceneObject.Active = !_collapsed;
        OnCollapseCalled?.Invoke();
    }

    /// <summary>On paper a card is open and has no buttons; it stays open afterwards.</summary>
    public void SetPrinting(bool isPrinting)
    {
        SetCollapse(false);
        Layout.ReadMoreButton.SceneObject.Active = Layout.CollapseIconImage.SceneObject.Active = !isPrinting;
    }
}
