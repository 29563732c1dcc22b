/*
 * Gives tests a hub to enter, an activity to start there and a record of the sounds played.
 * EnterHub comes first, and StartActivity then builds an ActivitySequence from Configuration,
 * which supplies the Waiting main loop and a tutorial filled by the caller's callback. The
 * activity goes on until something sets its Result, so a test decides how long it lasts.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.IO;
using Client.Account;
using Client.Activities;
using Client.Activities.Common.UITutorial;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using Client.Screens.Common;
using GameEngine;
using GameWorld.Learning.Core;
using Tech.FMOD;
using Tech.Speech;
using Tests.Actors;
using Tests.Speech;
using Velmont.Wrenfold.API.Models.Shared;

namespace Tests.Tutor;

/// <summary>Base of tests in the hub, with an activity that does nothing but wait to be told that it is over.</summary>
public abstract class TutorTest : OpenGroundTest
{
    /// <summary>
    /// Needs a WorldService, so flags and coins can be read only once there is one.
    /// </summary>
    protected static IInGameFlagStore Flags => Pellora.WorldService!.FlagStore;

    protected static int Coins => Flags.GetValue(InGameFlags.Coins, 0);

    protected static CommonUI.DisplayMode Mode => CommonUI.CurrentDisplayMode;

    /// <summary>The names of all sounds so far.</summary>
    protected List<string> Heard { get; } = [];

    protected static bool Sees(string path) => All(path).Count > 0;

    /// <param name="words">None for silence.</param>
    protected static void SayIntoMicrophone(string? words)
    {
        var file = Path.Combine(Application.TemporaryFolder, "answer.wav");
        // As many zero samples as the sample rate make one second of silence.
        File.WriteAllBytes(file, WaveFile.Write(words == null ? new float[Recognition.SampleRate] : SpeechProgram.Say(words).Data, 1, Recognition.SampleRate));
        Microphone.UseFile(file);
    }

    protected void EnterHub()
    {
        // Subscribing before Enter puts the sounds of entering the hub into Heard too.
        FMODEvent.EventAdded += Hear;
        Enter();
        CommonUI.SetVisible(CommonUI.DisplayMode.Main);
    }

    /// <param name="teach">Queues the steps of the tutorial, anew for each run.</param>
    protected Waiting StartActivity(Action<UITutorialSpots, ActivityMainLoop>? teach = null)
    {
        var sequence = new ActivitySequence(new Configuration(teach), null);
        sequence.StartWhenReady();
        // MainLoop is read only once it runs. The cast below holds because Configuration creates
        // no other kind of loop.
        Until(() => sequence.IsMainLoopRunning, 10);
        return (Waiting)sequence.MainLoop;
    }

    private void Hear(FMODEvent sound) => Heard.Add(sound.EventKey.ToString()!);

    protected sealed class Waiting(ActivitySequence sequence) : ActivityMainLoop(sequence)
    {
        public int FramesRun { get; private set; }

        protected override IEnumerator RunActivityInternal()
        {
            yield return base.RunActivityInternal();
            // The count rises when the loop is resumed after a yield, so it stands still while the
            // activity is suspended. A Result that is already set gives zero frames.
            for (; Result == null; FramesRun++)
                yield return null;
            Completed = true;
        }
    }

    private sealed class Configuration(Action<UITutorialSpots, ActivityMainLoop>? teach) : ActivityConfiguration
    {
        public override EngineActivityType Type => EngineActivityType.RobotTalk;

        public override ActivityMainLoop CreateActivity(
            ActivityData? activityData, ActivitySequence activitySequence, ActivityVariationExecutor? activityVariationExecutor,
            ILearningElementTracker? learningElementTracker) =>
            new Waiting(activitySequence);

        public override UITutorial CreateActivityTutorial(ActivityMainLoop activityMainLoop)
        {
            var tutorial = new UIActivityTutorialSpots();
            // Without a callback the tutorial gets no steps here, and tests add spots or gestures
            // themselves.
            teach?.Invoke(tutorial, activityMainLoop);
            return tutorial;
        }
    }
}
