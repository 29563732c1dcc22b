using Client.Layouts.Screens.TeacherPlatform.Library.ActivitySection;
using Client.TeacherPlatform.Sections.Common;
using Tech.Engine;
using Keys = Client.Assets.Screens.TeacherPlatform.Library;

namespace Client.TeacherPlatform.Sections.Library;

/// <summary>The title of a shelf, with the grid of its entries.</summary>
public sealed class LibrarySectionPhysical(Scope scope) : BoundPhysical<ActivitySectionLayout>(scope)
{
    public override object PrefabKey => Keys.ActivitySection;
}
