/*
 * Measures the program's start twice, as a separate process and inside this one, and then a
 * restart of the running world. Within Measure a single host moves through the loading screen, the
 * setup wizard and the region panel into the world, so each figure begins where the one before it
 * ended and their order cannot change. Run drives the host until a condition holds and lets
 * AnswerQuestion act as the player. ChooseKorean steps the host itself, because it needs the time
 * of each frame.
 */
using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.IO;
using System.Linq;
using System.Threading;
using Client;
using Client.EntrySequence;
using Client.Localisation;
using Client.Screens;
using Client.Screens.GenderSelect;
using Client.Screens.LoadingScreen;
using Client.Screens.SetupFlow;
using GameEngine;
using Tech.Engine;
using Tech.Localisation;
using Process = System.Diagnostics.Process;

namespace WrenfoldTools.Bench;

/// <summary>Measures the start of the program up to the running world, and a restart.</summary>
public sealed class StartBenchmark : Benchmark
{
    /// <summary>The program as "./play" builds it. "./tool bench" builds it before it measures the start.</summary>
    private const string Program = "build/ready/Wrenfold/Wrenfold";

    public override string Area => "start";

    public override IEnumerable<Figure> Measure()
    {
        // The process and the host get separate subfolders of a new folder, so neither finds data
        // that the other has saved.
        var folder = Directory.CreateTempSubdirectory("bench-").FullName;
        try
        {
            yield return new Figure("Process from its start to its end after the first picture", FirstPicture(folder), 1, "s");
            var begin = Stopwatch.GetTimestamp();
            // The host is disposed at the end of the try block, before the finally block deletes
            // the folder that holds its data.
            using var host = new EngineHost(new EngineOptions
            {
                DataFolder = Path.Combine(folder, "data"),
                BuildsDrawLists = true,
                StreamingFolder = BuiltContent.StreamingFolder,
                Packs = [BuiltContent.Pack, BuiltContent.EditionPack("world")],
            });
            var toHost = Stopwatch.GetElapsedTime(begin).TotalSeconds;
            var toLoadingScreen = Run(host, static () => ScreenManager.GetScreen<LoadingScreen>() != null);
            yield return new Figure("From the engine's start to the loading screen, without a window", toHost + toLoadingScreen, 2, "s");
            // This counts from the first frame, so it includes the way to the loading screen but
            // not the creation of the host. With 0.5 s for the host, 1.2 s to the loading screen
            // and 0.3 s more to the wizard, the figures are 1.7 s and 1,500 ms.
            var toSetup = toLoadingScreen + Run(host, static () => ScreenManager.GetScreen<SetupFlow>() != null);
            yield return new Figure("From the first frame to the setup wizard, without a window", toSetup * 1000, 400, "ms");
            var (toNextPanel, longestFrame) = ChooseKorean(host);
            yield return new Figure("From the first panel to the next one in another language", toNextPanel, 300, "ms");
            yield return new Figure("Region panel: longest frame", longestFrame, 30, "ms");
            yield return new Figure("From the region panel to the running world", Run(host, IsRunning), 3.5, "s");

            // The texts are loaded beforehand, so that only the work of LocalisationManager is
            // timed. Each language gets its own median, and the largest one is reported.
            var tables = Enum.GetValues<Language>()
                .Select(static language => ContentPack.Load<TextAsset>("Localisation/" + language.GetLanguageCode())!.Text).ToArray();
            var slowest = tables.Max(static table => Stopwatches.MedianMilliseconds(() => LocalisationManager.Load(table), calls: 20, warmUp: 5));
            yield return new Figure("The slowest language table", slowest, 4, "ms");

            yield return new Figure("Restart, up to the running world", Stopwatches.Median(times: 7, () => Restart(host)) * 1000, 500, "ms");
            var garbage = Stopwatches.AllocatedBytes(() => host.Step(), warmUp: 300);
            yield return new Figure($"Garbage of {Stopwatches.AllocationCalls} frames in the running world", garbage, 0, "bytes");
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    /// <summary>
    /// Runs the built program until it has saved a screenshot and ended. The time therefore
    /// includes starting the process and shutting it down.
    /// </summary>
    private static double FirstPicture(string folder)
    {
        var begin = Stopwatch.GetTimestamp();
        string[] arguments = ["--data", Path.Combine(folder, "first"), "--shot", Path.Combine(folder, "first.png"), "--after", "0"];
        using var process = Process.Start(new ProcessStartInfo(Program, arguments)
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        })!;
        // Both streams are read at the same time. If one were left until later, the program could
        // fill its pipe, block on writing and never end.
        var errors = process.StandardError.ReadToEndAsync();
        process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        // A failed run throws with the program's error output instead of yielding a time that
        // means nothing.
        return process.ExitCode == 0
            ? Stopwatch.GetElapsedTime(begin).TotalSeconds
            : throw new InvalidOperationException($"The program did not take a screenshot:\n{errors.Result}");
    }

    /// <summary>Chooses another language. Returns the milliseconds until the next panel slides in, and those of the longest frame until then.</summary>
    private static (double Whole, double LongestFrame) ChooseKorean(EngineHost host)
    {
        // The wait for the first panel is not part of the result. It ends when the button can be
        // pressed.
        RunUntil(static () => Buttons("ContinueButton").Any(static button => button.Interactable), () => host.Step());
        // Exactly one selector button must show Korean's own name for itself. Single throws if
        // there is none or more than one, so a changed panel does not go unnoticed.
        Buttons("GridSelectorButton").Single(static button =>
            button.SceneObject.GetBelow<TeacherDashboardText>()
                .Any(static text => text.Text == Language.Korean.GetCultureName())).RunHandlers();
        Buttons("ContinueButton").Single().RunHandlers();
        var whole = 0.0;
        var longest = 0.0;
        // Two panels are active only while the new one slides in.
        RunUntil(static () => Buttons("ContinueButton").Count() >= 2, () =>
        {
            // Only the steps are added up. The handlers that were run above and the search for
            // buttons between frames are left out.
            var frame = Stopwatches.Milliseconds(() => host.Step());
            whole += frame;
            longest = Math.Max(longest, frame);
        });

        return (whole, longest);
    }

    private static double Restart(EngineHost host)
    {
        var restart = new RestartApplication().Perform(logout: false);
        // The state alone is not enough, because it can still be Running from before the restart.
        // The restart must also have finished and been deleted.
        return Run(host, () => restart.IsDeleted && IsRunning());
    }

    private static bool IsRunning() => WrenfoldApp.State == ApplicationState.Running;

    /// <summary>Steps the program until the condition holds, answering all its questions, and returns the seconds that this took.</summary>
    private static double Run(EngineHost host, Func<bool> condition)
    {
        var begin = Stopwatch.GetTimestamp();
        RunUntil(condition, () =>
        {
            // Questions are answered before each step, so the step can already react to the
            // answer. Yielding afterwards gives other threads a chance to run between frames.
            AnswerQuestion();
            host.Step();
            Thread.Yield();
        });
        return Stopwatch.GetElapsedTime(begin).TotalSeconds;
    }

    /// <summary>
    /// Acts as the player for one frame. The setup wizard is handed to FirstStart, and the screens
    /// that wait for input are then handled by type. The patterns on InLoadingPhase and IsRunning
    /// hold the answer back until the screen can take it, and on other screens nothing happens.
    /// </summary>
    private static void AnswerQuestion()
    {
        if (ScreenManager.Owns<SetupFlow>())
            FirstStart.AnswerQuestion();
        switch (ScreenManager.Current)
        {
            case GenericScreen<WelcomeScreen> welcome:
                welcome.Physical.EnterGameWorld();
                break;
            case GenderSelectScreen { InLoadingPhase: false } choice:
                choice.SaveInfo();
                break;
            case IntroSequence { IsRunning: true } intro:
                intro.Skip();
                break;
        }
    }

    /// <summary>
    /// Finds the active buttons whose names begin with the given text. Before the canvas exists the
    /// result is empty, so callers can poll from the first frame on.
    /// </summary>
    private static IEnumerable<UiButton> Buttons(string name) => GameCanvas.Canvas == null
        ? []
        : GameCanvas.Canvas.SceneObject.GetBelow<UiButton>().Where(button => button.SceneObject.Name.StartsWith(name) && button.SceneObject.ActiveInScene);
}
