using System;

namespace GameEngine;

/// <summary>Collects the samples of one bus, and adds them to the mix unless the bus is muted.</summary>
internal sealed class MixBus(int maxFrames)
{
    /// <summary>The normal fade time for muting, and the only one for unmuting. It is long enough for music, and still feels immediate.</summary>
    private const float NormalFadeSeconds = 0.12f;

    /// <summary>The fade time for muting that must be as fast as possible without a click.</summary>
    private const float ImmediateFadeSeconds = 0.006f;

    private readonly float[] _samples = new float[maxFrames * 2];
    private float _gain = 1;

    public bool IsMuted { get; set; }

    public bool MutesImmediately { get; set; }

    public void Clear(int frames) => Samples(frames).Clear();

    public Span<float> Samples(int frames) => _samples.AsSpan(0, frames * 2);

    /// <summary>Applies the gain of the bus to its samples, and adds them to the mix.</summary>
    public void AddTo(Span<float> mix, int frames)
    {
        var samples = Samples(frames);
        var target = IsMuted ? 0 : 1;
        if (_gain != target)
            ApplyFade(samples, target, frames);
        else if (target == 0)
            samples.Clear();
        for (var i = 0; i < samples.Length; i++)
            mix[i] += samples[i];
    }

    /// <summary>Completes a running fade without mixing.</summary>
    public void SkipFade() => _gain = IsMuted ? 0 : 1;

    private void ApplyFade(Span<float> samples, float target, int frames)
    {
        var step = 1 / ((MutesImmediately && IsMuted ? ImmediateFadeSeconds : NormalFadeSeconds) * BankFile.Frequency);
        for (var i = 0; i < frames; i++)
        {
            _gain = target > _gain ? Math.Min(target, _gain + step) : Math.Max(target, _gain - step);
            samples[i * 2] *= _gain;
            samples[i * 2 + 1] *= _gain;
        }
    }
}
