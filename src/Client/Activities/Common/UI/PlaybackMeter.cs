using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using GameEngine;
using Tech.Engine;
using Tech.FMOD;

namespace Client.Activities.Common.UI;

/// <summary>Plays a recording and shows its loudness as a row of moving bars.</summary>
internal sealed class PlaybackMeter(Physical owner, IReadOnlyList<UiRect> bars, AudioClip clip)
{
    /// <summary>The bars get new heights for each slice of the recording.</summary>
    private const int SlicesPerSecond = 10;

    private const float SliceSeconds = 1f / SlicesPerSecond;
    private const float LoudnessAmplify = 30;
    private const float BarHeightMax = 250;
    private const float RestingHeight = 15;

    private int _nextSample;

    public IEnumerator Play()
    {
        var loading = FMODEvent.LoadProgrammerSound(owner.Scope, clip, null, isOneShot: true);
        yield return loading;
        if (!loading.Available)
            yield break;
        var playback = owner.SetDependant(loading.Value).PlayOneShot();
        playback.NewSchedulef(SliceSeconds, ShowNextSlice);
        yield return playback;
        MoveBars([.. Enumerable.Repeat(RestingHeight, bars.Count)]);
    }

    /// <summary>Gives each bar the loudness of its part of the slice that has just been heard.</summary>
    private void ShowNextSlice()
    {
        var samplesPerBar = clip.Frequency / SlicesPerSecond / bars.Count;
        var heights = new float[bars.Count];
        for (var i = 0; i < heights.Length; i++)
            heights[i] = Math.Min(NextLoudness(samplesPerBar) * LoudnessAmplify * BarHeightMax, BarHeightMax);
        MoveBars(heights);
    }

    /// <summary>Reads the next samples of the recording.</summary>
    private float NextLoudness(int count)
    {
        var start = Math.Min(_nextSample, clip.Data.Length);
        var samples = clip.Data[start..Math.Min(start + count, clip.Data.Length)];
        _nextSample += count;
        var sum = 0f;
        foreach (var sample in samples)
            sum += Math.Abs(sample);
        return sum / Math.Max(samples.Length, 1);
    }

    private void MoveBars(float[] heights)
    {
        var from = bars.Select(static bar => bar.SizeDelta.Y).ToArray();
        owner.AnimateFor(SliceSeconds, share =>
        {
            for (var i = 0; i < bars.Count; i++)
                bars[i].SizeDelta = bars[i].SizeDelta with { Y = float.Lerp(from[i], heights[i], share) };
        });
    }
}
