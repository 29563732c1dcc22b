/*
 * Simulates mouse presses and records in every frame what the input reports. The service's Tick
 * writes one entry per frame, so the list shows the press, its length and the return to the real
 * pointer.
 */
using System.Collections.Generic;
using System.Numerics;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tests.Support;
using Xunit;

namespace Tests.Scopes;

public sealed class VelmontInputTests : HostTestBase
{
    [Fact]
    public void VelmontInputReportsThePlaceAndLengthOfASimulatedPress()
    {
        VelmontInput.Initialize();
        var states = new List<string>();
        new Service().Tick += () => states.Add(
            (VelmontInput.GetMouseButtonDown(0) ? "down " : "") + (VelmontInput.GetMouseButton(0) ? "held " : "") + VelmontInput.mousePosition.X);
        InputFeed.Move(new Vector2(7, 7));
        Frames();

        VelmontInput.SetMouseInput(0, new Vector2(100, 50), 250, mouseJitterEnabled: false);
        // Comes while the press at 100 is pending, so it is dropped.
        VelmontInput.SetMouseInput(0, new Vector2(200, 50), 250, mouseJitterEnabled: false);
        Frames(2, 0.1f);
        // Of the two presses above only the first counts, and its end must not end this one.
        VelmontInput.SetMouseInput(0, new Vector2(300, 50), 250, mouseJitterEnabled: false);
        Frames(4, 0.1f);

        // At 0.1 seconds a frame, a press of 250 milliseconds covers three frames, as the three
        // entries at 300 show. The first press is replaced after two, and then the real pointer at
        // 7 returns.
        Assert.Equal(["7", "down held 100", "held 100", "down held 300", "held 300", "held 300", "7"], states);
    }
}
