using System.Linq;
using Client.Activities;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using Client.TeacherPlatform;
using Client.UIs.DebugMenu;
using EngineClient;
using Tests.Support;
using Velmont.Wrenfold.Shared.Build;
using Xunit;

namespace Tests.AutoplayActivities;

/// <summary>Runs in the classroom, because only that edition loads the courses that the activities take their data from.</summary>
public sealed class SkippedActivityRun : AutoplayTestBase
{
    /// <summary>These stream their content from the web, so the curriculum has no data for them.</summary>
    private static readonly EngineActivityType[] StreamedTypes = [EngineActivityType.LiveStorybook, EngineActivityType.LiveVideo];

    [Fact]
    public void EveryActivityWithoutAPlayerStartsRunsAndCanBeSkipped()
    {
        SignIn(Product.WrenfoldTeacherPlatform, "head", seed: 3);
        PlayUntil(static () => TeacherPlatform.CurrentClass != null);
        var types = ActivityConfigurations.GetInstance().Collection.Keys.Except([.. ActivityAutoplayTestBase.PlayableTypes, .. StreamedTypes]).ToList();
        RunAndSkip(types[0]);
        CheckForLeaks();

        types.ForEach(RunAndSkip);
        CheckForLeaks();
    }

    /// <summary>The data of the activity's first lesson. An activity that no lesson plays borrows the largest data of its class.</summary>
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

    private void RunAndSkip(EngineActivityType type)
    {
        var sequence = ActivityQuickStart.Play(type, DataFor(type));
        PlayUntil(() => sequence.IsMainLoopRunning, $"the start of {type}");
        Play(seconds: 4);
        if (!sequence.IsDeleted)
            AutoTP.SkipActivity();
        PlayUntil(() => sequence.IsDeleted && ActivityManager.Instance!.Current == null, seconds: 30, $"the end of {type}");
    }
}
