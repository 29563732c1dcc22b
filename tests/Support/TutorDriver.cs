using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text.RegularExpressions;
using Client.Activities;
using Client.Activities.Common.UITutorial;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using Client.Screens.Common;
using GameEngine;
using GameWorld.Learning.Core;
using Tech.FMOD;
using Tech.Speech;

namespace Tests.Support;

/// <summary>Sets up tutorials in an end-to-end test, records what the player hears, and speaks into the microphone.</summary>
public sealed class TutorDriver(EndToEndTestBase test)
{
    /// <summary>The names of all sound events that have been created since <see cref="EnterHub"/>, including those that have not been played.</summary>
    public List<string> Heard { get; } = [];

    /// <summary>The numbers of the lines that the tutor has spoken in a game, separated by spaces.</summary>
    /// <param name="game">The first part of the lines' names, such as "Fishing".</param>
    public string LinesOf(string game) => string.Join(' ', Heard
        .Select(name => Regex.Match(name, $@"^{game}_(\d+)"))
        .Where(static match => match.Success)
        .Select(static match => match.Groups[1].Value));

    /// <param name="words">The words to speak, or null for silence.</param>
    public static void SayIntoMicrophone(string? words)
    {
        var samples = words == null ? new float[Recognition.SampleRate] : MicrophoneSpeech.Say(words).Data;
        var file = Path.Combine(Application.TemporaryFolder, "answer.wav");
        File.WriteAllBytes(file, WaveFile.Write(samples, 1, Recognition.SampleRate));
        Microphone.UseFile(file);
    }

    /// <summary>Starts recording sounds, and puts the player on open ground in the hub with the main controls visible.</summary>
    public void EnterHub()
    {
        FMODEvent.EventAdded += sound => Heard.Add(sound.EventKey.ToString()!);
        test.World.EnterOpenGround();
        CommonUI.SetVisible(CommonUI.DisplayMode.Main);
    }

    /// <summary>Starts an activity that does nothing, as a host for a tutorial.</summary>
    /// <param name="teach">Queues the steps of the tutorial; called again for each run.</param>
    public WaitingActivity StartActivity(Action<UITutorialSpots, ActivityMainLoop>? teach = null)
    {
        var sequence = new ActivitySequence(new Configuration(teach), null);
        sequence.StartWhenReady();
        test.Until(() => sequence.IsMainLoopRunning, 10);
        return (WaitingActivity)sequence.MainLoop;
    }

    private sealed class Configuration(Action<UITutorialSpots, ActivityMainLoop>? teach) : ActivityConfiguration
    {
        public override EngineActivityType Type => EngineActivityType.RobotTalk;

        public override ActivityMainLoop CreateActivity(
            ActivityData? activityData, ActivitySequence activitySequence, ActivityVariationExecutor? activityVariationExecutor,
            ILearningElementTracker? learningElementTracker) =>
            new WaitingActivity(activitySequence);

        public override UITutorial CreateActivityTutorial(ActivityMainLoop activityMainLoop)
        {
            var tutorial = new UIActivityTutorialSpots();
            teach?.Invoke(tutorial, activityMainLoop);
            return tutorial;
        }
    }
}
