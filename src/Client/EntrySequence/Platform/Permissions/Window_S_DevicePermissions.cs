/*
 * Answers microphone permission questions on desktop from the engine's device list alone, so no
 * prompt is involved.
 */
using GameEngine;
using Tech.Flow;

namespace Client.Permissions;

/// <summary>Desktop permissions: any connected microphone may be used without asking.</summary>
public sealed class Window_S_DevicePermissions : IDevicePermissions
{
    public bool PlatformRequiresMicrophonePermission => false;

    public string PlatformRequiresPermissionMessage => Localisation.Strings.Permissions.Microphone.ActivityRequiresMicrophonePC;

    /// <summary>
    /// Only the first entry counts: an empty list, or a first name that is empty, gives false.
    /// </summary>
    public bool HasMicrophonePermission() => Microphone.Devices is [{ Length: > 0 }, ..];

    public Transient RequestMicrophonePermission() => Transient.DeletedTransient();
}
