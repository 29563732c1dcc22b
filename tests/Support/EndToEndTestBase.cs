using System;
using System.Globalization;
using System.Linq;
using System.Runtime.CompilerServices;
using Client;
using Client.Areas;
using Client.Areas.Generated;
using Client.Areas.Transitions;
using Client.EntrySequence;
using Client.Screens;
using EngineClient;
using GameEngine;
using Tech.Engine;
using Tech.General;
using Velmont.Wrenfold.Shared.Build;
using WrenfoldTools.Bench;
using Xunit;
using Path = System.IO.Path;

namespace Tests.Support;

/// <summary>Base of end-to-end tests, which run the whole program, with all its content and sound, in stepped time.</summary>
/// <remarks>
/// Errors fail the test, and so do the engine's warnings, such as that of a missing asset.
/// If the environment variable WRENFOLD_SHOTS names a folder, the test has a window and <see cref="Shot"/> saves screenshots there.
/// WRENFOLD_SHOT_SIZE, such as 1024x768, sets the size of that window.
/// </remarks>
public abstract partial class EndToEndTestBase : HostTestBase
{
    private const int FramesPerSecond = 30;
    protected const float FrameSeconds = 1f / FramesPerSecond;

    private static readonly string? Shots = Setting("WRENFOLD_SHOTS");

    private static readonly (int Width, int Height) ShotSize = ReadShotSize();

    protected EndToEndTestBase(string bootScene = EngineOptions.DefaultScene) : base(new EngineOptions
    {
        BootScene = bootScene,
        Packs = [ProjectFolder.ContentPack],
        StreamingFolder = ProjectFolder.PathOf("build/content/streaming"),
        HasWindow = HasWindow,
        HeadlessDevice = new RecordingDevice(),
        Width = ShotSize.Width,
        Height = ShotSize.Height,
        IsForScreenshots = HasWindow,
        Time = new SteppedTime(),
    })
    {
        // A fixed seed makes failures repeatable.
        Rand.Seed(1);
        Host.SkipsRendering = true;
        InputFeed.Exclusive = true;
        EngineLog.Message += KeepWarning;
        Pointer = new PointerDriver(this);
        World = new WorldDriver(this);
        Tutor = new TutorDriver(this);
    }

    protected internal PointerDriver Pointer { get; }

    protected internal WorldDriver World { get; }

    protected internal TutorDriver Tutor { get; }

    /// <summary>Whether the program draws into a window, which it does only for screenshots.</summary>
    protected static bool HasWindow => Shots != null;

    /// <summary>Whether the intro and the tutorials of the world run. Otherwise they count as seen, and the player starts in the hub.</summary>
    protected bool IsNewChild { get; set; }

    public override void Dispose()
    {
        EngineLog.Message -= KeepWarning;
        base.Dispose();
    }

    /// <summary>Returns the value of an environment variable, or null if it is missing or empty.</summary>
    protected static string? Setting(string variable) => Environment.GetEnvironmentVariable(variable) is { Length: > 0 } value ? value : null;

    /// <summary>Returns the seeds that WRENFOLD_SEEDS lists, separated by commas, or else only the given one.</summary>
    protected static TheoryData<int> SeedsOr(int seed) => Setting("WRENFOLD_SEEDS") is { } seeds ? [.. seeds.Split(',').Select(int.Parse)] : [seed];

    /// <summary>Chooses the edition that starts with the first frame.</summary>
    protected void Start(Product product, BuildConfiguration configuration = BuildConfiguration.Release, string backend = "")
    {
        var manifest = new BuildManifest
        {
            Product = product,
            Platform = BuildPlatform.Windows,
            Configuration = configuration,
            DevBuild = configuration == BuildConfiguration.Debug,
            VersionNumber = "2.1",
            EngineVersion = "1",
            InitialServerRegion = "",
            ServerAddress = backend,
        };
        ContentPack.Put(BaseGame.ManifestPath, new TextAsset("buildinfo", manifest.Write()));
    }

    /// <summary>Starts an edition, answers its start-up questions until it is running, and takes a returning player to the hub.</summary>
    protected internal void StartAndEnter(Product product)
    {
        Start(product);
        GoOnUntil(static () => WrenfoldApp.State == ApplicationState.Running);
        GoToTheHub();
    }

    /// <summary>Restarts the edition, answers its start-up questions until it is running, and takes a returning player to the hub.</summary>
    protected void Restart()
    {
        var restart = new RestartApplication().Perform(logout: false);
        GoOnUntil(() => restart.IsDeleted && WrenfoldApp.State == ApplicationState.Running);
        GoToTheHub();
    }

    /// <summary>Advances the program's time.</summary>
    protected internal void Wait(float seconds) => Frames(FramesIn(seconds), FrameSeconds);

    /// <summary>Advances the program's time, and runs a check after each frame.</summary>
    protected void WaitChecking(float seconds, Action check)
    {
        for (var frame = 0; frame < FramesIn(seconds); frame++)
        {
            Frames(1, FrameSeconds);
            check();
        }
    }

    /// <summary>Runs frames until a condition holds, and fails if that takes more than <paramref name="seconds"/> of program time.</summary>
    protected internal void Until(Func<bool> condition, float seconds = 60, [CallerArgumentExpression(nameof(condition))] string what = "")
    {
        for (var frame = 0; frame < seconds * FramesPerSecond && !condition(); frame++)
            Frames(1, FrameSeconds);
        if (!condition())
            Fail($"Not within {seconds} s: {what}");
    }

    /// <summary>Runs frames until a condition holds, answering every start-up question and entering the world from the welcome screen.</summary>
    /// <remarks>Unless <see cref="IsNewChild"/> is set, it also skips the intro and the tutorials. The account's background threads get real time.</remarks>
    protected void GoOnUntil(Func<bool> condition, Action? eachFrame = null, [CallerArgumentExpression(nameof(condition))] string what = "")
    {
        if (!RealTimeWait.TryUntil(condition, Advance))
            Fail($"Timed out waiting for: {what}");

        void Advance()
        {
            if (HasErrors)
                Fail($"An error was logged while waiting for: {what}");
            if (!IsNewChild)
                ReturningChild.SkipIntroAndTutorials();
            DismissQuestion();
            Frames(1, FrameSeconds);
            eachFrame?.Invoke();
        }
    }

    /// <summary>Runs one frame, and saves it as NAME.png if screenshots are enabled.</summary>
    protected internal void Shot(string name)
    {
        if (Shots != null)
        {
            Host.SkipsRendering = false;
            Window.SaveScreenshot(Path.Combine(Shots, name + ".png"));
        }

        Frames();
        Host.SkipsRendering = true;
    }

    /// <summary>Takes screenshots at regular intervals, if they are enabled. Otherwise no time passes.</summary>
    protected void ShotSeries(string name, int count, float secondsBetween)
    {
        if (Shots == null)
            return;
        for (var shot = 0; shot < count; shot++)
            ShotAfter($"{name}-{shot:00}", secondsBetween);
    }

    /// <summary>Waits for some seconds, and takes a screenshot.</summary>
    protected internal void ShotAfter(string name, float seconds)
    {
        Wait(seconds);
        Shot(name);
    }

    /// <summary>Keeps a picture that the program itself has made beside the screenshots, if they are enabled.</summary>
    protected static void Keep(string name, Func<byte[]> png)
    {
        if (Shots != null)
            System.IO.File.WriteAllBytes(Path.Combine(Shots, name + ".png"), png());
    }

    /// <summary>Draws one frame, and fails if the view is almost empty, or too complex for a slow computer.</summary>
    protected void AssertViewIsWithinBudget(int maxTriangles = 40_000)
    {
        const int MinTriangles = 1000;
        const int MinDraws = 10;
        const int MaxDraws = 200;
        WithRenderer(() => Frames());
        Assert.InRange(FrameStats.Triangles, MinTriangles, maxTriangles);
        Assert.InRange(FrameStats.Draws, MinDraws, MaxDraws);
    }

    /// <summary>Runs and draws frames, and returns the number of bytes that each of them allocates.</summary>
    protected long[] MeasureAllocations(int frameCount)
    {
        var allocations = new long[frameCount];
        WithRenderer(() =>
        {
            for (var frame = 0; frame < frameCount; frame++)
            {
                var before = GC.GetAllocatedBytesForCurrentThread();
                Frames();
                allocations[frame] = GC.GetAllocatedBytesForCurrentThread() - before;
            }
        });
        return allocations;
    }

    /// <summary>Runs an action during which the renderer works, although nothing is drawn without a window.</summary>
    private void WithRenderer(Action action)
    {
        var device = DrawingModule.Current.Device as RecordingDevice;
        device?.ClaimsToDraw = true;
        Host.SkipsRendering = false;
        action();
        Host.SkipsRendering = true;
        device?.ClaimsToDraw = false;
    }

    private static (int Width, int Height) ReadShotSize()
    {
        var sides = (Setting("WRENFOLD_SHOT_SIZE") ?? "1152x784").Split('x');
        return (int.Parse(sides[0], CultureInfo.InvariantCulture), int.Parse(sides[1], CultureInfo.InvariantCulture));
    }

    private static int FramesIn(float seconds) => (int)MathF.Ceiling(seconds * FramesPerSecond);

    private void GoToTheHub()
    {
        if (IsNewChild || !AreaManager.CurrentAreaIs(AreaNames.Bedroom))
            return;
        var entering = AreaManager.EnterArea(AreaNames.World, WorldAreaData.Intro.PlayerStartingPosition, TransitionType.None);
        Until(() => entering.IsDeleted);
    }

    private void Fail(string what)
    {
        Shot("failed");
        Assert.Fail($"{what}. {WrenfoldApp.State} with {ScreenManager.Current} on top.\n{string.Join('\n', TakeErrors().Distinct().Take(5))}");
    }

    /// <summary>Presses the button that leaves the start-up question on the screen, or enters the world from the welcome screen.</summary>
    private static void DismissQuestion()
    {
        FirstStart.AnswerQuestion();
        if (ScreenManager.Current is GenericScreen<WelcomeScreen> welcome)
            welcome.Physical.EnterGameWorld();
    }

    private void KeepWarning(string text, string stack, LogKind kind)
    {
        if (kind == LogKind.Warning)
            KeepError(text);
    }
}
