using System;

namespace GameEngine;

/// <summary>Gathers the voices of one bus and passes them on at the bus's level.</summary>
internal sealed class MixBus(int mostFrames)
{
    /// <summary>The mute fade time, which is smooth enough for music and still feels immediate.</summary>
    private const float SoftSeconds = 0.12f;

    private const float QuickSeconds = 0.006f;

    private readonly float[] _samples = new float[mostFrames * 2];
    private float _gain = 1;

    public bool IsMuted { get; set; }

    public bool MutesAtOnce { get; set; }

    public void Clear(int frames) => Samples(frames).Clear();

    public Span<float> Samples(int frames) => _samples.AsSpan(0, frames * 2);

    /// <summary>Turns the gathered samples to the level of the bus and adds them to the mix.</summary>
    public void AddTo(Span<float> mix, int frames)
    {
        var samples = Samples(frames);
        var target = IsMuted ? 0 : 1;
        if (_gain != target)
            Glide(samples, target, frames);
        else if (target == 0)
            samples.Clear();
        for (var i = 0; i < samples.Length; i++)
            mix[i] += samples[i];
    }

    /// <summary>Jumps to the target gain without mixing.</summary>
    public void Settle() => _gain = IsMuted ? 0 : 1;

    private void Glide(Span<float> samples, float target, int frames)
    {
        var step = 1 / ((MutesAtOnce && IsMuted ? QuickSeconds : SoftSeconds) * BankFile.Frequency);
        for (var i = 0; i < frames; i++)
        {
            _gain = target > _gain ? Math.Min(target, _gain + step) : Math.Max(target, _gain - step);
            samples[i * 2] *= _gain;
            samples[i * 2 + 1] *= _gain;
        }
    }
}
