using System;
using System.Collections.Generic;
using GameEngine;

namespace WrenfoldTools.Sound;

/// <summary>Gives a voice another pitch and leaves its vowels as they are: periods are cut out and laid down closer or wider.</summary>
internal static class PitchShifter
{
    /// <param name="clip">One channel.</param>
    /// <param name="pitch">The logarithm of its pitch; what has no pitch lies far below zero.</param>
    /// <param name="frame">The seconds between two of these.</param>
    /// <param name="wanted">The pitch at a moment, in hertz.</param>
    public static float[] Bend(AudioClip clip, float[] pitch, double frame, Func<double, double> wanted)
    {
        var source = clip.Data.ToArray();
        var bent = new float[source.Length];
        var plain = frame * clip.Frequency;
        var marks = Marks(source, place => Period(pitch, place / plain, clip.Frequency), plain);
        var nearest = 0;
        var at = 0.0;
        while (at < source.Length && marks.Count > 0)
        {
            while (nearest + 1 < marks.Count && Math.Abs(marks[nearest + 1].Place - at) <= Math.Abs(marks[nearest].Place - at))
                nearest++;
            var (place, period, isVoice) = marks[nearest];
            var step = isVoice ? clip.Frequency / wanted(at / clip.Frequency) : plain;
            Lay(source, place, bent, (int)at, (int)period, (float)(step / period));
            at += step;
        }

        return bent;
    }

    private static double Period(float[] pitch, double index, int frequency)
    {
        var value = pitch[Math.Min((int)index, pitch.Length - 1)];
        return value > 0 ? frequency / Math.Exp(value) : 0;
    }

    /// <summary>A mark on the peak of each period; through noise they go in even steps.</summary>
    private static List<(int Place, double Period, bool IsVoice)> Marks(float[] source, Func<double, double> periodAt, double plain)
    {
        var marks = new List<(int, double, bool)>();
        double at = 0;
        var wasVoice = false;
        while (at < source.Length)
        {
            var period = periodAt(at);
            var isVoice = period > 0;
            if (!isVoice)
                period = plain;
            else
                at = Peak(source, at, period * (wasVoice ? 0.12 : 0.5));
            marks.Add(((int)at, period, isVoice));
            at += period;
            wasVoice = isVoice;
        }

        return marks;
    }

    private static double Peak(float[] source, double at, double reach)
    {
        var best = (int)at;
        for (var i = Math.Max(0, (int)(at - reach)); i < Math.Min(source.Length, at + reach); i++)
        {
            if (Math.Abs(source[i]) > Math.Abs(source[best]))
                best = i;
        }

        return best;
    }

    private static void Lay(float[] source, int from, float[] target, int to, int reach, float gain)
    {
        for (var i = -reach; i <= reach; i++)
        {
            if (from + i < 0 || from + i >= source.Length || to + i < 0 || to + i >= target.Length)
                continue;
            target[to + i] += source[from + i] * gain * (0.5f + 0.5f * MathF.Cos(MathF.PI * i / reach));
        }
    }
}
