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
        if (DeploymentSettings.Current.Backend is { Length: > 0 } backend)
        {
            manifest.ServerAddress = backend;
            manifest.InitialServerRegion = DeploymentSettings.Current.BackendRegion;
        }

        return manifest;
    }
}
