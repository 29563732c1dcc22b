using System;
using System.Collections;
using Client;
using Client.Account;
using Client.EntrySequence;
using Client.EntrySequence.Build;
using Client.EntrySequence.Platform.Configurations;
using Client.EntrySequence.Product.Configuration;
using Client.GameData.Common;
using GameEngine;
using Tech.Flow;
using Tech.General;
using Velmont.Wrenfold.Shared.Build;

namespace EngineClient;

/// <summary>Starts the program.</summary>
public sealed class BaseGame : ScriptComponent
{
    /// <summary>The path of the build manifest in the content pack.</summary>
    public const string ManifestPath = "BuildInfo/Internals/buildinfo";

    private const string CannotStart = "Wrenfold can't start, because a part of it is damaged or missing.\n\nPlease install it again.";

    /// <summary>The running instance; null in development scenes.</summary>
    public static BaseGame? Instance { get; private set; }

    /// <summary>The start-up coroutine; null until the program starts. A restart cancels it if it is still running.</summary>
    internal Coroutine? Setup { get; private set; }

    /// <summary>Loads the build manifest. The deployment's backend, if it has one, overrides the manifest's.</summary>
    /// <param name="usualServer">The server for a development run whose preferences name none.</param>
    public static BuildManifest LoadBuildManifest(Server usualServer = Server.Test)
    {
        var manifest = new BuildManifest();
        if (ContentPack.Load<TextAsset>(ManifestPath) is { } record)
            manifest.Read(record.Bytes);
        else
            FillForDevelopment(manifest, usualServer);
        if (DeploymentSettings.Current.Backend is { Length: > 0 } backend)
        {
            manifest.ServerAddress = backend;
            manifest.InitialServerRegion = DeploymentSettings.Current.BackendRegion;
        }

        return manifest;
    }

    public static IEnumerator RunSetup()
    {
        // Reading the manifest also reads the deployment settings, whose errors must be logged.
        SetupApplicationSequence.ForwardErrors();
        var manifest = LoadBuildManifest();
        WrenfoldApp.BuildManifest = manifest;
        WrenfoldApp.Platform = PlatformConfigurationFactory.Create(manifest.Platform);
        WrenfoldApp.Product = ProductConfigurationFactory.Create(manifest);
        WrenfoldApp.Configuration = BuildConfigurationFactory.Create(manifest.Configuration);
        EngineLog.Info(manifest.ToString());
        yield return new SetupApplicationSequence().Perform();
        // Without the outfit catalogue, every player would lose their clothes, and the account would save the loss.
        if (!OutfitData.IsInitialized)
            yield break;
        yield return new EnterApplicationSequence().Perform(loadLocalisations: false);
    }

    /// <summary>Tells the user that the program cannot start, and ends it with exit code 1.</summary>
    internal static void Fail() => Application.Fail(CannotStart);

    /// <summary>Ends the program if a start or restart has failed, because its loading screen would otherwise stay forever.</summary>
    internal static void FailUnlessRunning()
    {
        if (WrenfoldApp.State != ApplicationState.Running)
            Fail();
    }

    protected override void Wake()
    {
        DeviceInfo.Initialize();
        Gpu.WarmUp(ShaderVariants.All());
    }

    protected override void Begin()
    {
        Instance = this;
        try
        {
            Setup = new Coroutine(RunSetupOrFail);
        }
        catch (Exception exception)
        {
            // The first step starts the services. Without them the window would stay empty.
            EngineLog.Exception(exception);
            Fail();
        }
    }

    protected override void Removed() => new ExitApplication().CleanUp();

    private static IEnumerator RunSetupOrFail()
    {
        yield return RunSetup();
        FailUnlessRunning();
    }

    /// <summary>Fills in the manifest from this machine's preferences, for a development run without a build record.</summary>
    private static void FillForDevelopment(BuildManifest manifest, Server usualServer)
    {
        manifest.DevBuild = true;
        manifest.UseAssetBundles = Preferences.GetInt("use_asset_bundles") == 1;
        manifest.BatchingEnabled = TextureParts.Parts.Count > 0;
        manifest.Product = (BuildProduct)Preferences.GetInt("DefaultProduct");
        manifest.Configuration = (BuildConfiguration)Preferences.GetInt("DefaultConfiguration", (int)BuildConfiguration.Debug);
        manifest.Server = (Server)Preferences.GetInt("editor_server", (int)usualServer);
        manifest.ServerAddress = Preferences.GetString("editor_server_url");
        manifest.InitialServerRegion = Preferences.GetString("editor_server_region");
        manifest.Platform = (BuildPlatform)Preferences.GetInt("DefaultPlatform");
        manifest.EngineVersion = Application.EngineVersion;
    }
}
