/*
 * Decides whether the program can start straight away or must first fetch its expansion file.
 * Start loads the Bootstrap scene if the program already runs from such a file. Otherwise
 * FindExpansionFile puts up a text display and either starts the program, because it is not on
 * Android or the file is there, or hands over to Download. After a successful download, Relaunch
 * launches a dummy activity, and AppPaused loads Bootstrap when the program resumes. The
 * coroutines share _canvas and _text, which CreateDisplay must have made before Show or
 * StartProgram is called.
 */
using System;
using System.Collections;
using System.Numerics;
using Client.AndroidObbLoader;
using Client.EntrySequence;
using GameEngine;
using Tech.Engine.Java;
using Tech.Flow;
using Tech.General;

namespace EngineClient;

/// <summary>Downloads the expansion file of an Android build if it is missing, and then starts the program. Not used at present.</summary>
public sealed class AndroidObbLoader : ScriptComponent
{
    private const string ObbExtension = ".main.obb";
    /// <summary>
    /// Also the interval at which the download percentage is refreshed, because Download waits for
    /// each message's timer.
    /// </summary>
    private const int MessageMs = 2000;
    private const int BetweenChecksMs = 1000;

    /// <summary>
    /// True only between the launch of the dummy activity and the next resume, so that other
    /// resumes don't load the scene.
    /// </summary>
    private bool _waitingForResume;
    private SceneObject? _canvas;
    private UiText? _text;

    /// <summary>Returns the path that the program was loaded from. A host for Android replaces it: see <see cref="JavaMachine"/>.</summary>
    internal static Func<string> DataPath { get; set; } = static () => Application.ProgramFolder;

    public void LoadBootstrapScene() => Scenes.LoadAsync("Bootstrap", additive: false);

    protected override void Begin()
    {
        Log.OnAnyMessage += LogMessage;
        _ = new Coroutine(Start);
    }

    /// <summary>
    /// Log's event is static and would otherwise keep calling the handler after this scene is gone.
    /// </summary>
    protected override void Removed() => Log.OnAnyMessage -= LogMessage;

    // The normal frame hooks are not installed yet in this scene.
    protected override void EachFrame() => SetupApplicationSequence.StepTransients();

    protected override void AppPaused(bool paused)
    {
        if (paused || !_waitingForResume)
            return;
        _waitingForResume = false;
        LoadBootstrapScene();
    }

    private static void LogMessage(string text) => EngineLog.Info(text);

    /// <summary>
    /// The case counts: "game.obb" matches, but "game.OBB" and "game.apk" don't.
    /// </summary>
    private static bool RunsFromExpansionFile() => DataPath().EndsWith(".obb", StringComparison.Ordinal);

    /// <summary>
    /// Waits once before the first test, so even a condition that already holds costs 1000 ms. One
    /// that comes true after 2500 ms is noticed at about 3000 ms.
    /// </summary>
    private static IEnumerator WaitUntil(Func<bool> condition)
    {
        do
            yield return BetweenChecksMs;
        while (!condition());
    }

    private IEnumerator Start()
    {
        if (AndroidObbInfo.Enabled && !RunsFromExpansionFile())
            yield return FindExpansionFile();
        else
            LoadBootstrapScene();
    }

    private IEnumerator FindExpansionFile()
    {
        CreateDisplay();
        if (!AndroidObbPlugin.RunningOnAndroid())
        {
            StartProgram();
            yield break;
        }

        var folder = AndroidObbPlugin.GetExpansionFilePath();
        if (folder == null)
        {
            yield return Show("External storage is not available. Please grant Storage permission.");
            _canvas!.Destroy();
        }
        else if (AndroidObbPlugin.GetMainOBBPath(folder) != null)
        {
            StartProgram();
        }
        else
        {
            yield return Download(folder);
        }
    }

    /// <summary>Downloads the expansion file into the folder, and restarts the program with it.</summary>
    private IEnumerator Download(string folder)
    {
        using var request = new WebTransfer("GET", $"{DeploymentSettings.Current.ExpansionFiles}{AndroidObbInfo.OutputName}{ObbExtension}")
        {
            Receiver = new FileReceiver(AndroidObbPlugin.MainFile(folder)!),
        };
        request.Send();
        // The cast cuts off the fraction, so a progress of 0.427 shows as 42%.
        while (!request.IsDone)
            yield return Show($"Downloading {(int)(request.Progress * 100)}%");
        if (request.Error != "")
            yield return Show("Error: " + request.Error);
        else
            yield return Relaunch(folder);
    }

    private IEnumerator Relaunch(string folder)
    {
        yield return Show("Download completed!");
        yield return Show("Please restart this app, if it doesn't restart automatically.");
        yield return WaitUntil(() => AndroidObbPlugin.GetMainOBBPath(folder) != null);
        // Set before the launch, because AppPaused ignores a resume while this is false.
        _waitingForResume = true;
        AndroidObbPlugin.LaunchDummyActivity();
        yield return WaitUntil(RunsFromExpansionFile);
        _canvas!.Destroy();
    }

    private void StartProgram()
    {
        _canvas!.Destroy();
        LoadBootstrapScene();
    }

    private void CreateDisplay()
    {
        _canvas = new SceneObject("MyCanvas");
        _canvas.Add<UiCanvas>().Mode = UiCanvasMode.Overlay;
        var text = new SceneObject("MyText");
        text.Transform.SetParent(_canvas.Transform, keepWorld: false);
        _text = text.Add<UiText>();
        _text.Alignment = UiAlignment.MiddleCentre;
        _text.FontSize = 30;
        var rect = text.Get<UiRect>()!;
        // Anchors at opposite corners with no offsets stretch the text over the whole canvas.
        rect.AnchorMin = Vector2.Zero;
        rect.AnchorMax = Vector2.One;
        rect.OffsetMin = Vector2.Zero;
        rect.OffsetMax = Vector2.Zero;
    }

    /// <summary>Shows a message, and returns a timer for as long as it should stay.</summary>
    private Timer Show(string message)
    {
        _text!.Text = message;
        return new Timer(MessageMs);
    }
}
