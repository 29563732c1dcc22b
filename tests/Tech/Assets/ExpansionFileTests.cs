/*
 * Checks the loader of Android expansion files on a desktop, where it only moves on to the next
 * scene, and on a simulated device, where it downloads the missing file and restarts the program.
 * A local server, a test deployment and a fake Java machine stand in for the outside world and
 * must be in place before the loader is added to the scene.
 */
using System;
using System.IO;
using Client.AndroidObbLoader;
using EngineClient;
using GameEngine;
using Tech.Engine.Java;
using Tests.Support;
using Xunit;

namespace Tests.Assets;

public sealed class ExpansionFileTests() : HostTestBase(new EngineOptions { BootScene = "First" })
{
    [Fact]
    public void ObbLoaderStartsTheProgramWithoutADownloadOnADesktop()
    {
        new SceneObject("Loader").Add<AndroidObbLoader>();
        UntilInRealTime(static () => Scenes.Active.Name == "Bootstrap", frameSeconds: 0.1f);
    }

    [Fact]
    public void ObbLoaderDownloadsAMissingExpansionFileAndRestartsTheProgram()
    {
        var asked = "";
        using var server = new LocalServer((request, response) =>
        {
            asked = request.Url!.LocalPath;
            response.OutputStream.Write("content"u8);
        });
        TestDeployment.Use($$"""{ "ExpansionFiles": "{{server.Address}}Android/obb/" }""");
        // Package com.a and version 5 give the path com.a/main.5.com.a.obb under the storage
        // folder.
        var device = new FakeJava(static name => name switch
        {
            "getPackageName" => "com.a",
            "versionCode" => 5,
            "getExternalStorageState" => "mounted",
            "getPath" => Application.TemporaryFolder,
            _ => null,
        });
        JavaMachine.Current = device;
        // The data path names the expansion file only after the restart, so the loader first finds
        // it missing and later present.
        AndroidObbLoader.DataPath = () => WasRestarted() ? "main.obb" : "base.apk";

        new SceneObject("Loader").Add<AndroidObbLoader>();
        UntilInRealTime(WasRestarted, frameSeconds: 0.1f);
        UntilInRealTime(static () => SceneObject.FindActive("MyCanvas") == null, frameSeconds: 0.1f);

        Assert.Equal($"/Android/obb/{AndroidObbInfo.OutputName}.main.obb", asked);
        Assert.Equal("content", File.ReadAllText(Path.Combine(Application.TemporaryFolder, "Android/obb/com.a/main.5.com.a.obb")));
        // The fake device only records the launch, so the same process goes on and the boot scene
        // stays active.
        Assert.Equal("First", Scenes.Active.Name);

        bool WasRestarted() => device.Calls.Exists(static call => call.StartsWith("Launch ", StringComparison.Ordinal));
    }
}
