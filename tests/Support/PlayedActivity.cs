using System.Linq;
using Client.Activities;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using EngineClient;
using Tech.Engine;

namespace Tests.Support;

/// <summary>Base of end-to-end tests that run a single activity without the world or the classroom.</summary>
public abstract class PlayedActivity : EndToEndTestBase
{
    private readonly Census _before;

    protected PlayedActivity() : base(nameof(ActivityQuickStart))
    {
        Until(static () => All<ActivityQuickStart>() is [{ IsReadyToStart: true }]);
        All<ActivityQuickStart>()[0].ShowsButtons = false;
        _before = Census.Take();
    }

    /// <summary>The activity that was started last.</summary>
    protected ActivitySequence Sequence { get; set; } = null!;

    /// <summary>Creates word game data from curriculum words.</summary>
    protected static WordListActivityData Words(params string[] words) => new([.. words.Select(ActivityQuickStart.GetWord)], null);

    /// <summary>Starts an activity and waits until it runs.</summary>
    /// <param name="data">The activity's data; null uses its first lesson's. <see cref="ActivityQuickStart.DataInCourses"/> lists the alternatives.</param>
    protected T Play<T>(EngineActivityType kind, ActivityData? data = null) where T : ActivityMainLoop
    {
        Sequence = ActivityQuickStart.Play(kind, data);
        Until(() => Sequence.IsMainLoopRunning || HasErrors);
        Assert.Empty(TakeErrors());
        return (T)Sequence.MainLoop;
    }

    /// <summary>Quits midway, and fails if the activity leaves anything behind.</summary>
    protected void Quit()
    {
        Sequence.Quit();
        UntilOver(seconds: 10);
    }

    /// <summary>Waits for the activity to end, and fails if it leaves anything behind.</summary>
    protected void UntilOver(float seconds = 60)
    {
        Until(() => Sequence.IsDeleted && ActivityManager.Instance!.Current == null, seconds);
        Wait(2);
        Assert.Empty(Census.Take().GrowthSince(_before, Census.Kind.Scope | Census.Kind.VisibleObject | Census.Kind.Scene));
        Assert.Same(ActivityQuickStartRuntime.Instance, ScreenManager.Current);
        Assert.True(GameCanvas.GraphicRayCaster.Enabled);
    }
}
