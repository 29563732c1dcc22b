/*
 * Fills accounts of a running backend with classes, lessons and answers, fetches the report pages
 * over HTTP and compares pieces of their HTML. The account data is changed directly in memory
 * before the request, so a test must finish its changes before it calls Get. Language, attendance,
 * learnt words, line breaks and the refusal of foreign host names or unknown report kinds are
 * covered. Each test starts its own backend, so accounts with the same name don't share changes
 * between tests.
 */
using System;
using System.Linq;
using System.Net;
using System.Net.Http;
using System.Threading.Tasks;
using Backend;
using GameEngine;
using Newtonsoft.Json.Linq;
using Tech.Localisation;
using Velmont.Wrenfold.API.Models.Shared;
using Xunit;

namespace Tests.LocalBackend;

/// <summary>Tests of the backend's web reports, which the program opens in the browser.</summary>
public sealed class WebReportTests
{
    [Fact]
    public async Task ClassReportListsStudentsAttendanceAndLessonsInTheTeachersLanguage()
    {
        using var backend = BackendHost.Start();
        var teacher = backend.Accounts["head"];
        var robins = teacher.Data["classroom"]!["School"]!["Classes"]![0]!["Id"]!;
        // A teacher's language is a flag in the "classroom" data, while a child's is in the
        // "world" data, as the tests below show.
        teacher.List("classroom", "InGameFlags").Add(JObject.FromObject(new { Key = (int)InGameFlags.UiLanguage, Value = (int)Language.Spanish }));
        var pupils = teacher.List("classroom", "Enrollment").Select(static entry => entry["Student"]!["Id"]!).ToArray();
        // The lower-case "b" matters: an ordinal sort would put "ben" after "Mia", so the order
        // checked below shows that case is ignored.
        teacher.List("classroom", "Enrollment")[1]!["Student"]!["Name"] = "ben Okafor";
        teacher.List("classroom", "History").Add(JObject.FromObject(new
        {
            ClassId = robins,
            Lesson = new
            {
                LessonName = "Songs & <games>",
                StartedAt = "2026-03-04T12:00:00Z",
                TimeSpent = 3900,
                Teacher = "Hanna Head",
                // Mia was ticked and Ben was not. Ada joined the class later.
                Roll = new[] { new { AccountId = pupils[0], Status = 2 }, new { AccountId = pupils[1], Status = 0 } },
            },
        }));

        // The clock was a year ahead, so this lesson does not count for this week.
        teacher.List("classroom", "History").Add(JObject.FromObject(new { ClassId = robins, Lesson = new { StartedAt = DateTime.UtcNow.AddDays(365) } }));

        var page = await Get($"{backend.Address}/reports/class/{robins}");
        // The page starts with no lesson counted for this week although the history has one from
        // the future.
        Assert.Contains("<b>0</b>Esta semana", page);
        Assert.Contains("<h2>Alumnos</h2>", page);
        // Attendance is the number of lessons ticked out of those whose roll has the pupil,
        // followed by the date last attended. Mia has status 2 in one roll of one.
        Assert.Contains("<td>Mia Novak</td><td>1 / 1</td><td>2026-03-04</td>", page);
        // Ben is on the roll with status 0, so he gets 0 / 1 and no date.
        Assert.Contains("<td>ben Okafor</td><td>0 / 1</td><td></td>", page);
        Assert.True(page.IndexOf("ben Okafor", StringComparison.Ordinal) < page.IndexOf("Mia Novak", StringComparison.Ordinal));
        // Ada is on no roll, so her cell stays empty: 0 / 1 would wrongly call her absent.
        Assert.Contains("<td>Ada Lindgren</td><td></td>", page);
        // This page is compared without decoding, which shows that the lesson's name is escaped.
        // 3900 seconds become 65 minutes, and the 1 counts the pupils present, not the two on the
        // roll.
        Assert.Contains("<td>2026-03-04</td><td>Songs &amp; &lt;games&gt;</td><td>65 minutos</td><td>1</td><td>Hanna Head</td>", page);
    }

    [Fact]
    public async Task StudentReportShowsNewWordsAndLevelsInTheFamilysLanguage()
    {
        using var backend = BackendHost.Start();
        var child = backend.Accounts["new"];
        child.List("world", "InGameFlags").Add(JObject.FromObject(new { Key = (int)InGameFlags.UiLanguage, Value = (int)Language.Spanish }));
        // One right answer today is enough for a new word, even with a wrong one after it. "car"
        // has no right answer, so the paragraph checked below must hold "sheep" alone.
        Answer("sheep", 0, DateTime.UtcNow, true, false);
        Answer("car", 0, DateTime.UtcNow, false);
        // The clock was a year ahead.
        Answer("kite", 0, DateTime.UtcNow.AddDays(365), true);
        // A word is learnt after three right answers in both skills.
        Answer("ball", 0, DateTime.UtcNow.AddDays(-20), true, false, true, true);
        // "ball" has three right answers in category 0, with a wrong one between them, and three
        // in category 1, so it is learnt. "doll" has only two in category 1 and is not, which
        // gives the 1 in "1 / " below.
        Answer("ball", 1, DateTime.UtcNow.AddDays(-20), true, true, true);
        Answer("doll", 0, DateTime.UtcNow.AddDays(-20), true, true, true, true);
        Answer("doll", 1, DateTime.UtcNow.AddDays(-20), true, true);

        // Letters such as "ó" may arrive as HTML entities, so the page is decoded before it is
        // compared.
        var page = WebUtility.HtmlDecode(await Get($"{backend.Address}/reports/student/{child.Id}"));
        Assert.Contains("<p>sheep</p>", page);
        Assert.Contains("<td>Introducción</td><td>1 / ", page);
        Assert.Contains("Esta semana", page);
        Assert.Contains("<h2>Respuestas correctas</h2>", page);

        // Adds one record per word and category. The key is derived from the word's document path,
        // which is how the report can find the word again; the results run from one answer to the
        // next.
        void Answer(string word, int category, DateTime time, params bool[] results) => child.List("world", "TrackedElement").Add(JObject.FromObject(new
        {
            Category = category,
            Key = NameGuid.From("curriculum/CurriculumWordDocument/" + word),
            LastMaintained = time.ToString("O"),
            Results = results,
        }));
    }

    [Fact]
    public async Task StudentReportBreaksLinesWhereTheTextsDo()
    {
        using var backend = BackendHost.Start();
        var child = backend.Accounts["new"];
        child.List("world", "InGameFlags").Add(JObject.FromObject(new { Key = (int)InGameFlags.UiLanguage, Value = (int)Language.Japanese }));

        var page = WebUtility.HtmlDecode(await Get($"{backend.Address}/reports/student/{child.Id}"));
        Assert.Contains("<p>新しい単語はまだありません。\n遊びを続けましょう！</p>", page);
        // HTML folds a line break into a space unless the style keeps it, so the text above needs
        // this rule to show two lines.
        Assert.Contains("p { white-space: pre-line; }", page);
    }

    [Theory]
    [InlineData("127.0.0.1", HttpStatusCode.OK)]
    [InlineData("elsewhere.example", HttpStatusCode.Forbidden)]
    public async Task PersonalBackendShowsReportsOnlyUnderItsLocalAddress(string name, HttpStatusCode status)
    {
        // The sign-in secret is what sets this backend apart from the ones in the other tests,
        // which start without options.
        using var backend = BackendHost.Start(new BackendOptions { SignInSecret = "secret" });
        var teacher = backend.Accounts["teacher"];
        ClassList.Apply("[Owls]\nMia", teacher);
        var owls = teacher.Data["classroom"]!["School"]!["Classes"]![0]!["Id"];
        using var client = new HttpClient();
        using var request = new HttpRequestMessage(HttpMethod.Get, $"{backend.Address}/reports/class/{owls}");
        // Both cases connect to the same local address and differ only in the Host header. The
        // refusal therefore depends on the name that the request claims, as a browser would send
        // it for a foreign domain that resolves to this machine.
        request.Headers.Host = name + ":" + new Uri(backend.Address).Port;
        using var answer = await client.SendAsync(request);
        Assert.Equal(status, answer.StatusCode);
    }

    [Fact]
    public async Task BackendHasNoReportOfAnUnknownKind()
    {
        using var backend = BackendHost.Start();
        using var client = new HttpClient();
        // The id belongs to an existing account, so the 404 comes from the kind "school" and not
        // from a missing account.
        using var answer = await client.GetAsync($"{backend.Address}/reports/school/{backend.Accounts["new"].Id}");
        Assert.Equal(HttpStatusCode.NotFound, answer.StatusCode);
    }

    private static async Task<string> Get(string address)
    {
        using var client = new HttpClient();
        return await client.GetStringAsync(address);
    }
}
