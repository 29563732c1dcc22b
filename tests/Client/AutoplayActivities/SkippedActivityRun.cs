using System.Linq;
using System.Text;
using Client.Activities;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using Client.TeacherPlatform;
using Client.UIs.DebugMenu;
using EngineClient;
using GameEngine;
using Tests.Support;
using Velmont.Curriculum.Data.Documents;
using Velmont.Wrenfold.Shared.Build;
using Xunit;

namespace Tests.AutoplayActivities;

/// <summary>Starts and skips activities in the classroom edition, which alone loads the courses that contain their data.</summary>
public sealed class SkippedActivityRun : AutoplayTestBase
{
    /// <summary>The activities that stream their content from the web. They have a test of their own, which serves that content.</summary>
    private static readonly EngineActivityType[] StreamedTypes = [EngineActivityType.LiveStorybook, EngineActivityType.LiveVideo];

    private const string Book = """
        { "titleimage": "a.png", "spreads": [{ "image": "a.png", "leftpage": { "sentences": [{ "text": "One." }] }, "rightpage": {} }] }
        """;

    [Fact]
    public void EveryActivityWithoutAutomaticPlayerCanBeStartedAndSkipped()
    {
        SignIn(Product.WrenfoldTeacherPlatform, "head", seed: 3);
        PlayUntil(static () => TeacherPlatform.CurrentClass != null);
        var types = ActivityConfigurations.GetInstance().Collection.Keys.Except([.. ActivityAutoplayTestBase.PlayableTypes, .. StreamedTypes]).ToList();
        RunAndSkip(types[0]);
        CheckForLeaks();

        types.ForEach(RunAndSkip);
        CheckForLeaks();
    }

    [Fact]
    public void EveryStreamedActivityCanBeStartedAndSkipped()
    {
        using var web = ServeStreamedContent();
        SignIn(Product.WrenfoldTeacherPlatform, "head", seed: 4);
        PlayUntil(static () => TeacherPlatform.CurrentClass != null);
        for (var round = 0; round < 2; round++)
        {
            RunAndSkip(EngineActivityType.LiveStorybook, new URLActivityData("A book", web.Address));
            RunAndSkip(EngineActivityType.LiveVideo, new VideoActivityData(new VideoDataSourceDocument { StandardDefinitionURL = web.Address + "film.mp4" }));
            CheckForLeaks();
        }
    }

    private static LocalServer ServeStreamedContent()
    {
        var film = TestFilm.Bytes;
        var picture = new Texture(16, 9, "picture").EncodePng();
        return new LocalServer((request, response) => response.OutputStream.Write(request.RawUrl switch
        {
            "/film.mp4" => film,
            "/BookData.json" => Encoding.UTF8.GetBytes(Book),
            _ => picture,
        }));
    }

    /// <summary>The data of the activity's first lesson. An activity that no lesson plays borrows the largest data of the type that it needs.</summary>
    private static ActivityData DataFor(EngineActivityType type)
    {
        var configurations = ActivityConfigurations.GetInstance();
        var dataType = configurations.Get(type).ActivityDataType;
        return ActivityQuickStart.DataInCourses(type).FirstOrDefault()
            ?? configurations.Collection.Keys.SelectMany(ActivityQuickStart.DataInCourses)
                .Where(data => data.GetType() == dataType)
                .MaxBy(static data => (data as WordListActivityData)?.CurriculumWords?.Count ?? 0)
            ?? ActivityData.Default;
    }

    private void RunAndSkip(EngineActivityType type) => RunAndSkip(type, DataFor(type));

    private void RunAndSkip(EngineActivityType type, ActivityData data)
    {
        var sequence = ActivityQuickStart.Play(type, data);
        PlayUntil(() => sequence.IsMainLoopRunning, $"the start of {type}");
        Play(seconds: 4);
        if (!sequence.IsDeleted)
            AutoTP.SkipActivity();
        PlayUntil(() => sequence.IsDeleted && ActivityManager.Instance!.Current == null, seconds: 30, $"the end of {type}");
    }
}
