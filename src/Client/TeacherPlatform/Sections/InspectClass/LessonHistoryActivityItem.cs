using System;
using Client.Layouts.Screens.TeacherPlatform.InspectClass.ClassHistoryItem;
using Client.TeacherPlatform.Sections.Common;
using Client.TeacherPlatform.Utility;
using Tech.Engine;
using Velmont.Wrenfold.Classroom.API.Models.Shared;
using Keys = Client.Assets.Screens.TeacherPlatform.InspectClass;

namespace Client.TeacherPlatform.Sections.InspectClass;

/// <summary>A line of the lesson history popup: one activity and the time that it took.</summary>
public sealed class LessonHistoryActivityItem(Scope scope) : BoundPhysical<ClassHistoryItemLayout>(scope)
{
    public override object PrefabKey => Keys.ClassHistoryItem;

    /// <exception cref="ArgumentException">The curriculum does not have the activity.</exception>
    public void SetData(HistoricalActivity played)
    {
        var activity = CollectionManager.CurriculumObjects.Find<ClassroomActivity>(played.ActivityId)
            ?? throw new ArgumentException($"unknown activity guid: {played.ActivityId}");
        Layout.IconImage.ShowIcon(activity.GetIcon(), Scope);
        Layout.ActivityNameText.Text = activity.Name ?? "";
        Layout.ActivityDurationText.Text = TimeFormatter.FormatWithUnit(played.TimeSpent);
    }
}
