/*
 * Plays the microphone request through for both answers, and makes a second request after each.
 * The permissions object in WrenfoldApp.Platform carries the answer from the first request to the
 * second, so it is created once per test case. Explained confirms the message that follows a
 * refusal, and a deleted coroutine marks the end of a request.
 */
using System;
using Client;
using Client.EntrySequence.Platform.AudioRouter;
using Client.EntrySequence.Platform.CommandLineArgProcessor;
using Client.EntrySequence.Platform.Configurations;
using Client.EntrySequence.Platform.Factories;
using Client.EntrySequence.Platform.LowMemoryWarner;
using Client.EntrySequence.Platform.ProductNameAssigner;
using Client.EntrySequence.Platform.ResolutionSetter;
using Client.Localisation;
using Client.Permissions;
using GameEngine;
using Tech.Flow;
using Velmont.Wrenfold.Shared.Build;
using Xunit;

namespace Tests.Setup;

/// <summary>What a child sees who taps an activity that wants to listen.</summary>
public sealed class MicrophoneQuestionTests : SetupTest
{
    [Theory]
    [InlineData("OKButton", true)]
    [InlineData("CancelButton", false)]
    public void AnAnswerIsAskedForOnceAndARefusalExplained(string answer, bool isAllowed)
    {
        var permissions = new EditorDevicePermissions(BuildPlatform.iOS);
        WrenfoldApp.Platform = new Device(permissions);
        var request = Request();
        Until(() => Visible<UiButton>(answer) != null);
        Assert.False(request.IsDeleted);
        Click(answer);
        // Checked right after the click, while a refused request still has its explanation to
        // show: the answer counts before the request ends.
        Assert.Equal(isAllowed, permissions.HasMicrophonePermission());
        if (!isAllowed)
            Explained(request);
        Until(() => request.IsDeleted);

        // The next tap finds the answer of the first.
        request = Request();
        // No question is answered this time. A granted request has to end by itself, and a refused
        // one has to show the explanation again.
        if (!isAllowed)
            Explained(request);
        Until(() => request.IsDeleted);
    }

    [Fact]
    public void NothingIsAskedWhereNobodyHasToAllowIt()
    {
        WrenfoldApp.Platform = new Device(new EditorDevicePermissions(BuildPlatform.Windows));
        // Checked without running a frame, so the request must end as soon as it starts.
        Assert.True(Request().IsDeleted);
        WrenfoldApp.Platform = new Device(new Window_S_DevicePermissions());
        Assert.True(Request().IsDeleted);
    }

    private static Coroutine Request() => new(static () => MicrophonePermissions.RequestPermission(false, true));

    private void Explained(Transient request)
    {
        Until(() => Visible<TeacherDashboardText>("Message")?.Text == Strings.Permissions.Microphone.ActivityRequiresMicrophoneIOS);
        // The request must wait for the explanation to be confirmed, not end while it is still on
        // the screen.
        Assert.False(request.IsDeleted);
        Click("Button");
    }

    /// <summary>
    /// Acts as both the platform configuration and its factory, so that one object can replace the
    /// platform. Just the permissions are provided; the request would fail on asking for another
    /// service.
    /// </summary>
    private sealed class Device(IDevicePermissions permissions) : PlatformConfiguration, IPlatformFactory
    {
        public override bool ForceCheckBranchName => false;

        public override IPlatformFactory Factory => this;

        public IDevicePermissions GetDevicePermissions() => permissions;

        public ILowMemoryWarner GetMemoryWarner() => throw new NotSupportedException();

        public IResolutionSetter GetResolutionSetter() => throw new NotSupportedException();

        public ICommandLineArgProcessor GetCommandLineArgProcessor() => throw new NotSupportedException();

        public IAudioRouter GetAudioRouter() => throw new NotSupportedException();

        public IProductNameAssigner GetProductNameAssigner() => throw new NotSupportedException();
    }
}
