using System;
using System.Diagnostics;
using System.Linq;
using System.Runtime.CompilerServices;
using Client;
using Client.EntrySequence;
using Client.UIs.DebugMenu;
using GameEngine;
using Tech.General;
using Velmont.Wrenfold.Shared.Build;
using Xunit;

namespace Tests.Support;

/// <summary>Base of the runs in which the automatic players play a debug build that is signed in at a local backend.</summary>
/// <remarks>
/// A run fails at once on an error, an exception, an engine warning, a hang or a leak. WRENFOLD_MINUTES sets the game time of
/// the open-ended runs, and WRENFOLD_SEEDS their seeds, separated by commas.
/// </remarks>
public abstract class AutoplayTestBase : EndToEndTestBase
{
    /// <summary>About twice the length of the longest song, during which nothing else moves on.</summary>
    private const double HangSeconds = 10 * 60;

    private const int CensusSamples = 15;
    private const long MaxHeapGrowthMegabytes = 100;

    /// <summary>Automation parameters that switch everything on from the first frame, at normal speed.</summary>
    private const string Parameters = "True\nTrue\n\n\nTrue\nTrue\n1\n0.9\n";

    private readonly BackgroundWork _backgroundWork = new();
    private readonly StandIn _standIn = new();
    private readonly Stopwatch _realTime = Stopwatch.StartNew();
    private readonly FrameWatchdog _watchdog;
    private RunPosition _position;
    private double _lastProgressTime;
    private int _seed;
    private Census? _firstCensus;
    private long _firstHeapMegabytes;

    protected AutoplayTestBase()
    {
        Backend = Own(new BackendDriver(this));
        _watchdog = Own(new FrameWatchdog(Describe));
    }

    public static TheoryData<int> Seeds => SeedsOr(1);

    /// <summary>Whether the game time that WRENFOLD_MINUTES asks for is not over yet. Always false without that variable.</summary>
    protected static bool HasTimeLeft => Setting("WRENFOLD_MINUTES") is { } minutes && Clock.Game < int.Parse(minutes) * 60;

    protected BackendDriver Backend { get; }

    private static string GameTime => TimeSpan.FromSeconds(Clock.Game).ToString(@"hh\:mm\:ss\.ff");

    public override void Dispose()
    {
        Note($"Ended after {_realTime.Elapsed.TotalSeconds:0} s of real time");
        base.Dispose();
    }

    /// <summary>Starts an edition with automation on, and plays until it is running.</summary>
    protected void SignIn(Product product, string account, int seed)
    {
        _seed = seed;
        Rand.Seed(seed);
        Backend.Person = account;
        TutorDriver.SayIntoMicrophone(null);
        ContentPack.Put<TextAsset>(AutomationParameters.ResourcePath, Parameters);
        Start(product, BuildConfiguration.Debug, DeploymentSettings.Current.Backend);
        StandIn.MovePointerAside();
        PlayUntil(static () => WrenfoldApp.State == ApplicationState.Running);
    }

    /// <summary>Plays until a condition holds, however long that takes, as long as the run keeps moving on.</summary>
    protected void PlayUntil(Func<bool> condition, [CallerArgumentExpression(nameof(condition))] string what = "")
    {
        while (!condition())
        {
            PlayFrame();
            CheckForHang(what);
        }
    }

    /// <summary>Plays until a condition holds, and fails if that takes more than <paramref name="seconds"/> of game time.</summary>
    protected void PlayUntil(Func<bool> condition, float seconds, [CallerArgumentExpression(nameof(condition))] string what = "")
    {
        var end = Clock.Game + seconds;
        PlayUntil(() => condition() || Clock.Game > end, what);
        Require(condition(), $"Not within {seconds} s: {what}");
    }

    protected void Play(float seconds)
    {
        for (var frame = 0; frame < seconds / FrameSeconds; frame++)
            PlayFrame();
        CheckForHang("a time to pass");
    }

    /// <summary>Fails the run, saying where it is, unless a condition holds.</summary>
    protected void Require(bool condition, string failure)
    {
        if (!condition)
            FailRun(failure);
    }

    /// <summary>Fails the run if more objects exist, or much more memory is used, than at the first call.</summary>
    /// <remarks>Call it each time the run rests at the same place.</remarks>
    protected void CheckForLeaks()
    {
        var census = Census.TakeLasting(CensusSamples, () => Play(seconds: 1));
        var heapMegabytes = HeapMegabytes();
        Note($"Census, with a managed heap of {heapMegabytes} MB");
        if (_firstCensus == null)
        {
            _firstCensus = census;
            _firstHeapMegabytes = heapMegabytes;
            return;
        }

        var growth = census.GrowthSince(_firstCensus, Census.Kind.All & ~Census.Kind.VisibleObject);
        Require(growth.Count == 0, $"Leak:\n{string.Join('\n', growth)}");

        Require(heapMegabytes - _firstHeapMegabytes <= MaxHeapGrowthMegabytes, $"Leak: the heap grew from {_firstHeapMegabytes} MB to {heapMegabytes} MB");
    }

    /// <summary>Adds a line to the run's log, which the test runner shows with a failure.</summary>
    protected static void Note(string text) => TestContext.Current.TestOutputHelper?.WriteLine($"{GameTime} {text}");

    /// <summary>The size of the managed heap without the assets that are only cached.</summary>
    private static long HeapMegabytes()
    {
        ContentPack.ReleaseUnused();
        return GC.GetTotalMemory(forceFullCollection: true) >> 20;
    }

    private void PlayFrame()
    {
        _standIn.Step();
        Frames(1, FrameSeconds);
        _watchdog.CountFrame();
        _backgroundWork.WaitUntilDone();
        NoteProgress();
        if (HasErrors)
            FailRun($"Error: {string.Join('\n', TakeErrors().Distinct().Take(3))}");
    }

    private void NoteProgress()
    {
        var position = RunPosition.Now();
        if (position == _position)
            return;
        if (position with { Round = _position.Round } != _position)
            Note(position.ToString());
        _position = position;
        _lastProgressTime = Clock.Game;
    }

    private void CheckForHang(string awaited)
    {
        if (Clock.Game - _lastProgressTime > HangSeconds)
            FailRun($"Hang: nothing has moved on for {HangSeconds} s of game time while waiting for {awaited}");
    }

    private string Describe() => $"Seed {_seed}, game time {GameTime}, {_position}.";

    private void FailRun(string what)
    {
        Shot($"{GetType().Name}-seed-{_seed}-failed");
        TakeErrors();
        Assert.Fail($"{Describe()}\n{what}");
    }
}
