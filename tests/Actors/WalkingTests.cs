/*
 * Starts the world edition, taps the ground beside the child and waits for the run to end.
 */
using System.Numerics;
using Client.Physicals;
using Client.Screens;
using Tech.Engine;
using Tests.Support;
using Velmont.Wrenfold.Shared.Build;
using Xunit;

namespace Tests.Actors;

public sealed class WalkingTests : PlayedProgram
{
    private static Player Child => GameWorldRuntime.Player;

    [Fact]
    public void TheChildRunsToWhereTheGroundIsTapped()
    {
        StartAndEnter(Product.WrenfoldWorld);
        Wait(1);
        Shot("start");
        // The offset is about 2.24 long (the root of 4 + 1), so a child that stands still fails
        // the tolerance of 0.3.
        var goal = Child.Position + new Vector3(2, 0, 1);
        Tap(PlaceOf(goal));
        Wait(0.3f);
        Shot("running");
        Until(() => !Child.IsMoving, 5);
        Assert.InRange(Child.Position.Distance2D(goal), 0, 0.3f);
    }
}
