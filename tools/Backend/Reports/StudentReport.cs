using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using Newtonsoft.Json.Linq;

namespace Backend;

/// <summary>The parents' web report on how many words their child has practised, and how well.</summary>
internal static class StudentReport
{
    /// <summary>The names of the learning categories, in the order of their numbers.</summary>
    private static readonly string[] Skills = ["Reading", "Listening"];

    /// <summary>The page in HTML; null if there is no such child.</summary>
    public static string? Write(IEnumerable<Account> accounts, string studentId, DateTimeOffset now)
    {
        var account = accounts.FirstOrDefault(account => account.IsFor("world") && string.Equals(account.Id, studentId, StringComparison.OrdinalIgnoreCase));
        if (account == null)
            return null;
        lock (account.Data)
        {
            var words = account.List("world", "TrackedElement");
            var name = (string?)account.Data["world"]!["User"]!["Avatar"]?["Name"] is { Length: > 0 } chosen ? chosen : account.FullName;
            return ReportPage.Write(
                "Your child's report", name, $"Report of {now.ToLocalTime():d MMMM yyyy}",
                ReportPage.Figures(
                    ("Words", Number(words.Select(static word => (string?)word["Key"]).Distinct().Count())),
                    ("Answers", Number(words.Sum(static word => Answers(word).Count())))),
                ReportPage.Heading("What your child has learned"),
                words.Count == 0 ? ReportPage.Paragraph("Your child has not practised any words yet.") : Words(words));
        }
    }

    private static string Words(JArray words) => ReportPage.Table(["Skill", "Words", "Right answers"], Skills.Select((skill, category) =>
    {
        var own = words.Where(word => (int?)word["Category"] == category).ToArray();
        var answers = own.SelectMany(Answers).ToArray();
        var right = answers.Count(static answer => answer);
        return new[] { skill, Number(own.Length), answers.Length == 0 ? "" : $"{right} of {answers.Length}" };
    }));

    private static IEnumerable<bool> Answers(JToken word) => (word["Results"] as JArray ?? []).Select(static answer => (bool)answer);

    private static string Number(int number) => number.ToString(CultureInfo.InvariantCulture);
}
