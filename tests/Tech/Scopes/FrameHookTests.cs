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
    public void InEachFrameTheScreensSizeComesFirstThenServicesThenWhoeverCameLater()
    {
        var seen = new List<string>();
        ScreenSizeChangeChecker.Instance!.OnScreenSizeChanged += () => seen.Add($"size {Window.Width}");
        new Service().Tick += () => seen.Add($"service {Transient.DeltaTimeMS}");
        EngineMessagesProxy.Instance.OnLateUpdate += () => seen.Add("late");
        EngineMessagesProxy.Instance.OnUpdate += () => seen.Add("later handler");

        Frames(1, 0.25f);
        Window.Resize(800, 600);
        Frames(2, 0.5f);

        Assert.Equal(
            [
                "size 1152", "service 250", "later handler", "late",
                "size 800", "service 500", "later handler", "late",
                "service 500", "later handler", "late",
            ],
            seen);
    }

    [Fact]
    public void ThereIsOneProxyAndASecondOneGoesAway()
    {
        var proxy = EngineMessagesProxy.Instance;
        Assert.Contains("already been initialised", Assert.ThrowsAny<Exception>(EngineMessagesProxy.Initialise).Message);
        Assert.False(new SceneObject().Add<EngineMessagesProxy>().Exists());
        Assert.Same(proxy, EngineMessagesProxy.Instance);
    }
}
