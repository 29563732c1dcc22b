/*
 * Shows the caption above a group of scheduled lessons. SetHeader writes the text as it gets it,
 * so callers escape names first, as ScheduleWeek.Header does with the term's name.
 */
using Client.Layouts.Screens.TeacherPlatform.InspectClass.ScheduleHeader;
using Client.TeacherPlatform.Sections.Common;
using Tech.Engine;
using Keys = Client.Assets.Screens.TeacherPlatform.InspectClass;

namespace Client.TeacherPlatform.Sections.InspectClass;

/// <summary>The heading of a week in the schedule.</summary>
public sealed class ScheduledHeader(Scope scope) : BoundPhysical<ScheduleHeaderLayout>(scope)
{
    public override object PrefabKey => Keys.ScheduleHeader;

    public void SetHeader(string text) => Layout.Title.Text = text;
}
