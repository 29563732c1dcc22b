using System;
using System.Linq;
using System.Runtime.CompilerServices;
using System.Threading;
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
using WrenfoldTools.Content;
using Path = System.IO.Path;

namespace Tests.Support;

/// <summary>Base of tests that play the whole program, with all its content and sound, in stepped time.</summary>
/// <remarks>
/// Errors fail the test, and so do the engine's warnings, such as that of a missing asset.
/// Where the environment variable WRENFOLD_SHOTS names a folder there is a window, and <see cref="Shot"/> writes pictures.
/// </remarks>
public abstract partial class EndToEndTestBase : HostTestBase
{
    private static readonly string? Shots = Environment.GetEnvironmentVariable("WRENFOLD_SHOTS") is { Length: > 0 } folder ? folder : null;

    protected EndToEndTestBase(string bootScene = EngineOptions.UsualScene) : base(new EngineOptions
    {
        BootScene = bootScene,
        Packs = [ProjectFolder.ContentPack],
        StreamingFolder = Path.Combine(ProjectFolder.Top, "build/content/streaming"),
        HasWindow = Shots != null,
        IsForPictures = Shots != null,
        Time = new SteppedTime(),
    })
    {
        // The same words, crowds and cards in every run: a test that fails, fails again.
        Rand.Seed(1);
        Host.SkipsRendering = true;
        InputFeed.Exclusive = true;
        EngineLog.Message += KeepWarning;
    }

    /// <summary>Whether the intro and the tutorials of the world take place. Otherwise a child knows them all, and starts in the hub.</summary>
    protected bool IsNewChild { get; init; }

    public override void Dispose()
    {
        EngineLog.Message -= KeepWarning;
        base.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>Says which edition starts with the first frame.</summary>
    protected void Start(Product product, BuildConfiguration configuration = BuildConfiguration.Release, string backend = "")
    {
        var manifest = new BuildManifest
        {
            Product = product,
            Platform = BuildPlatform.Windows,
            Configuration = configuration,
            VersionNumber = "2.1",
            EngineVersion = "1",
            InitialServerRegion = "",
            ServerAddress = backend,
        };
        ContentPack.Put(EditionPacks.ManifestPath, new TextAsset("buildinfo", manifest.Write()));
    }

    /// <summary>Starts an edition and answers its questions, until it runs.</summary>
    protected void StartAndEnter(Product product)
    {
        Start(product);
        GoOnUntil(static () => WrenfoldApp.State == ApplicationState.Running);
        GoToTheHub();
    }

    protected void Restart()
    {
        var restart = new RestartApplication().Perform(logout: false);
        GoOnUntil(() => restart.IsDeleted && WrenfoldApp.State == ApplicationState.Running);
        GoToTheHub();
    }

    /// <summary>Lets so much of the program's time pass.</summary>
    protected void Wait(float seconds) => Frames((int)MathF.Ceiling(seconds * 30), 1 / 30f);

    /// <summary>Runs frames until something holds, and fails when it does not within so much of the program's time.</summary>
    protected void Until(Func<bool> condition, float seconds = 60, [CallerArgumentExpression(nameof(condition))] string what = "")
    {
        for (var frame = 0; frame < seconds * 30 && !condition(); frame++)
            Frames(1, 1 / 30f);
        if (!condition())
            Fail($"Not within {seconds} s: {what}");
    }

    /// <summary>Runs frames until something holds. Whoever sits in front of the screen says "go on" to every question of the start.</summary>
    protected void GoOnUntil(Func<bool> condition, Action? eachFrame = null)
    {
        for (var end = Environment.TickCount64 + 120_000; !condition();)
        {
            if (Environment.TickCount64 > end || HasErrors)
                Fail("The program does not get there");
            if (!IsNewChild)
                ReturningChild.Hurry();
            GoOn();
            Frames(1, 1 / 30f);
            eachFrame?.Invoke();
            // The accounts do some of their work on other threads.
            Thread.Sleep(1);
        }
    }

    /// <summary>Runs one frame, and writes its picture as NAME.png if pictures are asked for.</summary>
    protected void Shot(string name)
    {
        if (Shots != null)
        {
            Host.SkipsRendering = false;
            Window.SaveScreenshot(Path.Combine(Shots, name + ".png"));
        }

        Frames();
        Host.SkipsRendering = true;
    }

    /// <summary>For tests with a backend, before it ends: a request that is cut off would be an error in the next test.</summary>
    protected static void LetRequestsArrive() => Thread.Sleep(300);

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

    private static void GoOn()
    {
        if (GameCanvas.Canvas == null)
            return;
        var button = GameCanvas.Canvas.SceneObject.GetBelow<UiButton>()
            .Find(static button => button.SceneObject.Name is "NoButton" or "ContinueButton" or "Button"
                && button.Interactable && button.SceneObject.ActiveInScene);
        button?.RunHandlers();
        if (ScreenManager.Current is GenericScreen<WelcomeScreen> welcome)
            welcome.Physical.EnterGameWorld();
    }

    private void KeepWarning(string text, string stack, LogKind kind)
    {
        if (kind == LogKind.Warning)
            KeepError(text);
    }
}
