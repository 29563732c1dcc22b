using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using Newtonsoft.Json.Linq;

namespace Backend;

/// <summary>A teacher's web report on a class, in the teacher's language: its pupils, their attendance and the lessons that were taught.</summary>
internal static class ClassReport
{
    private const int Absent = 1;
    private const int Present = 2;

    /// <summary>The page in HTML; null if no account has this class.</summary>
    /// <param name="accounts">The accounts among which the class's teacher is looked for.</param>
    /// <param name="classId">The id of the class.</param>
    /// <param name="now">The date of the report, which also determines the current week.</param>
    public static string? Write(IEnumerable<Account> accounts, string classId, DateTimeOffset now)
    {
        foreach (var account in accounts.Where(static account => account.IsFor(ServiceNames.Classroom)))
        {
            lock (account.Data)
            {
                var school = account.Data[ServiceNames.Classroom]!["School"];
                if (school?["Classes"]?.FirstOrDefault(known => IsId(known["Id"], classId)) is { } found)
                    return Write(account, (string?)school["Name"] ?? "", (string?)found["Name"] ?? "", classId, now);
            }
        }

        return null;
    }

    private static string Write(Account account, string school, string name, string classId, DateTimeOffset now)
    {
        var pupils = EntriesOf(account, "Enrollment", classId).Select(static entry => entry["Student"]!)
            .OrderBy(static pupil => (string?)pupil["Name"], StringComparer.InvariantCulture)
            .ToArray();
        var lessons = EntriesOf(account, "History", classId).Select(static entry => entry["Lesson"]!).OrderByDescending(StartOf).ToArray();
        var texts = new ReportTexts(account, ServiceNames.Classroom);
        var title = texts["Reports/ClassReport/Title"];
        var studentsHeading = texts["Reports/ClassReport/StudentHeading"];
        var lessonsHeading = texts["InspectClass/Tabs/Lessons"];
        return ReportPage.Write(
            texts.LanguageCode, title, name, $"{title} · {Day(now.ToLocalTime())} · {school}",
            ReportPage.Figures(
                (studentsHeading, Number(pupils.Length)),
                (lessonsHeading, Number(lessons.Length)),
                (texts["Reports/ClassReport/ThisWeek"], Number(lessons.Count(lesson => StartOf(lesson) >= StartOfWeek(now) && StartOf(lesson) <= now))),
                (texts["Reports/ClassReport/TotalTime"], texts.Duration(TimeSpan.FromSeconds(lessons.Sum(SecondsOf))))),
            pupils.Length == 0 ? "" : ReportPage.Heading(studentsHeading) + Pupils(pupils, lessons, texts),
            ReportPage.Heading(lessonsHeading),
            lessons.Length == 0 ? ReportPage.Paragraph(texts["Reports/ClassReport/NoLessons"]) : Lessons(lessons, texts));
    }

    private static string Pupils(JToken[] pupils, JToken[] lessons, ReportTexts texts)
    {
        // Lessons without a roll call say nothing about attendance.
        var called = lessons.Where(WasRollCalled).ToArray();
        string[] headings = [texts["InspectClass/Students/Name"], texts["Settings/RollCall"], texts["MyClasses/LastTaught"]];
        return ReportPage.Table(headings, pupils.Select(pupil =>
        {
            var own = called.Where(lesson => Roll(lesson).Any(entry => IsOf(entry, pupil))).ToArray();
            var attended = own.Where(lesson => Roll(lesson).Any(entry => IsOf(entry, pupil) && StatusOf(entry) == Present)).ToArray();
            return new[]
            {
                (string?)pupil["Name"] ?? "",
                own.Length == 0 ? "" : $"{attended.Length} / {own.Length}",
                // The newest lesson comes first.
                attended.Length == 0 ? "" : Day(StartOf(attended[0])),
            };
        }));
    }

    private static string Lessons(JToken[] lessons, ReportTexts texts)
    {
        string[] headings =
        [
            texts["InspectClass/History/Date"], texts["InspectClass/History/Lesson"], texts["InspectClass/History/TimeSpent"],
            texts["Reports/ClassReport/StudentHeading"], texts["InspectClass/History/TaughtBy"],
        ];
        return ReportPage.Table(headings, lessons.Select(lesson => new[]
        {
            Day(StartOf(lesson)),
            (string?)lesson["LessonName"] ?? "",
            texts.Duration(TimeSpan.FromSeconds(SecondsOf(lesson))),
            WasRollCalled(lesson) ? Number(Roll(lesson).Count(static entry => StatusOf(entry) == Present)) : "",
            (string?)lesson["Teacher"] ?? "",
        }));
    }

    private static long SecondsOf(JToken lesson) => (long?)lesson["TimeSpent"] ?? 0;

    private static bool WasRollCalled(JToken lesson) => Roll(lesson).Any(static entry => StatusOf(entry) is Present or Absent);

    private static bool IsOf(JToken entry, JToken pupil) => IsId(entry["AccountId"], (string?)pupil["Id"]);

    private static IEnumerable<JToken> EntriesOf(Account account, string list, string classId) =>
        account.List(ServiceNames.Classroom, list).Where(entry => IsId(entry["ClassId"], classId));

    private static IEnumerable<JToken> Roll(JToken lesson) => lesson["Roll"] as JArray ?? [];

    private static int StatusOf(JToken entry) => (int?)entry["Status"] ?? 0;

    /// <summary>The start of a lesson in local time; the default value if it is not recorded.</summary>
    private static DateTimeOffset StartOf(JToken lesson) =>
        DateTimeOffset.TryParse((string?)lesson["StartedAt"], CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal, out var start)
            ? start.ToLocalTime()
            : default;

    private static DateTimeOffset StartOfWeek(DateTimeOffset now)
    {
        var today = now.ToLocalTime().Date;
        var daysSinceMonday = ((int)today.DayOfWeek + 6) % 7;
        return today.AddDays(-daysSinceMonday);
    }

    private static bool IsId(JToken? id, string? other) => string.Equals((string?)id, other, StringComparison.OrdinalIgnoreCase);

    private static string Day(DateTimeOffset time) => time == default ? "" : time.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture);

    private static string Number(int number) => number.ToString(CultureInfo.InvariantCulture);
}
