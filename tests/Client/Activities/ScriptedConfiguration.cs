/*
 * Gives tests an activity that stays on until it is completed and that writes down the stages it
 * passes. Loop and Wow write to the Notes list of the configuration that created them, and
 * Listening lets the manager's events go to the same list, so one comparison covers the order of
 * both. Excursion, chosen when a variation is passed, writes no notes.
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

/// <summary>An activity that runs until a test ends it, and notes what it is asked to do.</summary>
internal sealed class ScriptedConfiguration : ActivityConfiguration
{
    /// <summary>
    /// One list is shared by reference with the created activities. It is not emptied between runs,
    /// so notes of a restart follow those of the first run.
    /// </summary>
    public List<string> Notes { get; } = [];

    public override EngineActivityType Type => EngineActivityType.Jigsaw;

    /// <summary>With a variation it is played in an area of its own.</summary>
    public override ActivityMainLoop CreateActivity(
        ActivityData? activityData, ActivitySequence activitySequence, ActivityVariationExecutor? activityVariationExecutor,
        ILearningElementTracker? learningElementTracker) =>
        activityVariationExecutor == null ? new Loop(activityData, activitySequence, Notes) : new Excursion(activitySequence, activityVariationExecutor);

    public override ActivityWowMoment CreateActivityWowMoment(ActivityMainLoop activityMainLoop) => new Wow(activityMainLoop, Notes);

    /// <summary>Also notes what the manager tells.</summary>
    public ScriptedConfiguration Listening()
    {
        // Needs a living manager, so call it after the manager has been set up. Call it once per
        // manager, because each call adds another set of handlers.
        var manager = ActivityManager.Instance!;
        manager.ActivityPreStarted += _ => Notes.Add("loading");
        manager.ActivityStarted += _ => Notes.Add("started");
        manager.ActivityMainLoopRestarting += _ => Notes.Add("restarting");
        manager.ActivityMainLoopRestarted += _ => Notes.Add("restarted");
        manager.ActivityMainLoopRunFinished += _ => Notes.Add("run finished");
        manager.ActivityFinished += _ => Notes.Add("finished");
        return this;
    }

    internal sealed class Loop(ActivityData? data, ActivitySequence sequence, List<string> notes) : ActivityMainLoop<ActivityData>(data, sequence)
    {
        public override bool DisplayGMSequenceOnExit => false;

        public override Transition CreateEnterTransition(Scope scope) => new TransitionFade(scope);

        public override Transition CreateExitTransition(Scope scope) => new TransitionFade(scope);

        public override IEnumerator Cleanup()
        {
            // Noted as soon as Cleanup is called, because the method only passes on the base
            // enumerator and is no iterator itself.
            notes.Add("cleanup");
            return base.Cleanup();
        }

        protected override IEnumerator RunActivityInternal()
        {
            // The base routine is yielded first, so "run" is noted only when the runner comes back
            // to this routine.
            yield return base.RunActivityInternal();
            notes.Add("run");
            while (!Completed)
                yield return null;
        }

        protected override IEnumerator ExitActivityInternal()
        {
            // Runs at the first step of the enumerator. Calling the method without advancing its
            // result leaves no note.
            notes.Add("exit");
            yield break;
        }
    }

    internal sealed class InTheKitchen : ActivityVariationExecutor
    {
        /// <summary>
        /// Builds a new dictionary at each call, with the kitchen as its one area and a player
        /// standing at the origin.
        /// </summary>
        public override Dictionary<AreaNames, CustomAreaDetail> GetAreaCollection() =>
            new() { [AreaNames.Monster_Kitchen] = new CustomAreaDetail { Player = new RuntimeObject { Transform = new GeTransform(Vector3.Zero) } } };
    }

    private sealed class Excursion(ActivitySequence sequence, ActivityVariationExecutor variation)
        : ActivityMainLoopCustomArea(ActivityData.Default, sequence, variation)
    {
        protected override IEnumerator RunActivityInternal()
        {
            yield return base.RunActivityInternal();
            yield return NewTransient();
        }
    }

    private sealed class Wow(ActivityMainLoop activity, List<string> notes) : ActivityWowMoment(activity)
    {
        protected override IEnumerator RunWowSequenceInternal()
        {
            notes.Add("wow");
            yield return 2f;
        }
    }
}
