using System;
using System.Globalization;
using System.IO;
using System.Linq;
using Newtonsoft.Json.Linq;

namespace Backend;

/// <summary>The program's UI texts in the language that a user has chosen, for web reports.</summary>
internal sealed class ReportTexts
{
    private const string EnglishCode = "en";
    private const int UiLanguageFlag = 7001;

    /// <summary>Shorter times are given in minutes.</summary>
    private const int FewestHours = 2;

    private static readonly Lazy<JObject> Table = new(static () => Read("Texts"));

    private static readonly Lazy<JObject> EnglishTexts = new(static () =>
        new JObject(Table.Value["texts"]!.Select(static text => new JProperty((string)text["key"]!, text["en"]))));

    private readonly JObject _texts;

    /// <param name="account">The user's account.</param>
    /// <param name="service">The service of the edition in which the user has chosen the language.</param>
    public ReportTexts(Account account, string service)
    {
        var chosen = account.FindFlag(UiLanguageFlag, service);
        var language = Table.Value["languages"]!.FirstOrDefault(known => (int)known["value"]! == chosen);
        LanguageCode = (string?)language?["shortCode"] ?? EnglishCode;
        _texts = LanguageCode == EnglishCode ? EnglishTexts.Value : Read("Texts/" + language!["name"]);
    }

    /// <summary>The two-letter code of the language.</summary>
    public string LanguageCode { get; }

    /// <summary>The text of a key in the program's text table, where line breaks are written as "\n".</summary>
    public string this[string key] => ((string?)_texts[key] ?? (string)EnglishTexts.Value[key]!).Replace("\\n", "\n");

    /// <summary>A duration in whole minutes, or in whole hours if it is long.</summary>
    public string Duration(TimeSpan time)
    {
        if (time.TotalHours >= FewestHours)
            return $"{Math.Round(time.TotalHours)} {this["Progression/Learning/Hours"]}";
        var minutes = (int)time.TotalMinutes;
        var format = minutes == 1 ? "DIYLessons/LessonEdit/Activity/TimeEstimateMinute" : "DIYLessons/LessonEdit/Activity/TimeEstimate";
        return string.Format(CultureInfo.InvariantCulture, this[format], minutes);
    }

    private static JObject Read(string resource)
    {
        using var stream = typeof(ReportTexts).Assembly.GetManifestResourceStream(resource)!;
        using var reader = new StreamReader(stream);
        return JObject.Parse(reader.ReadToEnd());
    }
}
