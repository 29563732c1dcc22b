using System;
using System.IO;
using System.Net.Sockets;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Backend;

/// <summary>Starts the backend of a folder, and writes its address to a file there.</summary>
internal static class RunningBackend
{
    /// <summary>The file with the address of a folder's backend.</summary>
    public static string AddressFile(string folder) => Path.Combine(folder, "running.json");

    /// <summary>Starts a backend, on the port of the last run if that is free, so that running programs can go on using it.</summary>
    /// <param name="options">The backend's settings, which must name a folder.</param>
    /// <param name="commandKey">The key that "./tool backend COMMAND" must present; null if the backend takes no commands.</param>
    public static BackendHost Start(BackendOptions options, string? commandKey)
    {
        var addressFile = AddressFile(options.Folder!);
        var host = StartOnLastPort(options, addressFile) ?? StartOnNewPort(options);
        PrivateFiles.Update(addressFile, new JObject { ["address"] = host.Address, ["key"] = commandKey }.ToString());
        return host;
    }

    /// <summary>Starts with new keys: whoever has the last port now may have received tokens from programs that still use it.</summary>
    private static BackendHost StartOnNewPort(BackendOptions options)
    {
        Keys.Delete(options.Folder!);
        return BackendHost.Start(options);
    }

    private static BackendHost? StartOnLastPort(BackendOptions options, string addressFile)
    {
        if (!File.Exists(addressFile))
            return null;
        try
        {
            var address = new Uri((string)JObject.Parse(File.ReadAllText(addressFile))["address"]!);
            return BackendHost.Start(options with { Port = address.Port });
        }
        catch (Exception exception) when (exception is IOException or JsonException or FormatException or ArgumentException or SocketException)
        {
            Console.WriteLine("The port of the last run is not available, so the backend uses another one.");
            return null;
        }
    }
}
