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
    private const float ExpandedHeight = 244;

    private bool _isCollapsed;
    private bool _hasMaterials;

    public override object PrefabKey => Keys.ActivityPreview;

    public void SetData(ClassroomActivity activity, ClassroomLesson lesson)
    {
        SceneObjectName = Layout.TitleTeacherDashboardText.Text = activity.GetFormattedTitle() ?? "";
        Layout.Description.Text = activity.GetDescription() ?? "";
        Layout.Materials.Text = RichText.Escape(ResourcesFormatter.GetActivityResourcesForLevel(lesson, activity, "\n"));
        _hasMaterials = !string.IsNullOrWhiteSpace(Layout.Materials.Text);
        Layout.IconImage.ShowIcon(activity.GetIcon(), Scope);
        Layout.Image.ShowIcon(activity.LessonImage, Scope);
        Layout.HeadingTeacherDashboardButton.OnClick += () => SetCollapse(!_isCollapsed);
        Layout.ReadMoreButton.OnClick += () => ActivityInfoPopup.Create(activity);
    }

    public void SetCollapse(bool isCollapsed)
    {
        _isCollapsed = isCollapsed;
        Layout.Materials.SceneObject.Active = Layout.MaterialSpacer.Active = !isCollapsed && _hasMaterials;
        Layout.Description.SceneObject.Active = Layout.Image.SceneObject.Active = Layout.ReadMoreButton.SceneObject.Active = !isCollapsed;
        Layout.ActivityPreviewLayoutElement.MinHeight = isCollapsed ? CollapsedHeight : ExpandedHeight;
        Layout.ExpandIconImage.SceneObject.Active = isCollapsed;
        Layout.CollapseIconImage.SceneObject.Active = !isCollapsed;
    }

    /// <summary>On paper a card is open and has no buttons; it stays open afterwards.</summary>
    public void SetPrinting(bool isPrinting)
    {
        SetCollapse(false);
        Layout.ReadMoreButton.SceneObject.Active = Layout.CollapseIconImage.SceneObject.Active = !isPrinting;
    }
}
