using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;

namespace WrenfoldTools.Animators;

/// <summary>Reduces sampled animation to the few keyframes from which all other frames can be interpolated.</summary>
public static class KeyReducer
{
    public const float DefaultTolerance = 0.0025f;

    /// <summary>The squared difference from the first frame up to which a value counts as constant.</summary>
    private const float MinSquaredChange = 1e-8f;

    /// <summary>Finds one set of key times for all values; returns nothing if there are no values.</summary>
    /// <param name="tracks">The frames of each value, evenly spaced from the start to the end of the clip. The signs of quaternions in them may change.</param>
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
        var search = new KeySearch(tracks, slopes, step, tolerance);
        if (tracks.Any(static track => IsMoving(track.Frames)))
            search.AddUntil(last);
        yield return new KeyedValues(
            [.. tracks.Select(static track => track.Target)],
            [.. search.Keys.Select(frame => frame * step)],
            [.. search.Keys.SelectMany(frame => tracks.Select(track => track.Frames[frame]))],
            [.. search.Keys.SelectMany(frame => slopes.Select(slope => slope[frame]))]);
    }

    private static bool IsMoving(Vector4[] frames) => Array.Exists(frames, value => (value - frames[0]).LengthSquared() > MinSquaredChange);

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

    /// <summary>Finds the frames that are needed as keys, so that the error of all others stays within the tolerance.</summary>
    private sealed class KeySearch(IReadOnlyList<(AnimatedValue Target, Vector4[] Frames)> tracks, Vector4[][] slopes, float step, float tolerance)
    {
        public SortedSet<int> Keys { get; } = [0];

        public void AddUntil(int last)
        {
            Keys.Add(last);
            AddBetween(0, last);
        }

        /// <summary>Adds the frame with the largest error as a key, and continues on both sides of it.</summary>
        private void AddBetween(int from, int to)
        {
            var worstFrame = 0;
            var worstError = tolerance;
            for (var frame = from + 1; frame < to; frame++)
            {
                var error = ErrorAt(frame, from, to);
                if (error <= worstError)
                    continue;
                worstFrame = frame;
                worstError = error;
            }

            if (worstFrame == 0)
                return;
            Keys.Add(worstFrame);
            AddBetween(from, worstFrame);
            AddBetween(worstFrame, to);
        }

        /// <summary>Returns the largest error of a frame that is interpolated between two keys.</summary>
        private float ErrorAt(int frame, int from, int to)
        {
            var progress = (float)(frame - from) / (to - from);
            var largest = 0f;
            for (var i = 0; i < tracks.Count; i++)
            {
                var frames = tracks[i].Frames;
                var slope = slopes[i];
                var interpolated = KeyframeCurve.Interpolate(frames[from], slope[from], frames[to], slope[to], (to - from) * step, progress);
                largest = MathF.Max(largest, Vector4.Distance(interpolated, frames[frame]));
            }

            return largest;
        }
    }
}
