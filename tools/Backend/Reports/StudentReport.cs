using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using Newtonsoft.Json.Linq;

namespace Backend;

/// <summary>
/// The parents' web report, in the family's language: this week's new words, the learnt words of each level, and the right answers in each skill.
/// </summary>
internal static class StudentReport
{
    private const int DaysPerWeek = 7;

    /// <summary>The number of right answers in each skill after which a word is learnt, as in the program's dashboard for parents.</summary>
    private const int RightAnswersPerSkill = 3;

    /// <summary>The first level in the list of words. The others have letters, which need no translation.</summary>
    private const string FirstLevel = "Intro";

    /// <summary>The text keys of the learning categories' names, in the order of their numbers.</summary>
    private static readonly string[] Skills = ["Reports/ClassReport/Reading", "Reports/ClassReport/Listening"];

    /// <summary>The page in HTML; null if there is no such child.</summary>
    public static string? Write(IEnumerable<Account> accounts, string studentId, DateTimeOffset now)
    {
        var account = accounts.FirstOrDefault(
            account => account.IsFor(ServiceNames.World) && string.Equals(account.Id, studentId, StringComparison.OrdinalIgnoreCase));
        if (account == null)
            return null;
        lock (account.Data)
        {
            var texts = new ReportTexts(account, ServiceNames.World);
            var answers = account.List(ServiceNames.World, "TrackedElement");
            var avatar = account.Data[ServiceNames.World]!["User"]!["Avatar"] as JObject;
            var name = (string?)avatar?["Name"] is { Length: > 0 } chosen ? chosen : account.FullName;
            var date = now.ToLocalTime().ToString("yyyy-MM-dd", CultureInfo.InvariantCulture);
            return ReportPage.Write(
                texts.LanguageCode, texts["Reports/ParentReport/Title"], name, $"{texts["Reports/ParentReport/Title"]} · {date}",
                ReportPage.Heading(texts["Reports/ParentReport/WeeklyOverview"]),
                ReportPage.Paragraph(NewWords(answers, now) is { Length: > 0 } words ? words : texts["MiniReport/NoProgressionMade"]),
                ReportPage.Heading(texts["Reports/ParentReport/LearningContent"]),
                Levels(answers, texts),
                ReportPage.Heading(texts["Reports/ParentReport/RightAnswers"]),
                SkillTable(answers, texts));
        }
    }

    /// <summary>The words that the child has answered for the first time in the last seven days, and at least once correctly.</summary>
    private static string NewWords(JArray answers, DateTimeOffset now)
    {
        var known = KnownWordIds(answers);
        // An answer can lie in the future, because the clock was wrong.
        var others = answers.Where(answer => FirstTime(answer) < now.AddDays(-DaysPerWeek) || FirstTime(answer) > now)
            .Select(IdOf)
            .ToHashSet(StringComparer.OrdinalIgnoreCase);
        return string.Join(", ", ReportWords.All.Where(word => known.Contains(word.Id) && !others.Contains(word.Id)).Select(static word => word.Word));
    }

    private static string Levels(JArray answers, ReportTexts texts)
    {
        var learnt = LearntWordIds(answers);
        return ReportPage.Table(["", texts["Reports/ParentReport/Vocabulary"]], ReportWords.All.GroupBy(static word => word.Level).Select(level =>
        {
            var count = level.Count(word => learnt.Contains(word.Id));
            var name = level.Key == FirstLevel ? texts["Dashboard/LearningProgress/IntroductionsLevel"] : level.Key;
            return new[] { (count == level.Count() ? "✓ " : "") + name, $"{count} / {level.Count()}" };
        }));
    }

    private static string SkillTable(JArray answers, ReportTexts texts) => ReportPage.Table(["", "✓"], Skills.Select((skill, category) =>
    {
        var results = answers.Where(answer => (int?)answer["Category"] == category).SelectMany(Results).ToArray();
        return new[] { texts[skill], $"{results.Count(static isRight => isRight)} / {results.Length}" };
    }));

    /// <summary>The ids of the words that the child has answered correctly at least once.</summary>
    private static HashSet<string> KnownWordIds(JArray answers) => answers.Where(IsKnown).Select(IdOf).ToHashSet(StringComparer.OrdinalIgnoreCase);

    /// <summary>The ids of the words that the child has learnt in all skills. The answers in each skill are one entry.</summary>
    private static HashSet<string> LearntWordIds(JArray answers) => answers
        .Where(static answer => Results(answer).Count(static isRight => isRight) >= RightAnswersPerSkill)
        .GroupBy(IdOf, StringComparer.OrdinalIgnoreCase)
        .Where(static word => word.Count() == Skills.Length)
        .Select(static word => word.Key)
        .ToHashSet(StringComparer.OrdinalIgnoreCase);

    private static string IdOf(JToken answer) => (string?)answer["Key"] ?? "";

    private static bool IsKnown(JToken answer) => Results(answer).Any(static isRight => isRight);

    private static IEnumerable<bool> Results(JToken answer) => (answer["Results"] as JArray ?? []).Select(static result => (bool)result);

    private static DateTimeOffset FirstTime(JToken answer)
    {
        var time = (string?)(answer["Times"] as JArray)?.FirstOrDefault() ?? (string?)answer["LastMaintained"];
        return DateTimeOffset.TryParse(time, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal, out var first) ? first : default;
    }
}
