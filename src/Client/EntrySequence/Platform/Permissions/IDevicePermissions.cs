using Tech.Flow;

namespace Client.Permissions;

/// <summary>Whether the program may listen.</summary>
public interface IDevicePermissions
{
    /// <summary>Whether the device asks its user before a recording.</summary>
    bool PlatformRequiresMicrophonePermission { get; }

    /// <summary>What to tell users when the program may not listen.</summary>
    string PlatformRequiresPermissionMessage { get; }

    bool HasMicrophonePermission();

    /// <summary>Asks the user.</summary>
    /// <returns>What ends with the answer.</returns>
    Transient RequestMicrophonePermission();
}
