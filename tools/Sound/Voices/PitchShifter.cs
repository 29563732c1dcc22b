using System;
using System.Collections.Generic;
using GameEngine;

namespace WrenfoldTools.Sound;

/// <summary>Changes the pitch of a voice but not its vowels, by pitch-synchronous overlap-add: periods are copied closer together or wider apart.</summary>
internal static class PitchShifter
{
    /// <param name="clip">A mono clip.</param>
    /// <param name="logPitch">The natural logarithm of the clip's pitch at regular intervals; not above 0 where it is unvoiced.</param>
    /// <param name="interval">The seconds between two values of the pitch.</param>
    /// <param name="targetPitch">Returns the new pitch in hertz at a time in seconds.</param>
    public static float[] Shift(AudioClip clip, float[] logPitch, double interval, Func<double, double> targetPitch)
    {
        var source = clip.Data.ToArray();
        var shifted = new float[source.Length];
        var framesPerValue = interval * clip.Frequency;
        // Unvoiced parts are copied in pieces as long as the interval between two values.
        var unvoicedPeriod = framesPerValue;
        var marks = FindPitchMarks(source, frame => PeriodAt(logPitch, frame / framesPerValue, clip.Frequency), unvoicedPeriod);
        var nearest = 0;
        var position = 0.0;
        while (position < source.Length && marks.Count > 0)
        {
            while (nearest + 1 < marks.Count && Math.Abs(marks[nearest + 1].Frame - position) <= Math.Abs(marks[nearest].Frame - position))
                nearest++;
            var (frame, period, isVoiced) = marks[nearest];
            var newPeriod = isVoiced ? clip.Frequency / targetPitch(position / clip.Frequency) : unvoicedPeriod;
            OverlapAdd(source, frame, shifted, (int)position, (int)period, (float)(newPeriod / period));
            position += newPeriod;
        }

        return shifted;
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
        double position = 0;
        var wasVoiced = false;
        while (position < source.Length)
        {
            var period = periodAt(position);
            var isVoiced = period > 0;
            if (isVoiced)
            {
                position = FindPeak(source, position, period * (wasVoiced ? NextPeakRadius : FirstPeakRadius));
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

    private static double FindPeak(float[] source, double position, double radius)
    {
        var peak = (int)position;
        for (var i = Math.Max(0, (int)(position - radius)); i < Math.Min(source.Length, position + radius); i++)
        {
            if (Math.Abs(source[i]) > Math.Abs(source[peak]))
                peak = i;
        }

        return peak;
    }

    /// <summary>Adds the samples around a frame to those around another, with a Hann window.</summary>
    private static void OverlapAdd(float[] source, int sourceFrame, float[] target, int targetFrame, int radius, float gain)
    {
        for (var i = -radius; i <= radius; i++)
        {
            var from = sourceFrame + i;
            var to = targetFrame + i;
            if (from < 0 || from >= source.Length || to < 0 || to >= target.Length)
                continue;
            target[to] += source[from] * gain * (0.5f + 0.5f * MathF.Cos(MathF.PI * i / radius));
        }
    }

    private readonly record struct PitchMark(int Frame, double Period, bool IsVoiced);
}
