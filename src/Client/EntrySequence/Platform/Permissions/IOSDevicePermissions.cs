using Client.Localisation;
using Tech.Flow;
using Tech.Pellora;

namespace Client.Permissions;

/// <summary>iOS permissions: the user must allow recording.</summary>
public sealed class IOSDevicePermissions : IDevicePermissions
{
    public bool PlatformRequiresMicrophonePermission => true;

    public string PlatformRequiresPermissionMessage => Strings.Permissions.Microphone.ActivityRequiresMicrophoneIOS;

    /// <summary>The permission prompt that an iOS host provides; null on other platforms.</summary>
    internal static IMicrophoneAuthorisation? Authorisation { get; set; }

    public bool HasMicrophonePermission() => Authorisation is { IsAuthorised: true };

    public Transient RequestMicrophonePermission() => Authorisation?.Request().AsTransient() ?? Transient.DeletedTransient();
}
