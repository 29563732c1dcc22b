using System;
using System.IO;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Backend;

/// <summary>Starts the backend of a folder, and notes there where it can be reached.</summary>
internal static class RunningBackend
{
    public static string NoteIn(string folder) => Path.Combine(folder, "running.json");

    /// <summary>Takes the port of the last run if it is free, so that running programs and their tokens keep working.</summary>
    /// <param name="options">They must name a folder.</param>
    /// <param name="commandKey">What "./tool backend COMMAND" must present; null if the backend takes no commands.</param>
    public static BackendHost Start(BackendOptions options, string? commandKey)
    {
        var note = NoteIn(options.Folder!);
        var host = TryLastPort(options, note) ?? BackendHost.Start(options);
        PrivateFiles.Write(note, new JObject { ["address"] = host.Address, ["key"] = commandKey }.ToString());
        return host;
    }

    private static BackendHost? TryLastPort(BackendOptions options, string note)
    {
        if (!File.Exists(note))
            return null;
        try
        {
            var address = new Uri((string)JObject.Parse(File.ReadAllText(note))["address"]!);
            return BackendHost.Start(options with { Port = address.Port });
        }
        catch (Exception exception) when (exception is IOException or JsonException)
        {
            Console.WriteLine("The port of the last run is not available: this is another one.");
            return null;
        }
    }
}
