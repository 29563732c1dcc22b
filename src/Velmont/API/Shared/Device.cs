namespace Velmont.Wrenfold.API.Models.Shared;

/// <summary>What the backend may know of a device when an account takes part in the survey.</summary>
public sealed class Device
{
    public string? UniqueId { get; set; }

    public string? Formfactor { get; set; }

    public string? Model { get; set; }

    /// <summary>Stands for the name of the device, which is never sent.</summary>
    public int NameHash { get; set; }

    public string? EnginePlatform { get; set; }

    public string? OperatingSystem { get; set; }

    public string? OperatingSystemVersion { get; set; }

    /// <summary>In megabytes.</summary>
    public int SystemMemory { get; set; }

    public int ProcessorCount { get; set; }

    public string? GraphicsDevice { get; set; }

    public string? GraphicsAPI { get; set; }

    /// <summary>In megabytes.</summary>
    public int GraphicsMemory { get; set; }

    public int ScreenWidth { get; set; }

    public int ScreenHeight { get; set; }
}
