using Client.Localisation;
using Tech.Flow;
using Tech.Pellora;

namespace Client.Permissions;

public sealed class IOSDevicePermissions : IDevicePermissions
{
    public bool PlatformRequiresMicrophonePermission => true;

    public string PlatformRequiresPermissionMessage => Strings.Permissions.Microphone.ActivityRequiresMicrophoneIOS;

    /// <summary>The system prompt; null on other platforms. Tests can replace it.</summary>
    internal static IMicrophoneAuthorisation? Authorisation { get; set; }

    public bool HasMicrophonePermission() => Authorisation is { IsAuthorised: true };

    public Transient RequestMicrophonePermission() => Authorisation?.Request().AsTransient() ?? Transient.DeletedTransient();
}
