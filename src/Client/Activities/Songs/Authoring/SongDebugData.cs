using System.Collections.Generic;
using System.IO;
using GameEngine;

namespace Client.Activities.Songs.Authoring;

/// <summary>The debug options of the song preview, from a file of "key=value" lines.</summary>
public sealed class SongDebugData
{
    public const string FileName = "SongDebug.config";

    public Dictionary<string, string> DebugData { get; } = [];

    private static string FilePath => $"{Application.ProgramFolder}/../{FileName}";

    /// <summary>Reads the file when it exists.</summary>
    public void Load()
    {
        if (!File.Exists(FilePath))
            return;
        foreach (var line in File.ReadLines(FilePath))
        {
            if (line.Split('=', 2) is [var key, var value])
                DebugData[key.Trim()] = value.Trim();
        }
    }
}
