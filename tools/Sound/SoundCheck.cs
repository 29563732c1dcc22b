/*
 * Renders events and checks their measurements against fixed bounds. Run takes the events that a
 * filter finds, has Measure handle them in parallel, then prints a table row for each and returns
 * 1 if any has a fault, otherwise 0. Measure makes a bank for one event, plays it, and passes the
 * clip to the helpers for silence, brightness and the loop seam. The helpers share no state, which
 * lets the events run side by side.
 */
using System;
using System.Globalization;
using System.Linq;
using GameEngine;

namespace WrenfoldTools.Sound;

/// <summary>Measures every event and names those that are out of bounds.</summary>
public sealed class SoundCheck(SoundBuild build)
{
    /// <summary>Loops and songs are heard this long.</summary>
    private const double LoopSeconds = 12;

    /// <summary>
    /// Limits the rendering of events that are not endless; one that has not ended by then is
    /// reported as never ending.
    /// </summary>
    private const double LongestSeconds = 90;
    private const double LoudestPeak = -0.9;
    /// <summary>
    /// Works both ways: a silent event must not be louder than this, and every other event must not
    /// be softer.
    /// </summary>
    private const double SoftestLoudness = -50;

    /// <summary>Decibels from the loudness that was asked for. Songs begin without their voices, far below it.</summary>
    private const double MostOff = 4;

    /// <summary>A step at the seam that is so many times larger than the steps around it clicks.</summary>
    private const double ClickRatio = 6;

    public int Run(string filter)
    {
        var plans = build.FindAll(filter);
        // AsOrdered keeps the rows in the order of FindAll, whichever event finishes first.
        var results = plans.AsParallel().AsOrdered().Select(Measure).ToArray();
        Console.WriteLine("  length   LUFS   peak  start    end  bright  seam  event");
        var faults = 0;
        foreach (var (line, fault) in results)
        {
            Console.WriteLine(line + (fault == null ? "" : "   <- " + fault));
            faults += fault == null ? 0 : 1;
        }

        var keys = plans.Sum(static plan => plan.Event.Keys);
        Console.WriteLine($"{keys} keys lead to {plans.Count} events; {faults} are out of bounds.");
        return faults == 0 ? 0 : 1;
    }

    private (string Line, string? Fault) Measure(EventPlan plan)
    {
        var bank = build.MakeEvent(plan);
        var renderer = new SoundRenderer([bank]);
        // What follows a speed is silent at rest.
        if (plan.Shape.GainParameter >= 0)
        {
            var speed = plan.Shape.Parameters[plan.Shape.GainParameter];
            renderer.At(0, instance => instance.SetParameterByName(speed.Name, speed.Maximum));
        }

        var recording = renderer.Render(plan.Event.Id, plan.IsEndless ? LoopSeconds : LongestSeconds);
        var clip = recording.Clip;
        var loudness = LoudnessMeter.Measure(clip.Data, clip.Channels, clip.Frequency);
        var peak = LoudnessMeter.Peak(clip.Data);
        var (start, end) = Silence(clip);
        // Songs and sounds that do not loop get 0, which passes the click test.
        var seam = plan.Loops && plan.Song == null ? Seam(bank, clip) : 0;
        // The first case that matches wins, so one event shows at most one fault. A silent event
        // leaves the chain at its own case, even with null, and so is not reported as inaudible.
        // Sung songs skip only the comparison with the loudness asked for: with -20 asked for and
        // -25.2 measured, other events report "is -5 dB".
        var fault = plan.IsForgotten ? "has no sound: write a rule or a line by hand"
            : plan.IsSilent ? loudness > SoftestLoudness ? "should make no sound" : null
            : loudness < SoftestLoudness ? "cannot be heard"
            : peak > LoudestPeak ? "is too loud"
            : plan.Song is not { IsSung: true } && Math.Abs(loudness - plan.Loudness) > MostOff
                ? $"is {loudness - plan.Loudness:+0;-0} dB from the loudness asked for"
            : !plan.IsEndless && !recording.HasEnded ? "never ends"
            : !plan.IsEndless && start > 0.1 ? "begins too late"
            : seam > ClickRatio ? "clicks where it repeats"
            : null;
        return (Line(plan, clip.Length, loudness, peak, start, end, Brightness(clip), seam), fault);
    }

    /// <summary>
    /// The column widths match the header that Run prints, so change both together.
    /// </summary>
    private static string Line(EventPlan plan, double length, double loudness, double peak, double start, double end, double bright, double seam) =>
        string.Create(
            CultureInfo.InvariantCulture,
            $"{length,8:0.00} {loudness,6:0.0} {peak,6:0.0} {start,6:0.00} {end,6:0.00} {bright,7:0} {seam,5:0.0}  {plan.Event.Path}");

    private static (double Start, double End) Silence(AudioClip clip)
    {
        // About -54 dBFS.
        const float Audible = 0.002f;
        var data = clip.Data;
        var first = 0;
        // Samples are interleaved, so sound in any channel ends the silence. In an entirely silent
        // clip the start covers the whole length and the end is 0.
        while (first < data.Length && Math.Abs(data[first]) < Audible)
            first++;
        var last = data.Length - 1;
        while (last > first && Math.Abs(data[last]) < Audible)
            last--;
        // Samples per second over all channels, for example 96,000 for stereo at 48 kHz.
        var rate = (double)clip.Frequency * clip.Channels;
        return (first / rate, (data.Length - 1 - last) / rate);
    }

    /// <summary>Mean frequency of the zero crossings.</summary>
    private static double Brightness(AudioClip clip)
    {
        var crossings = 0;
        var sounding = 0;
        // Steps from frame to frame through the first of two interleaved channels.
        for (var i = 2; i < clip.Data.Length; i += 2)
        {
            if (Math.Abs(clip.Data[i]) > 0.001f)
                sounding++;
            if (clip.Data[i] >= 0 != clip.Data[i - 2] >= 0)
                crossings++;
        }

        // A cycle crosses zero twice, and only frames that sound count as time: 2,000 crossings in
        // 48,000 sounding frames at 48 kHz give 1,000 Hz.
        return sounding == 0 ? 0 : crossings / 2.0 * clip.Frequency / sounding;
    }

    /// <summary>The step where the loop begins again, measured by the steps just before it.</summary>
    private static double Seam(byte[] bank, AudioClip clip)
    {
        var length = BankFile.Read(bank).Events[0].Parts[0].Length;
        // The clip must reach 100 frames past the seam; longer loops are not measured and pass
        // with 0.
        if ((length + 100) * 2 > clip.Data.Length)
            return 0;
        // The floor keeps the division below from dividing by zero when the loop ends in silence.
        double usual = 1e-4;
        for (var frame = length - 400; frame < length - 2; frame++)
            usual = Math.Max(usual, Step(clip, frame));
        // Takes the largest of three steps around the seam, where Step(clip, length) leads from
        // the loop's last frame to its repeated first. With usual steps of 0.01, a jump of 0.08
        // gives 8 and counts as a click.
        return Math.Max(Step(clip, length - 1), Math.Max(Step(clip, length), Step(clip, length + 1))) / usual;
    }

    private static double Step(AudioClip clip, int frame) => Math.Abs(clip.Data[frame * 2] - clip.Data[frame * 2 - 2]);
}
