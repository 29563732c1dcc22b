using Client.TeacherPlatform.Utility;
using Tech.Engine;

namespace Client.TeacherPlatform.Sections.Library;

/// <summary>The card of an activity in the library.</summary>
public sealed class LibraryActivity(Scope scope) : LibraryEntry<ClassroomActivity>(scope)
{
    protected override void InternalSetData(ClassroomActivity item)
    {
        Layout.Title.Text = item.GetActivityDataDisplayName() is { Length: > 0 } name ? name : item.Name ?? "";
        item.SetDurationText(Layout.Duration);
        Layout.Icon.ShowIcon(item.GetIcon(), Scope, otherwise: Placeholder.Sprite);
        Layout.PreviewButton.SceneObject.Active = true;
    }
}
