using Client;
using GameEngine;
using Tech.General;
using Velmont.Wrenfold.Shared.Build;

namespace EngineClient;

/// <summary>Starts the program.</summary>
public sealed class BaseGame : ScriptComponent
{
    /// <summary>Reads what this build is. Its backend is that of the deployment, if that names one.</summary>
    public static BuildManifest LoadBuildManifest()
    {
        var manifest = new BuildManifest();
        if (ContentPack.Load<TextAsset>("BuildInfo/Internals/buildinfo") is { } record)
            manifest.Read(record.Bytes);
        else
            FillForDevelopment(manifest);
        if (DeploymentSettings.Current.Backend is { Length: > 0 } backend)
        {
            manifest.ServerAddress = backend;
            manifest.InitialServerRegion = DeploymentSettings.Current.BackendRegion;
        }

        return manifest;
    }

    /// <summary>A run without a record, as from a development tool, is what the preferences of this machine say.</summary>
    private static void FillForDevelopment(BuildManifest manifest)
    {
        manifest.DevBuild = true;
        manifest.UseAssetBundles = Preferences.GetInt("use_asset_bundles") == 1;
        manifest.BatchingEnabled = TextureParts.Parts.Count > 0;
        manifest.Product = (Product)Preferences.GetInt("DefaultProduct");
        manifest.Configuration = (BuildConfiguration)Preferences.GetInt("DefaultConfiguration", (int)BuildConfiguration.Debug);
        manifest.Server = (Server)Preferences.GetInt("editor_server");
        manifest.ServerAddress = Preferences.GetString("editor_server_url");
        manifest.InitialServerRegion = Preferences.GetString("editor_server_region");
        manifest.Platform = (BuildPlatform)Preferences.GetInt("DefaultPlatform", (int)BuildPlatform.Windows);
        manifest.EngineVersion = Application.EngineVersion;
    }
}
