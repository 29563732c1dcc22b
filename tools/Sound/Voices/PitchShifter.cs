using System;
using System.Collections.Generic;
using System.Linq;
using GameEngine;

namespace WrenfoldTools.Sound;

/// <summary>Changes the pitch of a voice but not its vowels, by pitch-synchronous overlap-add: periods are copied closer together or wider apart.</summary>
internal static class PitchShifter
{
    /// <param name="clip">A mono clip.</param>
    /// <param name="logPitch">The natural logarithm of the clip's pitch at regular intervals; not above 0 where it is unvoiced.</param>
    /// <param name="interval">The seconds between two values of the pitch.</param>
    /// <param name="targetPitch">Returns the new pitch in hertz at a time in seconds.</param>
    public static float[] Shift(AudioClip clip, float[] logPitch, double interval, Func<double, double> targetPitch) =>
        Shift(clip, logPitch, interval, targetPitch, clip.Samples, sourceTime: null);

    /// <summary>Changes the pitch and the time.</summary>
    /// <inheritdoc cref="Shift(AudioClip, float[], double, Func{double, double})"/>
    /// <param name="length">The length of the result in samples.</param>
    /// <param name="sourceTime">Returns the second of the clip that is heard at a second of the result; null keeps the times.</param>
    public static float[] Shift(
        AudioClip clip, float[] logPitch, double interval, Func<double, double> targetPitch, int length, Func<double, double>? sourceTime)
    {
        var source = clip.Data.ToArray();
        var shifted = new float[length];
        var framesPerValue = interval * clip.Frequency;
        // Unvoiced parts are copied in pieces as long as the interval between two values.
        var marks = FindPitchMarks(source, frame => PeriodAt(logPitch, frame / framesPerValue, clip.Frequency), framesPerValue);
        var nearest = 0;
        var position = 0.0;
        while (position < length && marks.Count > 0)
        {
            var frame = sourceTime == null ? position : sourceTime(position / clip.Frequency) * clip.Frequency;
            nearest = FindNearest(marks, nearest, frame);
            var mark = marks[nearest];
            var newPeriod = mark.IsVoiced ? clip.Frequency / targetPitch(position / clip.Frequency) : mark.Period;
            // A held vowel would jump from one period to the next if they were not mixed.
            var (other, share) = sourceTime == null || !mark.IsVoiced ? (mark, 0) : FindNeighbour(marks, nearest, frame);
            OverlapAdd(source, mark, shifted, (int)position, newPeriod * (1 - share));
            if (share > 0)
                OverlapAdd(source, other, shifted, (int)position, newPeriod * share);
            position += newPeriod;
        }

        return shifted;
    }

    private static int FindNearest(List<PitchMark> marks, int start, double frame)
    {
        while (start + 1 < marks.Count && Math.Abs(marks[start + 1].Frame - frame) <= Math.Abs(marks[start].Frame - frame))
            start++;
        while (start > 0 && Math.Abs(marks[start - 1].Frame - frame) < Math.Abs(marks[start].Frame - frame))
            start--;
        return start;
    }

    /// <summary>Returns the mark on the other side of a frame, and how near it is: from 0 to 0.5.</summary>
    private static (PitchMark Mark, double Share) FindNeighbour(List<PitchMark> marks, int nearest, double frame)
    {
        var mark = marks[nearest];
        var index = nearest + Math.Sign(frame - mark.Frame);
        if (index == nearest || index < 0 || index == marks.Count || !marks[index].IsVoiced)
            return (mark, 0);
        return (marks[index], (frame - mark.Frame) / (marks[index].Frame - mark.Frame));
    }

    /// <summary>The length of a period in frames; 0 where the clip is unvoiced.</summary>
    private static double PeriodAt(float[] logPitch, double index, int frequency)
    {
        var value = logPitch[Math.Min((int)index, logPitch.Length - 1)];
        return value > 0 ? frequency / Math.Exp(value) : 0;
    }

    /// <summary>Finds the peak of each period. In unvoiced parts the marks are evenly spaced.</summary>
    private static List<PitchMark> FindPitchMarks(float[] source, Func<double, double> periodAt, double unvoicedPeriod)
    {
        // The distances from the expected place in which a peak is looked for, as shares of a period. The first peak may be anywhere.
        const double FirstPeakRadius = 0.5;
        const double NextPeakRadius = 0.12;
        var marks = new List<PitchMark>();
        // Peaks of both signs would put the marks at different places of the period.
        var sign = source.Max() >= -source.Min() ? 1 : -1;
        double position = 0;
        var wasVoiced = false;
        while (position < source.Length)
        {
            var period = periodAt(position);
            var isVoiced = period > 0;
            if (isVoiced)
            {
                position = FindPeak(source, sign, position, period * (wasVoiced ? NextPeakRadius : FirstPeakRadius));
                // The first peak of a low voice can lie before the last unvoiced mark, but the marks must be in order.
                if (marks.Count > 0 && marks[^1].Frame > position)
                    marks.RemoveAt(marks.Count - 1);
            }
            else
            {
                period = unvoicedPeriod;
            }

            marks.Add(new PitchMark((int)position, period, isVoiced));
            position += period;
            wasVoiced = isVoiced;
        }

        return marks;
    }

    private static double FindPeak(float[] source, int sign, double position, double radius)
    {
        var peak = (int)position;
        for (var i = Math.Max(0, (int)(position - radius)); i < Math.Min(source.Length, position + radius); i++)
        {
            if (source[i] * sign > source[peak] * sign)
                peak = i;
        }

        return peak;
    }

    /// <summary>Adds the samples around a mark to those around a frame of the target, with a Hann window.</summary>
    private static void OverlapAdd(float[] source, PitchMark mark, float[] target, int targetFrame, double newPeriod)
    {
        var radius = (int)mark.Period;
        var gain = (float)(newPeriod / mark.Period);
        for (var i = -radius; i <= radius; i++)
        {
            var from = mark.Frame + i;
            var to = targetFrame + i;
            if (from < 0 || from >= source.Length || to < 0 || to >= target.Length)
                continue;
            target[to] += source[from] * gain * (0.5f + 0.5f * MathF.Cos(MathF.PI * i / radius));
        }
    }

    private readonly record struct PitchMark(int Frame, double Period, bool IsVoiced);
}
