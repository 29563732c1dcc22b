using Client.Layouts.Screens.TeacherPlatform.Lessons.NewLesson;
using Client.TeacherPlatform.Sections.Common;
using Tech.Engine;
using Keys = Client.Assets.Screens.TeacherPlatform.Lessons;

namespace Client.TeacherPlatform.Sections.DunmarrowLessons;

/// <summary>The card with which a teacher asks for another lesson.</summary>
public sealed class NewLessonButton(Scope scope) : BoundPhysical<NewLessonLayout>(scope)
{
    public override object PrefabKey => Keys.NewLesson;
}
