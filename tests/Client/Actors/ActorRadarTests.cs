/*
 * Moves a player towards and away from a radar and checks the order of the events it raises.
 * Handlers append to one list, and they are attached before Start so that no crossing is missed.
 */
using System.Collections.Generic;
using System.Numerics;
using Client.Physicals;
using Client.Physicals.ActorActivities;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Actors;

public sealed class ActorRadarTests : HostTestBase
{
    private const float InnerRange = 1;
    private const float OuterRange = 3;

    [Fact]
    public void ActorRadarReportsEachCrossingOfARangeOnce()
    {
        var scope = new EmptyScope();
        var player = new PhysicalGeneric(scope, new SceneObject("player"), preserve: false) { Position = new Vector3(OuterRange + 1, 0, 0) };
        var radar = new ActorRadar(new PhysicalGeneric(scope, new SceneObject("friend"), preserve: false), player, InnerRange, OuterRange);
        var events = new List<string>();
        radar.EnteredInnerRange += () => events.Add("inner");
        radar.EnteredOuterRange += () => events.Add("outer");
        radar.ExitedOuterRange += justExited =>
        {
            if (justExited)
                events.Add("left");
        };
        radar.Start();

        // Starting from 4, the distance 3 raises "outer", 1 raises "inner", 2 raises "outer" again
        // and 3.1 raises "left". Both limits therefore count as inside their range.
        foreach (var distance in (float[])[OuterRange, InnerRange, 2, OuterRange + 0.1f])
        {
            player.Position = new Vector3(distance, 0, 0);
            Frames(3);
        }

        Assert.Equal(["outer", "inner", "outer", "left"], events);
    }
}
