using Client.TeacherPlatform.Utility;
using Tech.Engine;

namespace Client.TeacherPlatform.Sections.Library;

/// <summary>An activity on a shelf.</summary>
public sealed class LibraryActivity(Scope scope) : LibraryEntry<ClassroomActivity>(scope)
{
    protected override void InternalSetData(ClassroomActivity item)
    {
        Layout.Title.Text = item.GetActivityDataDisplayName() is { Length: > 0 } name ? name : item.Name ?? "";
        item.SetDurationText(Layout.Duration);
        Layout.Icon.ShowIcon(item.GetIcon(), Scope, otherwise: Branding.IconWhiteBg);
    }
}
