using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;

namespace WrenfoldTools.Animators;

/// <summary>Finds the few frames of a movement from which the others follow.</summary>
public static class KeyReducer
{
    /// <summary>The usual tolerance.</summary>
    public const float Tolerance = 0.0025f;

    /// <summary>One set of keys for all values, or nothing if there are none.</summary>
    /// <param name="tracks">For each value its frames, evenly spread from the first to the last moment.</param>
    /// <param name="tolerance">How far a value may depart from its frames, in its own unit.</param>
    public static IEnumerable<KeyedValues> Reduce(
        IReadOnlyList<(AnimatedValue Target, Vector4[] Frames)> tracks, float seconds, bool loops, float tolerance = Tolerance)
    {
        if (tracks.Count == 0)
            yield break;
        foreach (var (target, frames) in tracks)
        {
            if (target.IsRotation)
                Align(frames);
        }

        var last = tracks[0].Frames.Length - 1;
        var step = seconds / last;
        var slopes = tracks.Select(track => SlopesOf(track.Frames, step, loops)).ToArray();
        var kept = new SortedSet<int> { 0 };
        if (tracks.Any(static track => track.Frames.Any(value => (value - track.Frames[0]).LengthSquared() > 1e-8f)))
        {
            kept.Add(last);
            Split(0, last);
        }

        yield return new KeyedValues(
            [.. tracks.Select(static track => track.Target)],
            [.. kept.Select(frame => frame * step)],
            [.. kept.SelectMany(frame => tracks.Select(track => track.Frames[frame]))],
            [.. kept.SelectMany(frame => slopes.Select(slope => slope[frame]))]);

        void Split(int from, int to)
        {
            var worst = 0;
            var error = tolerance;
            for (var frame = from + 1; frame < to; frame++)
            {
                for (var i = 0; i < tracks.Count; i++)
                {
                    var frames = tracks[i].Frames;
                    var slope = slopes[i];
                    var drawn = MotionPath.Between(frames[from], slope[from], frames[to], slope[to], (to - from) * step, (float)(frame - from) / (to - from));
                    var off = Vector4.Distance(drawn, frames[frame]);
                    if (off > error)
                    {
                        worst = frame;
                        error = off;
                    }
                }
            }

            if (worst == 0)
                return;
            kept.Add(worst);
            Split(from, worst);
            Split(worst, to);
        }
    }

    // A rotation and its negative are the same turn: neighbours must not lie on opposite sides.
    private static void Align(Vector4[] frames)
    {
        for (var i = 1; i < frames.Length; i++)
        {
            if (Vector4.Dot(frames[i - 1], frames[i]) < 0)
                frames[i] = -frames[i];
        }
    }

    private static Vector4[] SlopesOf(Vector4[] frames, float step, bool loops)
    {
        var last = frames.Length - 1;
        var slopes = new Vector4[frames.Length];
        for (var i = 1; i < last; i++)
            slopes[i] = (frames[i + 1] - frames[i - 1]) / (2 * step);
        slopes[0] = (frames[1] - frames[0]) / step;
        slopes[last] = (frames[last] - frames[last - 1]) / step;
        if (loops)
            slopes[0] = slopes[last] = (slopes[0] + slopes[last]) / 2;
        return slopes;
    }
}
