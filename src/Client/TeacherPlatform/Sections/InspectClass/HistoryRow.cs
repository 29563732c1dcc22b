using System.Collections;
using Client.Account;
using Client.Classroom.Curriculum;
using Client.Layouts.Screens.TeacherPlatform.InspectClass.HistoryRow;
using Client.Localisation;
using Client.TeacherPlatform.Lessons;
using Client.TeacherPlatform.Sections.Common;
using Client.TeacherPlatform.Utility;
using GameEngine;
using Tech.Engine;
using Tech.General;
using Velmont.Wrenfold.Classroom.API.Models.Shared;
using Keys = Client.Assets.Screens.TeacherPlatform.InspectClass;

namespace Client.TeacherPlatform.Sections.InspectClass;

/// <summary>A row of the lesson history. A click loads the details of the lesson.</summary>
public sealed class HistoryRow(Scope scope) : BoundPhysical<HistoryRowLayout>(scope)
{
    private HistoricalLesson _historyEntry = null!;

    public override object PrefabKey => Keys.HistoryRow;

    /// <summary>Returns the lesson of a history entry, or null if the curriculum does not have it.</summary>
    public static CurriculumLesson? LessonOf(HistoricalLesson taught) =>
        CollectionManager.CurriculumObjects.Find<CurriculumLesson>(taught.LessonId?.ToString());

    /// <param name="scope">The scope that holds the master.</param>
    /// <param name="taught">The history entry to show.</param>
    /// <returns>The row, or null if the entry lacks the date or the id of the lesson.</returns>
    public static HistoryRow? Spawn(Scope scope, HistoricalLesson taught)
    {
        if (taught.StartedAt == null || taught.LessonId == null)
            return null;
        var row = scope.CloneMaster<HistoryRow>();
        row.Init(taught);
        return row;
    }

    /// <summary>Loads the lesson's details and shows them.</summary>
    public void OnButtonPressed() => NewCoroutine(ShowDetails);

    /// <summary>Returns the name of the lesson's level, or else the part of the lesson's title before the hyphen.</summary>
    private static string UnitNameOf(CurriculumLesson lesson) =>
        lesson.GetLevelFromLesson()?.DisplayName ?? ScheduledLesson.LevelNameIn(lesson.FullDisplayName);

    private void Init(HistoricalLesson taught)
    {
        _historyEntry = taught;
        var lesson = LessonOf(taught);
        var name = RichText.Escape(taught.LessonName ?? "");
        Layout.LessonText.Text = lesson?.DisplayName ?? name;
        Layout.UnitText.Text = lesson == null ? name : UnitNameOf(lesson);
        Layout.DateText.Text = taught.StartedAt!.Value.FormatToLocale();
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
        else
            TeacherPlatform.Instance!.DisplayConnectionProblem(Strings.Connection.Error.NotLoaded);
    }
}
