using EngineClient;

namespace Client.AndroidObbLoader;

/// <summary>What an Android build must know of its expansion file before anything else is loaded.</summary>
public static class AndroidObbInfo
{
    /// <summary>Whether there is one. Only builds that have one start with the scene that asks.</summary>
    public static bool Enabled => true;

    /// <summary>The name of the file on its host, without ending.</summary>
    public static string OutputName { get; } = BaseGame.LoadBuildManifest().GetOutputName();
}
