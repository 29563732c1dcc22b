namespace Velmont.Wrenfold.API.Models.Shared;

/// <summary>One entry of the program's log as it is sent to the backend.</summary>
public sealed class ClientLog
{
    public bool IsError { get; set; }

    public string? Message { get; set; }

    public string? StackTrace { get; set; }

    public string? DeviceUniqueId { get; set; }

    /// <summary>The version number of the build, not the build ID of its manifest.</summary>
    public string? BuildId { get; set; }

    public string? UserId { get; set; }

    public override string ToString() => $"{Message} | Device: {DeviceUniqueId} | Build: {BuildId}";
}
