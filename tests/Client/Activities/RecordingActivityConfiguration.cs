/*
 * Supplies an activity whose progress a test can read back as an ordered list of step names. The
 * configuration hands its one Steps list to the activity and the wow moment it creates, and
 * RecordManagerEvents adds the manager's events to the same list, so the order of entries shows
 * how manager and activity interleave. An activity made with a variation gets no list and adds
 * nothing itself.
 */
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Client.Activities;
using Client.Areas;
using Client.Areas.Transitions;
using Client.EditorWorldData;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using GameWorld.Learning.Core;
using Tech.Engine;

namespace Tests.Activities;

/// <summary>Configuration of an activity that runs until the test ends it, and that records the steps it goes through.</summary>
internal sealed class RecordingActivityConfiguration : ActivityConfiguration
{
    public List<string> Steps { get; } = [];

    public override EngineActivityType Type => EngineActivityType.Jigsaw;

    /// <summary>Creates an activity that is played in another area if a variation is passed.</summary>
    public override ActivityMainLoop CreateActivity(
        ActivityData? activityData, ActivitySequence activitySequence, ActivityVariationExecutor? activityVariationExecutor,
        ILearningElementTracker? learningElementTracker) =>
        activityVariationExecutor == null
            ? new RecordingActivity(activityData, activitySequence, Steps)
            : new OtherAreaActivity(activitySequence, activityVariationExecutor);

    public override ActivityWowMoment CreateActivityWowMoment(ActivityMainLoop activityMainLoop) => new RecordingWowMoment(activityMainLoop, Steps);

    /// <summary>Also records the events of the activity manager.</summary>
    public RecordingActivityConfiguration RecordManagerEvents()
    {
        // The manager must exist before this is called, or the first subscription throws. Nothing
        // here unsubscribes, so a second call with the same manager records each event twice.
        var manager = ActivityManager.Instance!;
        manager.ActivityPreStarted += _ => Steps.Add("loading");
        manager.ActivityStarted += _ => Steps.Add("started");
        manager.ActivityMainLoopRestarting += _ => Steps.Add("restarting");
        manager.ActivityMainLoopRestarted += _ => Steps.Add("restarted");
        manager.ActivityMainLoopRunFinished += _ => Steps.Add("run finished");
        manager.ActivityFinished += _ => Steps.Add("finished");
        return this;
    }

    internal sealed class KitchenVariation : ActivityVariationExecutor
    {
        public override Dictionary<AreaNames, CustomAreaDetail> GetAreaCollection() =>
            new() { [AreaNames.Monster_Kitchen] = new CustomAreaDetail { Player = new RuntimeObject { Transform = new GeTransform(Vector3.Zero) } } };
    }

    private sealed class RecordingActivity(ActivityData? data, ActivitySequence sequence, List<string> steps) : ActivityMainLoop<ActivityData>(data, sequence)
    {
        public override bool DisplayGMSequenceOnExit => false;

        public override Transition CreateEnterTransition(Scope scope) => new TransitionFade(scope);

        public override Transition CreateExitTransition(Scope scope) => new TransitionFade(scope);

        public override IEnumerator Cleanup()
        {
            steps.Add("cleanup");
            // Without a yield this method is no iterator, so "cleanup" is noted at the call
            // itself, before the base routine is handed back to be run.
            return base.Cleanup();
        }

        protected override IEnumerator RunActivityInternal()
        {
            yield return base.RunActivityInternal();
            steps.Add("run");
            // Keeps the activity alive, one null per step, until Completed is set. If it is set
            // already, the routine ends right after noting "run".
            while (!Completed)
                yield return null;
        }

        protected override IEnumerator ExitActivityInternal()
        {
            steps.Add("exit");
            // The yield makes this an iterator, so "exit" is noted when the routine is first
            // advanced and not when the method is called.
            yield break;
        }
    }

    private sealed class OtherAreaActivity(ActivitySequence sequence, ActivityVariationExecutor variation)
        : ActivityMainLoopCustomArea(ActivityData.Default, sequence, variation)
    {
        protected override IEnumerator RunActivityInternal()
        {
            yield return base.RunActivityInternal();
            yield return NewTransient();
        }
    }

    private sealed class RecordingWowMoment(ActivityMainLoop activity, List<string> steps) : ActivityWowMoment(activity)
    {
        protected override IEnumerator RunWowSequenceInternal()
        {
            steps.Add("wow");
            yield return 2f;
        }
    }
}
