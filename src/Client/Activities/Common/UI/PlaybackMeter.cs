using System;
using System.Collections;
using System.Collections.Generic;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;

namespace Client.Activities.Common.UI;

/// <summary>Plays a recording, and lets a row of bars dance with its loudness.</summary>
internal sealed class PlaybackMeter(Physical owner, IReadOnlyList<UiRect> bars, AudioClip clip)
{
    private const int PlaybackSlice = 10;
    private const float LoudnessAmplify = 30;
    private const float BarHeightMax = 250;
    private const float RestingHeight = 15;

    public IEnumerator Play()
    {
        var loading = FMODEvent.LoadProgrammerSound(owner.Scope, clip, null, isOneShot: true);
        yield return loading;
        var playback = owner.SetDependant(loading.Value).PlayOneShot();
        var seconds = 0f;
        playback.NewService().Tick += () => Show(seconds += Transient.DeltaTimeSeconds);
        yield return playback;
        foreach (var bar in bars)
            bar.SizeDelta = bar.SizeDelta with { Y = RestingHeight };
    }

    /// <summary>The bars share out the slice of the recording that is being heard, and take as long as it lasts to get there.</summary>
    private void Show(float seconds)
    {
        var perBar = clip.Frequency / PlaybackSlice / bars.Count;
        var first = (int)(seconds * PlaybackSlice) * perBar * bars.Count;
        var pace = Math.Min(1, 2 * PlaybackSlice * Transient.DeltaTimeSeconds);
        for (var i = 0; i < bars.Count; i++)
        {
            var height = Math.Clamp(Loudness(first + i * perBar, perBar) * LoudnessAmplify * BarHeightMax, RestingHeight, BarHeightMax);
            bars[i].SizeDelta = bars[i].SizeDelta with { Y = float.Lerp(bars[i].SizeDelta.Y, height, pace) };
        }
    }

    private float Loudness(int first, int count)
    {
        var samples = clip.Data;
        var sum = 0f;
        for (var i = first; i < Math.Min(first + count, samples.Length); i++)
            sum += Math.Abs(samples[i]);
        return sum / count;
    }
}
