using Client.Layouts.Screens.TeacherPlatform.InspectClass.ScheduledItem;
using Client.Localisation;
using Client.TeacherPlatform.Lessons;
using Client.TeacherPlatform.Sections.Common;
using Tech.Engine;
using Keys = Client.Assets.Screens.TeacherPlatform.InspectClass;

namespace Client.TeacherPlatform.Sections.InspectClass;

/// <summary>One coming lesson, which can be started from here.</summary>
public sealed class ScheduledItemRow(Scope scope) : BoundPhysical<ScheduledItemLayout>(scope)
{
    public override object PrefabKey => Keys.ScheduledItem;

    public static string StatusText(bool isComplete) => isComplete ? Strings.InspectClass.LessonStatusComplete : Strings.InspectClass.LessonStatusNotStarted;

    public void Initialize(ScheduledLesson scheduled)
    {
        Layout.Unit.Text = scheduled.LevelName;
        Layout.Lesson.Text = scheduled.Lesson.DisplayName ?? "";
        Layout.Status.Text = StatusText(scheduled.IsComplete());
        Layout.StartButton.SceneObject.Active = scheduled.Lesson.PlayableActivities.Count > 0;
        Layout.StartButton.OnClick += () => LessonStarter.Start(Scope, scheduled.Lesson);
    }
}
