/*
 * Checks when a microphone permission request counts as finished on Android and iOS. The request
 * returns a Transient, whose deletion is the signal that the waiting is over. On Android, a fake
 * Java machine answers from the _permission field, and the end comes from regained focus or from
 * the listener. On iOS, the end follows a task that the test completes by hand.
 */
using System.Threading.Tasks;
using Client.Permissions;
using Tech.Engine.Java;
using Tech.Flow;
using Tests.Support;
using Xunit;

namespace Tests.Speech;

public sealed class MicrophonePermissionTests : HostTestBase
{
    private const int Granted = 0;
    private const int Denied = -1;

    private int _permission = Denied;

    [Fact]
    public void AndroidMicrophoneRequestEndsWhenItsDialogReturnsTheFocus()
    {
        // The lambda in FakeJava reads _permission at each call, so granting it here, after the
        // request, changes what the next check returns.
        var (_, permissions, wait) = RequestOnAndroid();
        _permission = Granted;
        Host.Scripts.CallFocused(false);
        Assert.False(wait.IsDeleted);
        Host.Scripts.CallFocused(true);
        Assert.True(wait.IsDeleted);
        Assert.True(permissions.HasMicrophonePermission());
    }

    [Fact]
    public void AndroidMicrophoneRequestEndsWithAnAnswerWithoutADialog()
    {
        // No focus event comes before the assertions, so the listener alone must end the wait.
        // _permission is still Denied, which shows that a refusal ends it too.
        var (device, permissions, wait) = RequestOnAndroid();
        device.Listener!("answered", []);
        Frames(1);
        Assert.True(wait.IsDeleted);
        Assert.False(permissions.HasMicrophonePermission());
        // A later change of the focus does no harm.
        Host.Scripts.CallFocused(true);
    }

    [Fact]
    public void IOSMicrophoneRequestEndsWithTheAnswer()
    {
        var authorisation = new PendingAuthorisation();
        IOSDevicePermissions.Authorisation = authorisation;
        var permissions = new IOSDevicePermissions();
        var wait = permissions.RequestMicrophonePermission();
        Frames(2);
        Assert.False(wait.IsDeleted);
        authorisation.Answered.SetResult();
        Frames(2);
        Assert.True(wait.IsDeleted);
        Assert.True(permissions.HasMicrophonePermission());
    }

    private (FakeJava Device, AndroidDevicePermissions Permissions, Transient Wait) RequestOnAndroid()
    {
        var device = new FakeJava(name => name == "checkSelfPermission" ? _permission : null);
        JavaMachine.Current = device;
        var permissions = new AndroidDevicePermissions();
        Assert.False(permissions.HasMicrophonePermission());
        Assert.Equal("checkSelfPermission android.permission.RECORD_AUDIO", device.Calls[^1]);
        var wait = permissions.RequestMicrophonePermission();
        // The frames give the request time to reach Java and show that the mere passing of time
        // does not end it.
        Frames(3);
        Assert.StartsWith("askPermission android.permission.RECORD_AUDIO ", device.Calls[^1]);
        Assert.False(wait.IsDeleted);
        return (device, permissions, wait);
    }

    private sealed class PendingAuthorisation : IMicrophoneAuthorisation
    {
        public TaskCompletionSource Answered { get; } = new();

        /// <summary>
        /// One task drives both the answer and the permission, so completing it ends the request
        /// and grants access together.
        /// </summary>
        public bool IsAuthorised => Answered.Task.IsCompleted;

        public Task Request() => Answered.Task;
    }
}
