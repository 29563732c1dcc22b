using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.IO;
using System.Linq;
using System.Numerics;
using System.Runtime.CompilerServices;
using Client.Areas.Transitions;
using GameEngine;
using Tech.Engine;
using Process = System.Diagnostics.Process;

namespace WrenfoldTools.Bench;

/// <summary>Runs the program frame by frame in real time, operates it as a user would, and records what the frames cost.</summary>
internal sealed class TourDriver(EngineHost host)
{
    private const double TimeoutSeconds = 180;

    /// <summary>Long enough that two or three pauses of the system do not decide the 99th percentile.</summary>
    private const double ViewSeconds = 5;

    private const double SettleSeconds = 2;
    private const double BeforeClickSeconds = 0.5;
    private const double AfterTapSeconds = 0.2;
    private const double QuickViewSeconds = 0.7;
    private const double BytesPerMegabyte = 1 << 20;

    private readonly TourResult _result = new();
    private string _place = "at the start";

    /// <summary>Whether views are only visited briefly, which is enough to find freezes.</summary>
    public bool IsQuick { get; init; }

    /// <summary>Part of the names of the only views to measure; null for all.</summary>
    public string? OnlyView { get; init; }

    /// <summary>Receives a screenshot of each view; null for none.</summary>
    public string? ShotsFolder { get; init; }

    /// <summary>The active objects of a name, in all scenes.</summary>
    public static List<SceneObject> All(string name) =>
        [.. All<Transform>().Select(static place => place.SceneObject).Where(sceneObject => sceneObject.Name == name || sceneObject.Name == name + "(Clone)")];

    public static IEnumerable<T> All<T>() where T : Component => Scenes.Loaded
        .SelectMany(static scene => scene.Roots)
        .SelectMany(static root => root.GetBelow<T>())
        .Where(static part => part.SceneObject.ActiveInScene);

    /// <summary>A button of that name that can be pressed now, or null.</summary>
    public static UiButton? Button(string name) => All<UiButton>().LastOrDefault(button => button.Interactable && button.SceneObject.Name == name);

    /// <summary>Whether at least one of these views is to be measured. Otherwise the tour need not visit them.</summary>
    public bool Wants(params ReadOnlySpan<string> views)
    {
        if (OnlyView == null)
            return true;
        foreach (var view in views)
        {
            if (view.Contains(OnlyView, StringComparison.OrdinalIgnoreCase))
                return true;
        }

        return false;
    }

    /// <summary>Records the frames of the current view.</summary>
    public void Measure(string name, ViewKind kind, double seconds = ViewSeconds)
    {
        _place = "in " + name;
        if (!Wants(name))
            return;
        var frames = new List<FrameSample>();
        var processorBefore = Environment.CpuUsage.TotalTime;
        var start = Stopwatch.GetTimestamp();
        while (Stopwatch.GetElapsedTime(start).TotalSeconds < (IsQuick ? QuickViewSeconds : seconds))
            frames.Add(Frame());

        var processor = (Environment.CpuUsage.TotalTime - processorBefore).TotalMilliseconds / frames.Count;
        Report(Summarise(name, kind, frames, processor));
        _place = "after " + name;
        if (ShotsFolder == null)
            return;
        Window.SaveScreenshot(Path.Combine(ShotsFolder, name + ".png"));
        host.RunFrame();
    }

    /// <summary>Records how long a user waits until the condition holds.</summary>
    public void MeasureWait(Func<bool> condition, [CallerArgumentExpression(nameof(condition))] string what = "")
    {
        var start = Stopwatch.GetTimestamp();
        Until(condition, what);
        _result.WaitSeconds.Add(Stopwatch.GetElapsedTime(start).TotalSeconds);
        Console.WriteLine($"Waited {_result.WaitSeconds[^1]:0.00} s {_place}");
    }

    /// <summary>Waits until a new view has come to rest.</summary>
    public void Settle() => Wait(SettleSeconds);

    public void Wait(double seconds)
    {
        var start = Stopwatch.GetTimestamp();
        Until(() => Stopwatch.GetElapsedTime(start).TotalSeconds >= seconds);
    }

    public void Until(Func<bool> condition, [CallerArgumentExpression(nameof(condition))] string what = "")
    {
        var start = Stopwatch.GetTimestamp();
        while (!condition())
        {
            if (Stopwatch.GetElapsedTime(start).TotalSeconds > TimeoutSeconds)
                throw new TimeoutException($"The tour is stuck {_place}, with {ScreenManager.Current} on top, waiting for: {what}");
            Frame();
        }
    }

    /// <summary>Waits for an object of that name, and clicks it.</summary>
    public void Click(string name)
    {
        Until(() => All(name).Count > 0, name);
        Wait(BeforeClickSeconds);
        UiDispatcher.Current!.Click(All(name)[0]);
    }

    /// <summary>Taps the place on the screen at which the main camera sees an object's collider.</summary>
    public void Tap(SceneObject sceneObject)
    {
        var centre = sceneObject.GetBelow<Collider>().FirstOrDefault()?.Bounds.Centre ?? sceneObject.Transform.Position;
        InputFeed.Tap(Camera.Main!.WorldToScreen(centre).AsVector2());
        Wait(AfterTapSeconds);
    }

    /// <summary>Answers the questions of the first start, until the condition holds.</summary>
    public void AnswerSetupUntil(Func<bool> condition, [CallerArgumentExpression(nameof(condition))] string what = "")
    {
        Until(
            () =>
            {
                if (condition())
                    return true;
                FirstStart.AnswerQuestion();
                return false;
            },
            what);
    }

    public TourResult Finish()
    {
        using var process = Process.GetCurrentProcess();
        _result.PeakMegabytes = process.PeakWorkingSet64 / BytesPerMegabyte;
        Console.WriteLine($"First picture after {_result.FirstPictureSeconds:0.00} s, at most {_result.PeakMegabytes:0} MB resident");
        return _result;
    }

    private static ViewResult Summarise(string name, ViewKind kind, List<FrameSample> frames, double processorMilliseconds)
    {
        return new ViewResult(
            name,
            kind,
            Percentile(0.5, static frame => frame.Milliseconds),
            Percentile(0.99, static frame => frame.Milliseconds),
            Percentile(0.5, static frame => frame.OwnMilliseconds),
            processorMilliseconds,
            Percentile(0.5, static frame => frame.GarbageBytes),
            Percentile(0.5, static frame => frame.Draws),
            Percentile(0.5, static frame => frame.Triangles));

        T Percentile<T>(double share, Func<FrameSample, T> value) => frames.Select(value).Order().ElementAt((int)Math.Ceiling(frames.Count * share) - 1);
    }

    private static bool IsPictureCovered() => Application.IsLoading || ScreenManager.Current == null || ScreenManager.Owns<TransitionScreen>();

    private void Report(ViewResult view)
    {
        _result.Views.Add(view);
        Console.WriteLine(
            $"{view.Name,-32}{view.MedianMilliseconds,6:0.0} ms median{view.SlowMilliseconds,7:0.0} ms 99 %{view.ProcessorMilliseconds,7:0.0} ms CPU"
            + $"{view.OwnMilliseconds,6:0.0} ms own{view.GarbageBytes,6} bytes{view.Draws,5} draws{view.Triangles,7} triangles"
            + $"{Environment.WorkingSet / BytesPerMegabyte,5:0} MB");
    }

    private FrameSample Frame()
    {
        var wasCovered = IsPictureCovered();
        var garbageBefore = GC.GetAllocatedBytesForCurrentThread();
        var start = Stopwatch.GetTimestamp();
        host.RunFrame();
        var milliseconds = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        var garbage = GC.GetAllocatedBytesForCurrentThread() - garbageBefore;

        if (_result.FirstPictureSeconds == 0 && ScreenManager.Current != null && FrameStats.Draws > 0)
            NoteFirstPicture();
        if (!wasCovered && !IsPictureCovered())
            NoteVisibleFrame(milliseconds);
        return new FrameSample(milliseconds, milliseconds - FrameStats.DeviceMilliseconds, garbage, FrameStats.Draws, FrameStats.Triangles);
    }

    private void NoteFirstPicture()
    {
        using var process = Process.GetCurrentProcess();
        _result.FirstPictureSeconds = (DateTime.Now - process.StartTime).TotalSeconds;
    }

    private void NoteVisibleFrame(double milliseconds)
    {
        if (milliseconds > FramesBenchmark.LongestFrameLimitMilliseconds)
            Console.WriteLine($"A frame of {milliseconds:0} ms, {FrameStats.DeviceMilliseconds:0} of them in the device, {_place}");
        if (milliseconds <= _result.LongestFrameMilliseconds)
            return;
        _result.LongestFrameMilliseconds = milliseconds;
        _result.LongestFramePlace = _place;
    }

    private readonly record struct FrameSample(double Milliseconds, double OwnMilliseconds, long GarbageBytes, int Draws, int Triangles);
}
