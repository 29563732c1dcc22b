using System;
using System.IO;

namespace Recorder;

/// <summary>Reads the small tables that are part of the program.</summary>
internal static class EmbeddedTable
{
    public static string[] Lines(string name)
    {
        using var reader = new StreamReader(typeof(EmbeddedTable).Assembly.GetManifestResourceStream(name)!);
        return Array.FindAll(reader.ReadToEnd().Split('\n'), static line => line.Length > 0 && line[0] != '#');
    }
}
