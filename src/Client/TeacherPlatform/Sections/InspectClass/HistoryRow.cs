using System.Collections;
using System.Globalization;
using Client.Account;
using Client.Classroom.Curriculum;
using Client.Layouts.Screens.TeacherPlatform.InspectClass.HistoryRow;
using Client.TeacherPlatform.Lessons;
using Client.TeacherPlatform.Sections.Common;
using Client.TeacherPlatform.Utility;
using GameEngine;
using Tech.Engine;
using Velmont.Wrenfold.Classroom.API.Models.Shared;
using Keys = Client.Assets.Screens.TeacherPlatform.InspectClass;

namespace Client.TeacherPlatform.Sections.InspectClass;

/// <summary>One lesson that was taught; a tap fetches its details.</summary>
public sealed class HistoryRow(Scope scope) : BoundPhysical<HistoryRowLayout>(scope)
{
    private HistoricalLesson _historyEntry = null!;

    public override object PrefabKey => Keys.HistoryRow;

    /// <summary>Null if the curriculum does not know the lesson.</summary>
    public static CurriculumLesson? LessonOf(HistoricalLesson taught) =>
        taught.LessonId is { } id && CollectionManager.CurriculumObjects.TryGet(id, out var found) ? found as CurriculumLesson : null;

    /// <param name="scope">Holds the master.</param>
    /// <param name="taught">What the row shows.</param>
    /// <returns>Null for an entry that lacks what a row needs.</returns>
    public static HistoryRow? Spawn(Scope scope, HistoricalLesson taught)
    {
        if (taught.StartedAt == null || taught.LessonId == null)
            return null;
        var row = scope.CloneMaster<HistoryRow>();
        row.Init(taught);
        return row;
    }

    /// <summary>Fetches the lesson's details and shows them.</summary>
    public void OnButtonPressed() => NewCoroutine(ShowDetails);

    private void Init(HistoricalLesson taught)
    {
        _historyEntry = taught;
        var lesson = LessonOf(taught);
        var name = RichText.Escape(taught.LessonName ?? "");
        Layout.LessonText.Text = lesson?.DisplayName ?? name;
        Layout.UnitText.Text = lesson == null ? name : lesson.GetLevelFromLesson()?.DisplayName ?? (lesson.FullDisplayName ?? "").Split('-')[0].Trim();
        Layout.DateText.Text = taught.StartedAt!.Value.ToLocalTime().ToString("yyyy.MM.dd", CultureInfo.InvariantCulture);
        Layout.TeacherText.Text = RichText.Escape(taught.Teacher ?? "");
        Layout.TimeSpentText.Text = TimeFormatter.FormatWithUnit(taught.TimeSpent);
        Layout.HistoryRowButton.OnClick += OnButtonPressed;
    }

    private IEnumerator ShowDetails()
    {
        var reply = Pellora.ClassroomService!.SelectedClass!.GetHistoryEntry(_historyEntry.Id);
        LoadingIcon.Show(reply);
        yield return reply;
        if (reply.Succeeded(out var details))
            LessonHistoryPopup.Create(details);
    }
}
