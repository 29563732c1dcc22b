/*
 * Checks that a horizontal progress bar filled to 4 of 10 reports the matching fraction and writes
 * both numbers into its text.
 */
using System.Linq;
using System.Numerics;
using Client.Physicals;
using GameEngine;
using Tests.Support;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.Actors;

public sealed class ProgressBarTests : EndToEndTestBase
{
    [Fact]
    public void ProgressBarShowsItsValue()
    {
        World.EnterOpenGround();
        var bar = World.Spawn(new ProgressBar(Here, "Looks/ProgressBar", displayText: true, isVertical: false), Vector3.Zero);
        bar.SetMaxFill(10);
        // No frame is stepped after this call, so the fill must be 4 / 10 = 0.4 at once.
        bar.UpdateFillImmediate(4);
        Assert.Equal(0.4f, bar.FillPercentage, 0.001f);
        Assert.Equal("4/10", bar.SceneObject.GetBelow<UiText>().Single().Text);
    }
}
