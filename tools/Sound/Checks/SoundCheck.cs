using System;
using System.Globalization;
using System.Linq;
using GameEngine;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>Renders and measures events, and reports those whose loudness, length or loop is wrong.</summary>
public sealed class SoundCheck(SoundBuild build)
{
    private const double EndlessRenderSeconds = 12;
    private const double LongestRenderSeconds = 90;

    /// <summary>The shortest time for which a loop is rendered after its seam.</summary>
    private const double SecondsAfterSeam = 0.5;

    /// <summary>The highest allowed peak, in dBFS.</summary>
    private const double HighestPeak = -0.9;

    /// <summary>The loudness below which an event cannot be heard, in LUFS.</summary>
    private const double LowestLoudness = -50;

    /// <summary>The largest difference from the planned loudness in decibels. Sung songs are exempt, because they begin without the singers.</summary>
    private const double LargestLoudnessError = 4;

    /// <summary>The longest silence at the start of an event, in seconds.</summary>
    private const double LongestStartSilence = 0.1;

    /// <summary>A loop clicks if the step between two samples at its seam is this many times larger than the steps before it.</summary>
    private const double ClickRatio = 6;

    /// <summary>The number of frames before the seam of a loop whose largest step counts as usual.</summary>
    private const int FramesBeforeSeam = 400;

    /// <summary>The amplitude of the quietest sample that can be heard.</summary>
    private const float AudibleAmplitude = 0.002f;

    /// <returns>The exit code of the tool.</returns>
    public int Run(string filter)
    {
        var plans = build.FindAll(filter);
        var results = Workers.Map(plans, Measure);
        Console.WriteLine("  length   LUFS   peak  start    end  bright  seam  event");
        var faults = 0;
        foreach (var (line, fault) in results)
        {
            Console.WriteLine(line + (fault == null ? "" : "   <- " + fault));
            faults += fault == null ? 0 : 1;
        }

        var keys = plans.Sum(static plan => plan.Event.KeyCount);
        Console.WriteLine($"{keys} keys lead to {plans.Count} events; {faults} are out of bounds.");
        return faults == 0 ? 0 : 1;
    }

    private (string Line, string? Fault) Measure(EventPlan plan)
    {
        var bank = build.BuildEvent(plan);
        var renderer = SoundBuild.CreateRenderer(plan, bank);
        var loopFrames = plan.IsLoop && plan.Song == null ? BankFile.Read(bank).Events[0].Parts[0].Length : 0;
        var endlessSeconds = Math.Max(EndlessRenderSeconds, (double)loopFrames / BankFile.Frequency + SecondsAfterSeam);
        var recording = renderer.Render(plan.Event.Id, plan.IsEndless ? endlessSeconds : LongestRenderSeconds);
        var clip = recording.Clip;
        var (startSilence, endSilence) = MeasureSilence(clip);
        var measurement = new Measurement(
            clip.Length,
            MeasureLoudness(clip),
            LoudnessMeter.Peak(clip.Data),
            startSilence,
            endSilence,
            MeasureBrightness(clip),
            MeasureSeam(clip, loopFrames));
        return (measurement.Format(plan.Event.Path), FindFault(plan, measurement, recording.HasEnded));
    }

    private static string? FindFault(EventPlan plan, Measurement measurement, bool hasEnded)
    {
        if (plan.LacksSound)
            return "has no sound: write a rule or a line by hand";
        if (plan.IsSilent)
            return measurement.Loudness > LowestLoudness ? "should make no sound" : null;
        if (measurement.Loudness < LowestLoudness)
            return "cannot be heard";
        if (measurement.Peak > HighestPeak)
            return "is too loud";
        var loudnessError = measurement.Loudness - plan.Loudness;
        if (plan.Song is not { IsSung: true } && Math.Abs(loudnessError) > LargestLoudnessError)
            return $"is {loudnessError:+0;-0} dB from the loudness asked for";
        if (!plan.IsEndless && !hasEnded)
            return "never ends";
        var beginsWithPause = plan.Parts is [{ Cues.Count: 0 }, ..];
        if (!plan.IsEndless && !beginsWithPause && measurement.StartSilence > LongestStartSilence)
            return "begins too late";
        return measurement.Seam > ClickRatio ? "clicks where it repeats" : null;
    }

    /// <summary>Measures the loudness without the silence at both ends, which would lower that of a short sound.</summary>
    private static double MeasureLoudness(AudioClip clip)
    {
        var (first, last) = Amplitude.FindAudible(clip.Data, AudibleAmplitude);
        // Only whole frames, with one sample for each channel, can be measured.
        var start = first - first % clip.Channels;
        var end = last - last % clip.Channels + clip.Channels;
        return first > last ? LoudnessMeter.Silence : LoudnessMeter.Measure(clip.Data[start..end], clip.Channels, clip.Frequency);
    }

    /// <summary>The seconds of silence at the start and at the end.</summary>
    private static (double Start, double End) MeasureSilence(AudioClip clip)
    {
        var (first, last) = Amplitude.FindAudible(clip.Data, AudibleAmplitude);
        var samplesPerSecond = (double)clip.Frequency * clip.Channels;
        return (first / samplesPerSecond, (clip.Data.Length - 1 - last) / samplesPerSecond);
    }

    /// <summary>The mean frequency of the left channel, from its zero crossings.</summary>
    private static double MeasureBrightness(AudioClip clip)
    {
        // Lower than the amplitude of an audible start, because the brightness also depends on the quiet parts.
        const float SilentAmplitude = 0.001f;
        var crossings = 0;
        var audibleSamples = 0;
        for (var i = 2; i < clip.Data.Length; i += 2)
        {
            if (Math.Abs(clip.Data[i]) > SilentAmplitude)
                audibleSamples++;
            if (clip.Data[i] >= 0 != clip.Data[i - 2] >= 0)
                crossings++;
        }

        return audibleSamples == 0 ? 0 : crossings / 2.0 * clip.Frequency / audibleSamples;
    }

    /// <summary>The step between two samples where the loop starts again, relative to the largest step shortly before.</summary>
    /// <param name="length">The length of the loop in frames; 0 if the sound is no loop.</param>
    private static double MeasureSeam(AudioClip clip, int length)
    {
        // Avoids a division by zero for a silent loop.
        const double SmallestStep = 1e-4;
        var lastFrame = length + 1;
        if (length <= FramesBeforeSeam || lastFrame * 2 >= clip.Data.Length)
            return 0;
        var usualStep = SmallestStep;
        for (var frame = length - FramesBeforeSeam; frame < length - 2; frame++)
            usualStep = Math.Max(usualStep, StepAt(clip, frame));
        return Math.Max(StepAt(clip, length - 1), Math.Max(StepAt(clip, length), StepAt(clip, lastFrame))) / usualStep;
    }

    private static double StepAt(AudioClip clip, int frame) => Math.Abs(clip.Data[frame * 2] - clip.Data[frame * 2 - 2]);

    private readonly record struct Measurement(
        double Length, double Loudness, double Peak, double StartSilence, double EndSilence, double Brightness, double Seam)
    {
        public string Format(string path) => string.Create(
            CultureInfo.InvariantCulture,
            $"{Length,8:0.00} {Loudness,6:0.0} {Peak,6:0.0} {StartSilence,6:0.00} {EndSilence,6:0.00} {Brightness,7:0} {Seam,5:0.0}  {path}");
    }
}
