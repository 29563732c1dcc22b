using System.Collections;
using Client.Screens.Common;

namespace Client.Permissions;

/// <summary>Requests microphone permission before an activity that needs it.</summary>
public static class MicrophonePermissions
{
    /// <param name="showCustomPopupFirst">Has no effect.</param>
    /// <param name="accessRequiredImmediately">Whether to tell a user who refuses why they cannot continue.</param>
    public static IEnumerator RequestPermission(bool showCustomPopupFirst, bool accessRequiredImmediately)
    {
        var permissions = WrenfoldApp.Platform.Factory.GetDevicePermissions();
        if (permissions.HasMicrophonePermission() || !permissions.PlatformRequiresMicrophonePermission)
            yield break;
        yield return permissions.RequestMicrophonePermission();
        if (accessRequiredImmediately && !permissions.HasMicrophonePermission())
            yield return GenericPopup.Show("", permissions.PlatformRequiresPermissionMessage);
    }
}
