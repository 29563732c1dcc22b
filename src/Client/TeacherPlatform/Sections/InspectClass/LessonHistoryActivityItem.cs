using Client.Layouts.Screens.TeacherPlatform.InspectClass.ClassHistoryItem;
using Client.TeacherPlatform.Sections.Common;
using Client.TeacherPlatform.Utility;
using Tech.Engine;
using Keys = Client.Assets.Screens.TeacherPlatform.InspectClass;

namespace Client.TeacherPlatform.Sections.InspectClass;

/// <summary>One activity of a lesson that was taught.</summary>
public sealed class LessonHistoryActivityItem(Scope scope) : BoundPhysical<ClassHistoryItemLayout>(scope)
{
    public override object PrefabKey => Keys.ClassHistoryItem;

    public void SetData(ClassroomActivity activity, int seconds)
    {
        Layout.IconImage.ShowIcon(activity.GetIcon(), Scope);
        Layout.ActivityNameText.Text = activity.Name ?? "";
        Layout.ActivityDurationText.Text = TimeFormatter.FormatWithUnit(seconds);
    }
}
