/*
 * Runs the program's whole start inside a test and takes it down again. The constructor puts
 * cameras, a scripted sound engine and the project's content in place, which has to happen before
 * Start adds the game object. From there Until drives everything: it presses buttons that wait for
 * a person and runs frames until a condition holds or three minutes have gone. The program keeps
 * state in static members, so Dispose resets them for the next test.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Threading;
using Client;
using Client.Account;
using Client.Assets.FMODBanks_;
using Client.EntrySequence;
using Client.FMOD;
using Client.Logging;
using Client.Physicals;
using Client.Screens;
using Client.Screens.Common;
using Client.Screens.LoadingIcons;
using EngineClient;
using GameEngine;
using Newtonsoft.Json.Linq;
using Tech.Engine;
using Tech.Engine.S3;
using Tech.FMOD;
using Tech.General;
using Tests.SoundEvents;
using Tests.Support;
using Velmont.Wrenfold.Shared.Build;
using WrenfoldTools.Content;
using Xunit;

namespace Tests.StartUp;

/// <summary>Base of tests of the whole start: the entry object in its scene, with the project's own templates and without sound.</summary>
public abstract class StartUpTest : TestProgram
{
    private static readonly string Content = Path.Combine(ProjectFolder.Top, "content");

    /// <summary>
    /// File endings by the asset type of a key table row. Rows whose type is not listed here get no
    /// asset mapping.
    /// </summary>
    private static readonly Dictionary<string, string> Endings = new()
    {
        ["objectTemplate"] = ".prefab", ["sprite"] = ".png", ["textAsset"] = ".csv", ["dataAsset"] = ".asset", ["shader"] = ".shader",
    };

    protected StartUpTest() : base(new EngineOptions())
    {
        AddCameras();
        SoundSystem.Maker = NewSound;
        PutContent();
    }

    public override void Dispose()
    {
        try
        {
            base.Dispose();
        }
        finally
        {
            // Stands in a finally block so that the static state is reset even if the base fails
            // to dispose, and comes last so that the base still finds it.
            ForgetProgram();
        }

        GC.SuppressFinalize(this);
    }

    /// <summary>Starts an edition as its own process would.</summary>
    protected void Start(Product product, BuildConfiguration configuration = BuildConfiguration.Release)
    {
        var manifest = new BuildManifest
        {
            Product = product, Platform = BuildPlatform.Windows, Configuration = configuration, VersionNumber = "2.1",
            EngineVersion = "1", InitialServerRegion = "", ServerAddress = "",
        };
        // The manifest says which edition this is, so it has to be in the pack before the game
        // object below comes to life.
        ContentPack.Put(EditionPacks.ManifestPath, new TextAsset("buildinfo", manifest.Write()));
        new SceneObject("Game").Add<BaseGame>();
    }

    protected void StartAndEnter(Product product)
    {
        Start(product);
        Until(static () => WrenfoldApp.State == ApplicationState.Running);
    }

    protected void Restart()
    {
        var restart = new RestartApplication().Perform(logout: false);
        // The state alone is not enough, since it can still be Running from the run that is about
        // to end.
        Until(() => restart.IsDeleted && WrenfoldApp.State == ApplicationState.Running);
    }

    /// <summary>Runs frames until something holds. Whoever sits in front of the screen goes on wherever that is possible.</summary>
    protected void Until(Func<bool> condition, Action? eachFrame = null)
    {
        // The limit is 180 seconds of real time, not game time. The condition is checked before
        // the first frame, so nothing runs if it already holds.
        for (var end = Environment.TickCount64 + 180_000; Environment.TickCount64 < end && !condition();)
        {
            GoOn();
            Frames();
            eachFrame?.Invoke();
            // The accounts do some of their work on other threads.
            Thread.Sleep(1);
        }

        // Reached both on success and when time is up. The condition is evaluated once more here,
        // so it must give the same answer when asked twice.
        Assert.True(condition(), $"{WrenfoldApp.State} with {ScreenManager.Current} on top");
    }

    private static ScriptedSound NewSound()
    {
        var sound = new ScriptedSound();
        // Each event of the program's own bank table is made known to the engine.
        foreach (var entry in FMODSoundBanks.FMODEvents)
            sound.AddEvent(entry.Value.A, entry.Key.ToString()!, is3D: true);
        return sound;
    }

    private static void GoOn()
    {
        // There is no canvas early in the start, and so nothing to press.
        if (GameCanvas.Canvas == null)
            return;
        // The three names form one pattern, so the checks after it apply to each of them. Find
        // returns the first match in the order of the scene, which means at most one button is
        // pressed per frame.
        var button = GameCanvas.Canvas.SceneObject.GetBelow<UiButton>()
            .Find(static button => button.SceneObject.Name is "NoButton" or "ContinueButton" or "Button" && button.Interactable && button.SceneObject.ActiveInScene);
        button?.RunHandlers();
    }

    private static void PutContent()
    {
        var keys = KeyTable.Parse(File.ReadAllText(Path.Combine(Content, KeyTable.File)));
        // Rows that share a key become one mapping with several paths, and the key is split at its
        // last dot. A sprite row with key "A.B.Logo" and path "ui/logo" gives ("A.B", "Logo",
        // ["ui/logo.png"]). A key without a dot would throw.
        var mappings = keys.Rows.Where(static row => row.AssetType != null && Endings.ContainsKey(row.AssetType))
            .GroupBy(static row => row.Key, static row => row.Path + Endings[row.AssetType!])
            .Select(static row => (row.Key[..row.Key.LastIndexOf('.')], row.Key[(row.Key.LastIndexOf('.') + 1)..], row.ToArray()))
            .ToArray();
        // Both cultures get the same mappings.
        foreach (var culture in new[] { "en-UK", "en-US" })
            ContentPack.Put<TextAsset>("BuildInfo/Internals/assetmappings" + culture, ObjectSerialize.Compress(MappingsFormat.Write(mappings)));
        foreach (var bank in keys.Rows.Where(static row => row.Key.StartsWith(typeof(Desktop).FullName!, StringComparison.Ordinal)))
            ContentPack.Put(bank.Path, new TextAsset(bank.Key, [1]));

        // What the project has no template for is made by rule, but only in a whole build of the content.
        ContentPack.Put<ObjectTemplate>("Screens/LoadingScreen/LoadingScreen", """
            { "components": [ { "type": "UiImage" } ], "children": [
                { "name": "LogoContent", "children": [
                    { "name": "Header1", "components": [ { "type": "TeacherDashboardText" } ] },
                    { "name": "Header2", "components": [ { "type": "TeacherDashboardText" } ] } ] },
                { "name": "LoadingContent", "children": [
                    { "name": "MiniWorld" },
                    { "name": "Logo", "components": [ { "type": "UiImage" } ] },
                    { "name": "TopText", "components": [ { "type": "TeacherDashboardText" } ] },
                    { "name": "BottomText", "components": [ { "type": "TeacherDashboardText" } ] } ] } ] }
            """);
        ContentPack.Put<ObjectTemplate>("Screens/Popups/LoadingIconDashboard", """
            { "children": [
                { "name": "LogoBack", "components": [ { "type": "UiImage" } ], "children": [
                    { "name": "LogoFill", "components": [ { "type": "UiImage" } ] } ] },
                { "name": "Text", "components": [ { "type": "TeacherDashboardText" } ] } ] }
            """);
        var assets = Path.Combine(Content, "assets");
        // The name in the pack is the path below the assets folder, without its ending and with
        // forward slashes: "Screens/Foo.template.json" becomes "Screens/Foo".
        foreach (var file in Directory.EnumerateFiles(assets, "*.template.json", SearchOption.AllDirectories))
            ContentPack.Put<ObjectTemplate>(Path.GetRelativePath(assets, file)[..^".template.json".Length].Replace('\\', '/'), File.ReadAllText(file));

        foreach (var file in Directory.EnumerateFiles(assets, "*.csv", SearchOption.AllDirectories))
            ContentPack.Put<TextAsset>(Path.GetRelativePath(assets, file)[..^".csv".Length].Replace('\\', '/'), File.ReadAllText(file));

        // Builds one line for each text, with the key and the quoted English. Line breaks inside a
        // text are escaped, because a real one would split its row.
        var texts = string.Join('\n', JObject.Parse(File.ReadAllText(Path.Combine(Content, "tables/texts.json")))["texts"]!
            .Select(static text => $"{text["key"]},\"{text["en"]}\"".Replace("\n", "\\n")));
        // Each localisation table gets the same English texts, whatever its language.
        foreach (var row in keys.Rows.Where(static row => row.Key.StartsWith("Client.Assets.Localisation.", StringComparison.Ordinal)))
            ContentPack.Put<TextAsset>(row.Path, texts);
    }

    /// <summary>
    /// Static members outlive a test within the same process. A class that keeps static state from
    /// a start needs its reset in this list, or the next test begins with leftovers.
    /// </summary>
    private static void ForgetProgram()
    {
        ActivityQuickStartRuntime.Reset();
        AudioSetting.Reset();
        BaseGame.Reset();
        Branding.Reset();
        BugReporter.Reset();
        CommonUI.Reset();
        DeploymentSettings.Current = null!;
        FMODController.Reset();
        FMODBank.Reset();
        FMODEvent.Reset();
        FMODIndependentScope.Reset();
        GameCamera.Reset();
        GlobalScope.Reset();
        LoadingIcons.Reset();
        Pellora.Reset();
        RestartApplication.Reset();
        RuntimeInstance.Reset();
        S3Uploader.Reset();
        SetupApplicationSequence.Reset();
        // Puts back a maker of the ordinary engine, as the constructor replaced it with the
        // scripted one.
        SoundSystem.Maker = static () => new SoundEngine();
        UserRegion.Reset();
        WrenfoldApp.Reset();
    }
}
