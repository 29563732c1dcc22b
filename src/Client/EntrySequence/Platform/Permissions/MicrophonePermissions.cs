using System.Collections;
using Client.Screens.Common;
using Tech.Engine;
using Tech.Flow;

namespace Client.Permissions;

/// <summary>Requests microphone permission before an activity that needs it, or says that a microphone is missing.</summary>
public static class MicrophonePermissions
{
    /// <param name="showCustomPopupFirst">Has no effect.</param>
    /// <param name="accessRequiredImmediately">Whether to tell a user who still cannot record why the activity does not start.</param>
    public static IEnumerator RequestPermission(bool showCustomPopupFirst, bool accessRequiredImmediately)
    {
        var permissions = WrenfoldApp.Platform.Factory.GetDevicePermissions();
        if (permissions.HasMicrophonePermission())
            yield break;
        if (permissions.PlatformRequiresMicrophonePermission)
            yield return permissions.RequestMicrophonePermission();
        if (accessRequiredImmediately && !permissions.HasMicrophonePermission())
            yield return ShowExplanation(permissions.PlatformRequiresPermissionMessage);
    }

    private static Transient ShowExplanation(string message)
    {
        var popup = GenericPopup.Show("", message);
        if (popup is GenericScreen<GenericPopupGame> screen)
            screen.Instantiated += () => screen.Physical.ExplainToChild(screen.Physical.Layout.MicrophoneSceneObject);
        return popup;
    }
}
