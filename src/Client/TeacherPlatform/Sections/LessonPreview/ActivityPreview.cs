using System;
using Client.Layouts.Screens.TeacherPlatform.Lessons.ActivityPreview;
using Client.TeacherPlatform.Sections.Common;
using Client.TeacherPlatform.Sections.DIYLessons;
using Client.TeacherPlatform.Utility;
using GameEngine;
using Tech.Engine;
using Keys = Client.Assets.Screens.TeacherPlatform.Lessons;

namespace Client.TeacherPlatform.Sections.LessonPreview;

/// <summary>The card of one activity in a lesson plan. A tap on its heading shows or hides the picture, aim and materials.</summary>
public sealed class ActivityPreview(Scope scope) : BoundPhysical<ActivityPreviewLayout>(scope)
{
    private const float CollapsedHeight = 50;
    private const float ExpandedHeight = 195;

    private bool _collapsed;
    private bool _hasMaterials;

    /// <summary>Raised whenever the card has been expanded or collapsed.</summary>
    public event Action? OnCollapseCalled;

    public override object PrefabKey => Keys.ActivityPreview;

    /// <param name="activity">The activity to show.</param>
    /// <param name="lesson">
    /// The lesson that the activity belongs to; if null, the card also shows the activity's duration. No caller passes null at present.
    /// </param>
    public void SetData(ClassroomActivity activity, ClassroomLesson? lesson)
    {
        var title = (lesson == null ? activity.Name : activity.GetFormattedTitle()) ?? "";
        SceneObjectName = title;
        Layout.TitleTeacherDashboardText.Text = title;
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

    /// <summary>Shows or hides the parts of the card, depending on whether it is collapsed.</summary>
    public void CollapseItems()
    {
        var showsMaterials = !_collapsed && _hasMaterials;
        Layout.Materials.SceneObject.Active = showsMaterials;
        Layout.MaterialSpacer.Active = showsMaterials;
        Layout.Description.SceneObject.Active = !_collapsed;
        Layout.Image.SceneObject.Active = !_collapsed;
        Layout.ReadMoreButton.SceneObject.Active = !_collapsed;
        Layout.ActivityPreviewLayoutElement.MinHeight = _collapsed ? CollapsedHeight : ExpandedHeight;
        Layout.ExpandIconImage.SceneObject.Active = _collapsed;
        Layout.CollapseIconImage.SceneObject.Active = !_collapsed;
        OnCollapseCalled?.Invoke();
    }

    /// <summary>Expands the card, and hides its buttons while it is printed.</summary>
    public void SetPrinting(bool isPrinting)
    {
        SetCollapse(false);
        Layout.ReadMoreButton.SceneObject.Active = !isPrinting;
        Layout.CollapseIconImage.SceneObject.Active = !isPrinting;
    }
}
