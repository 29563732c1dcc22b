using System;
using System.Collections.Generic;
using System.Numerics;
using GameEngine;

namespace Client.Activities.Common;

/// <summary>A picture that acts along with a song or a story. Where it is depends on the time alone, so it pauses and jumps with the timeline.</summary>
public sealed class Puppet : ScriptComponent
{
    /// <summary>Each is the bar at which it sets off, then x, y and size, and how many bars the way takes. The first is where it starts.</summary>
    public List<float[]> Stops = [];

    /// <summary>After so many bars the stops begin again; 0 for never.</summary>
    public float Every;

    /// <summary>By how many bars it is ahead of its stops.</summary>
    public float Ahead;

    /// <summary>How high it leaps on each way.</summary>
    public float Leap;

    /// <summary>How high it bounces, all the time.</summary>
    public float Bounce;

    /// <summary>By how many degrees it rocks.</summary>
    public float Rock;

    /// <summary>Bounces and swings to a bar.</summary>
    public float Beats = 2;

    /// <summary>Degrees to a bar.</summary>
    public float Spin;

    /// <summary>Whether the picture looks to the left, and has to turn round for a way to the right.</summary>
    public bool LooksLeft;

    private PuppetStage _stage = null!;

    protected override void Begin()
    {
        for (var above = Transform; _stage == null; above = above.Parent!)
            _stage = above.Get<PuppetStage>()!;
        Show(_stage.Bar);
    }

    protected override void EachFrame() => Show(_stage.Bar);

    private static Vector3 PlaceOf(float[] stop) => new(stop[1], stop[2], stop[3]);

    private void Show(float bar)
    {
        bar += Ahead;
        var (place, goesRight) = Travel(Every > 0 ? bar % Every : bar);
        var swing = MathF.Sin(bar * Beats * MathF.PI);
        var size = MathF.Max(place.Z, 0.0001f);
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
            var bars = Stops[i][4];
            var share = bars > 0 ? MathF.Min(1, (bar - Stops[i][0]) / bars) : 1;
            var from = place;
            place = Vector3.Lerp(from, goal, share * share * (3 - 2 * share));
            if (MathF.Abs(goal.X - from.X) < 0.01f)
                continue;
            goesRight = goal.X > from.X;
            place.Y += Leap * 4 * share * (1 - share);
        }

        return (place, goesRight);
    }
}
