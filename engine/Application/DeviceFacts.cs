using System;
using System.IO;
using System.Runtime.InteropServices;
using System.Text;

namespace GameEngine;

/// <summary>Describes the device as it was at start-up. Safe to read on any thread.</summary>
public sealed record DeviceFacts
{
    private static DeviceFacts? _current;

    /// <summary>The description that the running host has collected.</summary>
    public static DeviceFacts Current => _current ?? throw new InvalidOperationException("No engine host has been started yet.");

    /// <summary>A random id that is created at the first start, and kept even when all preferences are cleared.</summary>
    public string UniqueId { get; private init; } = "";

    public string FormFactor { get; private init; } = "Desktop";

    public string Model { get; private init; } = "";

    /// <summary>A hash that distinguishes devices without revealing their names.</summary>
    public int NameHash { get; private init; }

    public string Platform { get; private init; } = "";

    /// <summary>The family of the operating system: "Windows", "Linux" or "MacOSX".</summary>
    public string OperatingSystem { get; private init; } = "";

    /// <summary>The name and version of the operating system.</summary>
    public string OperatingSystemVersion { get; private init; } = "";

    /// <summary>The system memory in megabytes.</summary>
    public int SystemMemory { get; private init; }

    public int ProcessorCount { get; private init; }

    public string GraphicsDevice { get; private init; } = "";

    public string GraphicsApi { get; private init; } = "";

    /// <summary>The graphics memory in megabytes; 0 if the driver does not report it.</summary>
    public int GraphicsMemory { get; private init; }

    public int ScreenWidth { get; private init; }

    public int ScreenHeight { get; private init; }

    internal static void Collect(string persistentFolder, GraphicsFacts graphics) => _current = new DeviceFacts
    {
        UniqueId = ReadId(Path.Combine(persistentFolder, "device.id")),
        Model = FindModel(),
        NameHash = StableHash.Of(Environment.MachineName),
        Platform = Application.Platform,
        OperatingSystem = System.OperatingSystem.IsMacOS() ? "MacOSX" : Application.Platform,
        OperatingSystemVersion = RuntimeInformation.OSDescription,
        SystemMemory = (int)(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20),
        ProcessorCount = Environment.ProcessorCount,
        GraphicsDevice = graphics.Device,
        GraphicsApi = graphics.Api,
        GraphicsMemory = graphics.MemoryMegabytes,
        ScreenWidth = graphics.ScreenWidth,
        ScreenHeight = graphics.ScreenHeight,
    };

    /// <summary>Reads the id of this device from a file, or creates it.</summary>
    private static string ReadId(string file)
    {
        if (File.Exists(file) && Guid.TryParse(File.ReadAllText(file), out var known))
            return known.ToString();
        var id = Guid.NewGuid().ToString();
        SafeFile.Write(file, Encoding.ASCII.GetBytes(id));
        return id;
    }

    private static string FindModel()
    {
        const string Product = "/sys/devices/virtual/dmi/id/product_name";
        try
        {
            return File.Exists(Product) ? File.ReadAllText(Product).Trim() : RuntimeInformation.OSArchitecture.ToString();
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            return RuntimeInformation.OSArchitecture.ToString();
        }
    }
}
