using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;

namespace WrenfoldTools.Animators;

/// <summary>Reduces sampled animation to the few keyframes from which all other frames can be interpolated.</summary>
public static class KeyReducer
{
    public const float DefaultTolerance = 0.0025f;

    /// <summary>Finds one set of key times for all values; returns nothing if there are no values.</summary>
    /// <param name="tracks">The frames of each value, evenly spaced from the start to the end of the clip.</param>
    /// <param name="tolerance">The greatest difference between an interpolated value and its frame, in the value's unit.</param>
    public static IEnumerable<KeyedValues> Reduce(
        IReadOnlyList<(AnimatedValue Target, Vector4[] Frames)> tracks, float seconds, bool loops, float tolerance = DefaultTolerance)
    {
        if (tracks.Count == 0)
            yield break;
        foreach (var (target, frames) in tracks)
        {
            if (target.IsRotation)
                AlignSigns(frames);
        }

        var last = tracks[0].Frames.Length - 1;
        var step = seconds / last;
        var slopes = tracks.Select(track => SlopesOf(track.Frames, step, loops)).ToArray();
        var keys = new SortedSet<int> { 0 };
        if (tracks.Any(static track => track.Frames.Any(value => (value - track.Frames[0]).LengthSquared() > 1e-8f)))
        {
            keys.Add(last);
            AddKeysBetween(0, last);
        }

        yield return new KeyedValues(
            [.. tracks.Select(static track => track.Target)],
            [.. keys.Select(frame => frame * step)],
            [.. keys.SelectMany(frame => tracks.Select(track => track.Frames[frame]))],
            [.. keys.SelectMany(frame => slopes.Select(slope => slope[frame]))]);

        // Adds the frame with the largest error as a key, and continues on both sides of it.
        void AddKeysBetween(int from, int to)
        {
            var worstFrame = 0;
            var worstError = tolerance;
            for (var frame = from + 1; frame < to; frame++)
            {
                var progress = (float)(frame - from) / (to - from);
                for (var i = 0; i < tracks.Count; i++)
                {
                    var frames = tracks[i].Frames;
                    var slope = slopes[i];
                    var interpolated = KeyframeCurve.Interpolate(frames[from], slope[from], frames[to], slope[to], (to - from) * step, progress);
                    var error = Vector4.Distance(interpolated, frames[frame]);
                    if (error > worstError)
                    {
                        worstFrame = frame;
                        worstError = error;
                    }
                }
            }

            if (worstFrame == 0)
                return;
            keys.Add(worstFrame);
            AddKeysBetween(from, worstFrame);
            AddKeysBetween(worstFrame, to);
        }
    }

    /// <summary>Negates quaternions so that neighbours have equal signs, as interpolation needs. The negative of a quaternion is the same rotation.</summary>
    private static void AlignSigns(Vector4[] rotations)
    {
        for (var i = 1; i < rotations.Length; i++)
        {
            if (Vector4.Dot(rotations[i - 1], rotations[i]) < 0)
                rotations[i] = -rotations[i];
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
        {
            var slopeAtSeam = (slopes[0] + slopes[last]) / 2;
            slopes[0] = slopeAtSeam;
            slopes[last] = slopeAtSeam;
        }

        return slopes;
    }
}
