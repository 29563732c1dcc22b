using Tech.Flow;

namespace Client.Permissions;

/// <summary>Checks and requests permission to use the microphone.</summary>
public interface IDevicePermissions
{
    /// <summary>Whether the platform requires the user's permission to record.</summary>
    bool PlatformRequiresMicrophonePermission { get; }

    /// <summary>The message to show when microphone access is denied.</summary>
    string PlatformRequiresPermissionMessage { get; }

    bool HasMicrophonePermission();

    /// <summary>Asks the user for microphone access.</summary>
    /// <returns>A transient that ends when the user has answered.</returns>
    Transient RequestMicrophonePermission();
}
