namespace Velmont.Wrenfold.API.Models.Shared;

/// <summary>The device details that are sent to the backend for the device survey.</summary>
public sealed class Device
{
    public string? UniqueId { get; set; }

    public string? Formfactor { get; set; }

    public string? Model { get; set; }

    /// <summary>A hash of the device's name; the name itself is never sent.</summary>
    public int NameHash { get; set; }

    public string? EnginePlatform { get; set; }

    public string? OperatingSystem { get; set; }

    public string? OperatingSystemVersion { get; set; }

    /// <summary>The system memory in megabytes.</summary>
    public int SystemMemory { get; set; }

    public int ProcessorCount { get; set; }

    public string? GraphicsDevice { get; set; }

    public string? GraphicsAPI { get; set; }

    /// <summary>The graphics memory in megabytes.</summary>
    public int GraphicsMemory { get; set; }

    public int ScreenWidth { get; set; }

    public int ScreenHeight { get; set; }
}
