using System;
using System.Collections.Generic;
using System.Numerics;
using GameEngine;

namespace Client.Activities.Common;

/// <summary>A picture that moves to a song or a story. Its place depends only on the timeline's position, so it pauses and jumps with the timeline.</summary>
public sealed class Puppet : ScriptComponent
{
    /// <summary>The stops of the puppet's path. The first is its starting place.</summary>
    /// <remarks>
    /// Each stop lists the bar in which the puppet sets off for it, its x, y and size, and the number of bars that the way there takes. The first stop
    /// lacks the last number.
    /// </remarks>
    public List<float[]> Stops = [];

    /// <summary>The number of bars after which the path begins again; 0 for never.</summary>
    public float Every;

    /// <summary>The number of bars by which the puppet is ahead of its stops.</summary>
    public float Ahead;

    /// <summary>The height of the leap on the way to a stop. Straight up or down, the puppet does not leap.</summary>
    public float Leap;

    /// <summary>The height of the constant bouncing.</summary>
    public float Bounce;

    /// <summary>The angle of the constant rocking to either side, in degrees.</summary>
    public float Rock;

    /// <summary>The number of bounces in each bar.</summary>
    public float Beats = 2;

    /// <summary>The constant rotation, in degrees per bar.</summary>
    public float Spin;

    /// <summary>Whether the picture faces left, and therefore has to be mirrored on a way to the right.</summary>
    public bool LooksLeft;

    /// <summary>The smallest scale of a puppet. A transform can't be inverted at scale 0.</summary>
    private const float SmallestSize = 0.0001f;

    /// <summary>The sideways distance from which a puppet turns towards its goal and leaps.</summary>
    private const float SmallestStep = 0.01f;

    private PuppetStage _stage = null!;

    // In Begin, the puppet would be seen in the middle of the stage for one frame.
    protected override void Wake()
    {
        _stage = GetAbove<PuppetStage>()!;
        Show(_stage.Bar);
    }

    protected override void EachFrame() => Show(_stage.Bar);

    /// <summary>The x and y of a stop, with its size as z.</summary>
    private static Vector3 PlaceOf(float[] stop) => new(stop[1], stop[2], stop[3]);

    private void Show(float bar)
    {
        bar += Ahead;
        var (place, goesRight) = Travel(Every > 0 ? bar % Every : bar);
        var swing = MathF.Sin(bar * Beats * MathF.PI);
        var size = MathF.Max(place.Z, SmallestSize);
        Transform.LocalPosition = new Vector3(place.X, place.Y + Bounce * MathF.Abs(swing), Transform.LocalPosition.Z);
        Transform.LocalRotation = Rotations.FromEuler(0, 0, Rock * swing + Spin * bar);
        Transform.LocalScale = new Vector3(LooksLeft && goesRight ? -size : size, size, size);
    }

    private (Vector3 Place, bool GoesRight) Travel(float bar)
    {
        var place = PlaceOf(Stops[0]);
        var goesRight = false;
        for (var i = 1; i < Stops.Count && Stops[i][0] <= bar; i++)
        {
            var goal = PlaceOf(Stops[i]);
            var startBar = Stops[i][0];
            var duration = Stops[i][4];
            var share = duration > 0 ? MathF.Min(1, (bar - startBar) / duration) : 1;
            var from = place;
            place = Vector3.Lerp(from, goal, Smoothing.EaseInOut(share));
            if (MathF.Abs(goal.X - from.X) < SmallestStep)
                continue;
            goesRight = goal.X > from.X;

            // The parabola reaches the height of the leap halfway.
            place.Y += Leap * 4 * share * (1 - share);
        }

        return (place, goesRight);
    }
}
