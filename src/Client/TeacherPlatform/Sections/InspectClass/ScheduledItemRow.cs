/*
 * Shows one scheduled lesson in a row that can be reused through a pool. Initialize fills the
 * texts and adds click handlers, which pass the lesson on through the row's events. ReturnedToPool
 * removes the handlers and the subscribers, so Initialize must run once for each use: a second
 * call before the return would add a second set of handlers.
 */
using System;
using Client.Layouts.Screens.TeacherPlatform.InspectClass.ScheduledItem;
using Client.Localisation;
using Client.TeacherPlatform.Lessons;
using Client.TeacherPlatform.Sections.Common;
using Tech.Engine;
using Tech.Engine.Utility;
using Keys = Client.Assets.Screens.TeacherPlatform.InspectClass;

namespace Client.TeacherPlatform.Sections.InspectClass;

/// <summary>A row of the schedule: one lesson, with a button that starts it.</summary>
public sealed class ScheduledItemRow(Scope scope) : BoundPhysical<ScheduledItemLayout>(scope), IPoolable
{
    public event Action<ClassroomLesson>? OnStartClicked;

    /// <summary>Raised by the view button. This never happens at present, because the button is always hidden.</summary>
    public event Action<ClassroomLesson>? OnViewClicked;

    public override object PrefabKey => Keys.ScheduledItem;

    public static string StatusText(bool isComplete) => isComplete ? Strings.InspectClass.LessonStatusComplete : Strings.InspectClass.LessonStatusNotStarted;

    public void Initialize(ScheduledLesson scheduled)
    {
        Layout.Unit.Text = scheduled.LevelName;
        Layout.Lesson.Text = scheduled.Lesson.DisplayName ?? "";
        Layout.Status.Text = StatusText(scheduled.IsComplete());
        Layout.Duration.Text = "";
        // The event is read at the moment of the click, so a subscriber may be added after
        // Initialize; without one, the click does nothing.
        Layout.StartButton.OnClick += () => OnStartClicked?.Invoke(scheduled.Lesson);
        Layout.ViewButton.OnClick += () => OnViewClicked?.Invoke(scheduled.Lesson);
        Layout.ViewButton.SceneObject.Active = false;
    }

    public void ReleasedFromPool()
    {
    }

    public void ReturnedToPool()
    {
        // Both levels must be cleared. A leftover subscriber would hear about the next lesson, and
        // a leftover click handler would raise the event for the previous one.
        OnStartClicked = null;
        OnViewClicked = null;
        Layout.StartButton.ClearOnClickEvents();
        Layout.ViewButton.ClearOnClickEvents();
    }
}
