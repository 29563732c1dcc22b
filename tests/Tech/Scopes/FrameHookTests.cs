/*
 * Pins down the order of work within a frame and that only one EngineMessagesProxy can exist. The
 * handlers write to one shared list, so the list shows who was called when.
 */
using System;
using System.Collections.Generic;
using Client.EntrySequence;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tests.Support;
using Xunit;

namespace Tests.Scopes;

public sealed class FrameHookTests : HostTestBase
{
    [Fact]
    public void FrameReportsTheScreenSizeThenStepsServicesThenCallsLaterHandlers()
    {
        var calls = new List<string>();
        ScreenSizeChangeChecker.Instance!.OnScreenSizeChanged += () => calls.Add($"size {Window.Width}");
        new Service().Tick += () => calls.Add($"service {Transient.DeltaTimeMS}");
        EngineMessagesProxy.Instance.OnLateUpdate += () => calls.Add("late");
        EngineMessagesProxy.Instance.OnUpdate += () => calls.Add("later handler");

        Frames(1, 0.25f);
        Window.Resize(800, 600);
        Frames(2, 0.5f);

        // The size is reported in the first frame and in the one after the resize, but not in the
        // third. A frame of 0.25 s reaches services as 250 ms.
        Assert.Equal(
            [
                "size 1152", "service 250", "later handler", "late",
                "size 800", "service 500", "later handler", "late",
                "service 500", "later handler", "late",
            ],
            calls);
    }

    [Fact]
    public void EngineMessagesProxyExistsOnlyOnce()
    {
        var proxy = EngineMessagesProxy.Instance;
        Assert.Contains("already been initialised", Assert.ThrowsAny<Exception>(EngineMessagesProxy.Initialise).Message);
        // A second proxy component does not survive being added.
        Assert.False(new SceneObject().Add<EngineMessagesProxy>().Exists());
        Assert.Same(proxy, EngineMessagesProxy.Instance);
    }
}
