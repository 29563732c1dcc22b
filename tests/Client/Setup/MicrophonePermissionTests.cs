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
    [Theory]
    [InlineData("OKButton", true)]
    [InlineData("CancelButton", false)]
    public void MicrophonePermissionIsRequestedOnceAndARefusalExplained(string answer, bool isAllowed)
    {
        var permissions = new EditorDevicePermissions(BuildPlatform.iOS);
        WrenfoldApp.Platform = new TestPlatform(permissions);
        var request = Request();
        Until(() => Visible<UiButton>(answer) != null);
        Assert.False(request.IsDeleted);
        Click(answer);
        Assert.Equal(isAllowed, permissions.HasMicrophonePermission());
        if (!isAllowed)
            ConfirmExplanation(request);
        Until(() => request.IsDeleted);

        // A second request uses the stored answer.
        request = Request();
        if (!isAllowed)
            ConfirmExplanation(request);
        Until(() => request.IsDeleted);
    }

    [Fact]
    public void MicrophonePermissionIsNotRequestedWhereNoneIsNeeded()
    {
        WrenfoldApp.Platform = new TestPlatform(new EditorDevicePermissions(BuildPlatform.Windows));
        Assert.True(Request().IsDeleted);
        WrenfoldApp.Platform = new TestPlatform(new Window_S_DevicePermissions());
        Assert.True(Request().IsDeleted);
    }

    private static Coroutine Request() => new(static () => MicrophonePermissions.RequestPermission(false, true));

    private void ConfirmExplanation(Transient request)
    {
        Until(() => Visible<TeacherDashboardText>("Message")?.Text == Strings.Permissions.Microphone.ActivityRequiresMicrophoneIOS);
        Assert.False(request.IsDeleted);
        Click("Button");
    }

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
