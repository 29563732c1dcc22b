using Client.Localisation;
using Tech.Flow;
using Tech.Pellora;

namespace Client.Permissions;

/// <summary>iOS permissions: the user must allow recording.</summary>
public sealed class IOSDevicePermissions : IDevicePermissions
{
    public bool PlatformRequiresMicrophonePermission => true;

    public string PlatformRequiresPermissionMessage => Strings.Permissions.Microphone.ActivityRequiresMicrophoneIOS;

    /// <summary>The device's permission prompt. A host for Apple devices would set it, as <c>JavaMachine</c> describes; there is none at present.</summary>
    internal static IMicrophoneAuthorisation? Authorisation { get; set; }

    public bool HasMicrophonePermission() => Authorisation is { IsAuthorised: true };

    public Transient RequestMicrophonePermission() => Authorisation?.Request().AsTransient() ?? Transient.DeletedTransient();
}
