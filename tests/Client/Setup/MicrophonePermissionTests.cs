/*
 * Runs the microphone request as a coroutine and answers its popups by clicking. What is asked
 * depends on the permissions object inside WrenfoldApp.Platform, so each test sets the platform
 * before it calls Request. A deleted coroutine means that the request is over; Answer and
 * ConfirmExplanation check that it is still waiting before they click.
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

/// <summary>Tests of the request to use the microphone, which appears when an activity needs it.</summary>
public sealed class MicrophonePermissionTests : SetupTestBase
{
    [Fact]
    public void MicrophonePermissionIsRequestedOnceIfItIsGranted()
    {
        // Both requests use this object, so the second one meets the answer given to the first.
        var permissions = new EditorDevicePermissions(BuildPlatform.iOS);
        WrenfoldApp.Platform = new TestPlatform(permissions);
        var request = Request();
        Answer(request, "OKButton");
        UntilInRealTime(() => request.IsDeleted);
        Assert.True(permissions.HasMicrophonePermission());

        var secondRequest = Request();
        // Nothing is clicked here, so a second question would leave the request waiting and fail
        // the test.
        UntilInRealTime(() => secondRequest.IsDeleted);
    }

    [Fact]
    public void MicrophonePermissionRefusalIsExplainedAtEveryRequest()
    {
        var permissions = new EditorDevicePermissions(BuildPlatform.iOS);
        WrenfoldApp.Platform = new TestPlatform(permissions);
        var request = Request();
        Answer(request, "CancelButton");
        ConfirmExplanation(request);
        UntilInRealTime(() => request.IsDeleted);
        Assert.False(permissions.HasMicrophonePermission());

        var secondRequest = Request();
        // There is no Answer before this: after a refusal the request goes straight to the
        // explanation.
        ConfirmExplanation(secondRequest);
        UntilInRealTime(() => secondRequest.IsDeleted);
    }

    [Fact]
    public void MicrophonePermissionIsNotRequestedWhereNoneIsNeeded()
    {
        WrenfoldApp.Platform = new TestPlatform(new EditorDevicePermissions(BuildPlatform.Windows));
        // No frame runs between the start and this check, so the request has to finish in its
        // first step.
        Assert.True(Request().IsDeleted);
        WrenfoldApp.Platform = new TestPlatform(new Window_S_DevicePermissions());
        Assert.True(Request().IsDeleted);
    }

    private static Coroutine Request() => new(static () => MicrophonePermissions.RequestPermission(false, true));

    private void Answer(Transient request, string button)
    {
        UntilInRealTime(() => Visible<UiButton>(button) != null);
        Assert.False(request.IsDeleted);
        Click(button);
    }

    private void ConfirmExplanation(Transient request)
    {
        // The text is compared, not just the object's name, to be sure that this is the
        // explanation. It is the iOS wording because the tests that get here simulate that
        // platform.
        UntilInRealTime(() => Visible<TeacherDashboardText>("Message")?.Text == Strings.Permissions.Microphone.ActivityRequiresMicrophoneIOS);
        Assert.False(request.IsDeleted);
        Click("Button");
    }

    /// <summary>
    /// Serves as configuration and as its own factory, and hands out the given permissions. The
    /// other services throw, so a request that began to use one of them would fail instead of
    /// running on a silent default.
    /// </summary>
    private sealed class TestPlatform(IDevicePermissions permissions) : PlatformConfiguration, IPlatformFactory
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
