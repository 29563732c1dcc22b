using System;
using System.IO;
using System.Runtime.CompilerServices;
using Client.AndroidObbLoader;
using EngineClient;
using GameEngine;
using Tech.Engine.Java;
using Tests.Support;
using Xunit;

namespace Tests.Assets;

public sealed class ExpansionFileTests : FlowTestBase
{
    private readonly EngineHost _host = TestHost.Start(new EngineOptions { BootScene = "First" });

    public override void Dispose()
    {
        _host.Dispose();
        base.Dispose();
    }

    [Fact]
    public void ObbLoaderContinuesAtOnceOnADesktop()
    {
        new SceneObject("Loader").Add<AndroidObbLoader>();
        Until(static () => Scenes.Active.Name == "Bootstrap");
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
        var device = new Device(Application.TemporaryFolder);
        JavaMachine.Current = device;
        AndroidObbLoader.DataPath = () => device.WasLaunched ? "main.obb" : "base.apk";

        new SceneObject("Loader").Add<AndroidObbLoader>();
        Until(() => device.WasLaunched);

        Assert.Equal($"/Android/obb/{AndroidObbInfo.OutputName}.main.obb", asked);
        Assert.Equal("content", File.ReadAllText(Path.Combine(Application.TemporaryFolder, "Android/obb/com.a/main.5.com.a.obb")));
        Assert.Equal("First", Scenes.Active.Name);
    }

    private void Until(Func<bool> condition, [CallerArgumentExpression(nameof(condition))] string what = "") =>
        RealTimeWait.Until(condition, () => _host.Step(0.1f), what);

    /// <summary>An Android device with storage, on which one object stands for all Java classes and objects.</summary>
    private sealed class Device(string storage) : IJava, IJavaObject
    {
        public bool WasLaunched { get; private set; }

        public IJavaObject Class(string name) => this;

        public IJavaObject New(string className, params object?[] arguments) => this;

        public IJavaObject Implement(string interfaceName, Action<string, IJavaObject?[]> called) => this;

        public T Get<T>(string field) => (T)(field == "versionCode" ? 5 : (object)this);

        public void Set<T>(string field, T value)
        {
        }

        public T Call<T>(string method, params object?[] arguments) => (T)(method switch
        {
            "getPackageName" => "com.a",
            "getExternalStorageState" => "mounted",
            "getPath" => storage,
            _ => (object)this,
        });

        public void Call(string method, params object?[] arguments) => WasLaunched |= method == "Launch";

        public void Dispose()
        {
        }
    }
}
