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
        var icon = item.GetIcon();
        // Reading the placeholder reports an error in release builds, so it is read only if the icon is missing.
        Layout.Icon.ShowIcon(icon, Scope, otherwise: icon == null ? Placeholder.Sprite : null);
        Layout.PreviewButton.SceneObject.Active = true;
    }
}
