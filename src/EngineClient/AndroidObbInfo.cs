using EngineClient;

namespace Client.AndroidObbLoader;

/// <summary>The expansion file settings that an Android build needs before anything else loads. Not used at present.</summary>
public static class AndroidObbInfo
{
    /// <summary>Whether the build has an expansion file. Always true, because only such builds load the scene that checks.</summary>
    public static bool Enabled => true;

    /// <summary>The file's name on the server, without its extension.</summary>
    public static string OutputName => BaseGame.LoadBuildManifest().GetOutputName();
}
