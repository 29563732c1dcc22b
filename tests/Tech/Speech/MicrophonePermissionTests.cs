using System;
using System.Threading.Tasks;
using Client.Permissions;
using Tech.Engine.Java;
using Tech.Flow;
using Tests.Support;
using Xunit;

namespace Tests.Speech;

public sealed class MicrophonePermissionTests : HostTestBase
{
    [Fact]
    public void AndroidMicrophoneRequestEndsWhenItsDialogReturnsTheFocus()
    {
        var (device, permissions, wait) = RequestOnAndroid();
        device.IsGranted = true;
        Host.Scripts.CallFocused(false);
        Assert.False(wait.IsDeleted);
        Host.Scripts.CallFocused(true);
        Assert.True(wait.IsDeleted);
        Assert.True(permissions.HasMicrophonePermission());
    }

    [Fact]
    public void AndroidMicrophoneRequestEndsWithAnAnswerWithoutADialog()
    {
        var (device, permissions, wait) = RequestOnAndroid();
        device.Answer!("answered", []);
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

    private (Device Device, AndroidDevicePermissions Permissions, Transient Wait) RequestOnAndroid()
    {
        var device = new Device();
        JavaMachine.Current = device;
        var permissions = new AndroidDevicePermissions();
        Assert.False(permissions.HasMicrophonePermission());
        var wait = permissions.RequestMicrophonePermission();
        Frames(3);
        Assert.False(wait.IsDeleted);
        return (device, permissions, wait);
    }

    private sealed class PendingAuthorisation : IMicrophoneAuthorisation
    {
        public TaskCompletionSource Answered { get; } = new();

        public bool IsAuthorised => Answered.Task.IsCompleted;

        public Task Request() => Answered.Task;
    }

    /// <summary>An Android device that asks for the microphone permission. One object stands for all Java classes and objects.</summary>
    private sealed class Device : IJava, IJavaObject
    {
        public bool IsGranted { get; set; }

        public Action<string, IJavaObject?[]>? Answer { get; private set; }

        public IJavaObject? Class(string name) => this;

        public IJavaObject New(string className, params object?[] arguments) => this;

        public IJavaObject Implement(string interfaceName, Action<string, IJavaObject?[]> called)
        {
            Answer = called;
            return this;
        }

        public T Get<T>(string field) => (T)(object)this;

        public void Set<T>(string field, T value)
        {
        }

        public T Call<T>(string method, params object?[] arguments)
        {
            Assert.Equal("checkSelfPermission", method);
            Assert.Equal("android.permission.RECORD_AUDIO", arguments[0]);
            return (T)(object)(IsGranted ? 0 : -1);
        }

        public void Call(string method, params object?[] arguments) => Assert.Equal("askPermission", method);

        public void Dispose()
        {
        }
    }
}
