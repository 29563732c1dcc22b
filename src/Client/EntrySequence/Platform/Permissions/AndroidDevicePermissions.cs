using Client.Localisation;
using GameEngine;
using Tech.Engine;
using Tech.Engine.Java;
using Tech.Flow;

namespace Client.Permissions;

/// <summary>Android permissions: the user must allow recording.</summary>
public sealed class AndroidDevicePermissions : IDevicePermissions
{
    private const string RecordingPermission = "android.permission.RECORD_AUDIO";
    private const string AnswerInterface = JavaMachine.PlayerClass + "$PermissionAnswer";

    /// <summary>Android's answer for a permission that the user has granted.</summary>
    private const int Granted = 0;

    public bool PlatformRequiresMicrophonePermission => true;

    public string PlatformRequiresPermissionMessage => Strings.Permissions.Microphone.ActivityRequiresMicrophonePC;

    public bool HasMicrophonePermission()
    {
        using var activity = JavaMachine.CurrentActivity();
        return activity.Call<int>("checkSelfPermission", RecordingPermission) == Granted;
    }

    public Transient RequestMicrophonePermission()
    {
        if (Application.IsEditor)
            return EditorDevicePermissions.Ask("Pretend this is the android popup", "Don't Allow");
        var answered = new Transient("transient");
        // The system dialog takes the focus. After a permanent refusal no dialog appears, and only the callback arrives.
        EngineMessagesProxy.Instance.ApplicationFocusChanged += EndWithFocus;
        answered.Deleted += _ => EngineMessagesProxy.Instance.ApplicationFocusChanged -= EndWithFocus;
        using var activity = JavaMachine.CurrentActivity();
        using var answer = JavaMachine.Required.Implement(AnswerInterface, (_, _) => MainThread.Post(answered.Delete));
        activity.Call("askPermission", RecordingPermission, answer);
        return answered;

        void EndWithFocus(bool isFocused)
        {
            if (isFocused)
                answered.Delete();
        }
    }
}
