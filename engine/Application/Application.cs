using System.IO;

namespace GameEngine;

/// <summary>What the program may ask about the place it runs in.</summary>
public static class Application
{
    /// <summary>Full path of the folder for all that must outlive the program. It exists.</summary>
    public static string PersistentFolder =>
        Directory.CreateDirectory(Path.GetFullPath(EngineHost.Current.Options.DataFolder)).FullName;
}
