using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.IO;
using System.Linq;
using System.Threading;

namespace GameEngine;

/// <summary>Runs the engine's frame loop, either in a window until the program quits or step by step in a test.</summary>
/// <remarks>One host at a time in a process, because the program is built on statics.</remarks>
public sealed class EngineHost : IDisposable
{
    /// <summary>The longest time that one frame can count for, so that a stall does not expire every timer.</summary>
    private const float MaxFrameSeconds = 1 / 3f;

    /// <summary>The length of the first frame, which has no predecessor to measure from.</summary>
    private const float FirstFrameSeconds = 1 / 60f;

    /// <summary>The frames per second of game time in a run for a screenshot.</summary>
    private const int ScreenshotFrameRate = 60;

    /// <summary>A run for a screenshot draws only one frame in this many until shortly before its end, which makes it faster.</summary>
    private const int ScreenshotDrawInterval = 20;

    /// <summary>The number of frames before the screenshot that are all drawn.</summary>
    private const int LastDrawnScreenshotFrames = 2;

    /// <summary>The length of the frames that run while a screenshot waits for the program's background work.</summary>
    private const float WaitingFrameSeconds = 0.001f;

    /// <summary>The real time between two frames that wait for background work, so that this work gets the processor.</summary>
    private const int WaitingMilliseconds = 5;

    /// <summary>The number of frames that may run without drawing between two drawn frames of a loading screen.</summary>
    private const int MaxUndrawnLoadingFrames = 8;

    /// <summary>Seconds after which a loading screen is drawn again in any case, so that its animation stays smooth.</summary>
    private const double LoadingDrawIntervalSeconds = 0.02;

    private static readonly TimeSpan MaxScreenshotWait = TimeSpan.FromSeconds(30);

    private static EngineHost? _current;

    private readonly FrameModule[] _modules;
    private readonly TimeSource _time;
    private int _startedModules;
    private double? _lastFrameStart;
    private double _lastDrawnAt;
    private long _loadingUntilFrame = -1;
    private bool _disposed;

    public EngineHost(EngineOptions options)
    {
        if (_current != null)
            throw new InvalidOperationException("Another engine host is running: there can be one at a time in a process.");
        // This must precede everything that starts threads, because each of them would get a heap of its own.
        if (options.HasWindow)
            MemoryCompactor.LimitNativeHeap();
        TypeNames.WarmUp();
        // This throws if a pack is missing or damaged. Nothing would then undo the changes of static state that follow.
        Content = OpenContent(options.Packs);
        _current = this;
        Options = options;
        _time = options.Time ?? (options.HasWindow ? TimeSource.Machine : new SteppedTime());
        Clock.Reset(_time);
        MainThread.Install();
        Scenes = new SceneSet(options.BootScene);
        _modules = EngineModules.Create();
        try
        {
            for (; _startedModules < _modules.Length; _startedModules++)
                _modules[_startedModules].Start(this);
            HasBootScene = Scenes.Boot(options.Boot);
        }
        catch
        {
            Release();
            throw;
        }
    }

    public EngineOptions Options { get; }

    /// <summary>False if the content lacks the first scene, so that the host began with an empty one.</summary>
    public bool HasBootScene { get; }

    /// <summary>Whether the program has asked to end, which makes <see cref="Run()"/> return.</summary>
    public bool IsQuitting { get; private set; }

    /// <summary>Whether the program is ending because of an error that it cannot recover from.</summary>
    public bool HasFailed { get; private set; }

    /// <summary>Whether frames are not rendered. Everything else in them runs as usual.</summary>
    public bool SkipsRendering { get; set; }

    internal static EngineHost Current => _current ?? throw new InvalidOperationException("No engine host is running.");

    internal static bool IsRunning => _current != null;

    /// <summary>Whether a loading screen was reported in this frame or the one before.</summary>
    internal bool IsLoading => Clock.FrameNumber <= _loadingUntilFrame;

    /// <summary>Whether frames take their length from the clock, instead of being stepped.</summary>
    internal bool RunsInRealTime => _lastFrameStart != null;

    /// <summary>The video that was opened last, or null if its player has closed it. Screenshots wait for its first picture.</summary>
    internal VideoDecoder? OpeningVideo { get; set; }

    internal ContentStore Content { get; }

    internal WebTransfers Transfers { get; } = new();

    internal SceneSet Scenes { get; }

    internal ScriptRunner Scripts { get; } = new();

    internal RoutineRunner Routines { get; } = new();

    /// <summary>Runs frames until the window is closed or the program quits.</summary>
    public void Run()
    {
        while (!IsQuitting)
        {
            RunFrame();
            if (Options.UsesVerticalSync)
                WindowModule.Current.WaitForRefresh();
        }
    }

    /// <summary>Runs frames in real time until one has been drawn: a single frame, or several behind a loading screen.</summary>
    public void RunFrame()
    {
        // Loading takes one step in each frame, so it would otherwise be paced by the screen's refresh rate.
        var skipsRendering = SkipsRendering;
        SkipsRendering = true;
        for (var i = 0; i < MaxUndrawnLoadingFrames && IsLoading && !IsQuitting && _time.Seconds - _lastDrawnAt < LoadingDrawIntervalSeconds; i++)
            RealTimeFrame();
        SkipsRendering = skipsRendering;
        RealTimeFrame();
        _lastDrawnAt = _time.Seconds;
    }

    /// <summary>Runs according to the launch options: until the program quits, or until the requested screenshot.</summary>
    /// <param name="launch">The command line.</param>
    /// <param name="isWaiting">Whether the program waits for work in real time, such as a request. A screenshot's delay does not include that time.</param>
    /// <returns>The exit code of the program: 1 if it has failed or could not write the screenshot.</returns>
    public int Run(LaunchOptions launch, Func<bool>? isWaiting = null)
    {
        if (launch.Microphone != null)
            Microphone.UseFile(launch.Microphone);
        if (launch.Shot != null)
            return RunUntilScreenshot(launch.Shot, launch, isWaiting);
        Run();
        return HasFailed ? 1 : 0;
    }

    /// <summary>Runs one frame of exactly this length. Assets requested before the call are delivered in it.</summary>
    public void Step(float seconds = 1 / 60f)
    {
        (_time as SteppedTime)?.Advance(seconds);
        Frame(seconds, waitForContent: true);
    }

    public void Quit() => IsQuitting = true;

    public void Dispose()
    {
        if (_disposed)
            return;
        _disposed = true;
        IsQuitting = true;
        Scripts.CallQuitting();
        Scenes.Close();
        Release();
    }

    internal void ReportLoading() => _loadingUntilFrame = Clock.FrameNumber + 1;

    internal void Fail()
    {
        HasFailed = true;
        Quit();
    }

    private static ContentStore OpenContent(IReadOnlyList<string> packs)
    {
        try
        {
            return new ContentStore(packs);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or InvalidDataException)
        {
            throw new UserException(exception.Message, exception);
        }
    }

    /// <summary>Stops the modules that have started, and lets another host start in this process.</summary>
    private void Release()
    {
        while (_startedModules > 0)
        {
            _startedModules--;
            Call(_modules[_startedModules], static module => module.Stop());
        }

        Transfers.Dispose();
        Content.Dispose();
        MainThread.Uninstall();
        _current = null;
    }

    private int RunUntilScreenshot(string file, LaunchOptions launch, Func<bool>? isWaiting)
    {
        // An old screenshot must not be mistaken for this one.
        if (File.Exists(file))
            File.Delete(file);

        // Frames have equal lengths, however slowly the machine draws, so that the screenshot is always the same.
        var frameCount = launch.After * ScreenshotFrameRate;
        var waited = new Stopwatch();
        var neverActive = launch.Press.ToHashSet();
        for (var frame = 0; frame < frameCount && !IsQuitting; frame++)
        {
            if (isWaiting != null)
                StepWhile(() => isWaiting() || OpeningVideo is { IsOpening: true }, waited);
            SkipsRendering = frame % ScreenshotDrawInterval != 0 && frame + LastDrawnScreenshotFrames < frameCount;
            foreach (var name in launch.Press)
            {
                if (ClickElement(name))
                    neverActive.Remove(name);
            }

            Step();
        }

        SkipsRendering = false;
        Window.SaveScreenshot(file);
        Step();
        foreach (var name in neverActive)
            EngineLog.Warning($"There was no active element \"{name}\" to press, so {file} may show another screen.");
        return File.Exists(file) && !HasFailed && neverActive.Count == 0 ? 0 : 1;
    }

    /// <summary>Clicks the active element of that name. Returns false if there is none.</summary>
    private static bool ClickElement(string name)
    {
        if (SceneObject.FindActive(name) is not { } element)
            return false;
        UiDispatcher.Current?.Click(element);
        return true;
    }

    /// <summary>Runs short frames while the program waits for background work, up to a limit for the whole run.</summary>
    private void StepWhile(Func<bool> isWaiting, Stopwatch waited)
    {
        SkipsRendering = true;
        waited.Start();
        while (isWaiting() && !IsQuitting && waited.Elapsed < MaxScreenshotWait)
        {
            Thread.Sleep(WaitingMilliseconds);
            Step(WaitingFrameSeconds);
        }

        waited.Stop();
    }

    private void RealTimeFrame()
    {
        var now = _time.Seconds;
        var seconds = _lastFrameStart is { } last ? Math.Clamp((float)(now - last), 0, MaxFrameSeconds) : FirstFrameSeconds;
        _lastFrameStart = now;
        Frame(seconds, waitForContent: false);
    }

    private void Frame(float seconds, bool waitForContent)
    {
        Clock.BeginFrame(seconds, waitForContent);

        Call(static module => module.ReadInput());
        Content.Deliver(waitForContent);
        Transfers.Deliver(waitForContent);
        MainThread.RunPosted();

        Call(static module => module.PaintGuiEvents());
        var finishedLoads = Scenes.ApplyLoadsAndUnloads();
        Scripts.BeginNew();
        foreach (var operation in finishedLoads)
            operation.IsDone = true;

        Call(static module => module.StepPhysics());
        Call(static module => module.MoveAgents());

        Call(static module => module.SendPointerEvents());

        Scripts.EachFrame();
        Routines.Step();

        Call(static module => module.RunTimelines());
        Call(static module => module.RunAnimators());

        Scripts.EachFrameLate();
        Call(static module => module.MoveCameras());

        Call(static module => module.LayOut());
        Call(static module => module.RaiseTextsRebuilt());

        Call(static module => module.Draw());
        Call(static module => module.PaintGui());
        Routines.EndFrame();
        Call(static module => module.Present());
    }

    private void Call(Action<FrameModule> phase)
    {
        foreach (var module in _modules)
            Call(module, phase);
    }

    private static void Call(FrameModule module, Action<FrameModule> phase)
    {
        try
        {
            phase(module);
        }
        catch (Exception exception)
        {
            EngineLog.Exception(exception);
        }
    }
}
