using System;
using GameEngine;

namespace WrenfoldTools.Sound;

/// <summary>A strip of tape to lay sounds on, one or two channels at the frequency of the mix.</summary>
public sealed class AudioBuffer
{
    private float[] _samples;

    public AudioBuffer(int channels, double seconds = 0)
    {
        Channels = channels;
        Frames = FramesOf(seconds);
        _samples = new float[Frames * channels];
    }

    public int Channels { get; }

    public int Frames { get; private set; }

    public Span<float> Samples => _samples.AsSpan(0, Frames * Channels);

    /// <summary>If set, what reaches over the end sounds at the beginning, so that the strip repeats without a seam.</summary>
    public bool Wraps { get; init; }

    public static int FramesOf(double seconds) => (int)Math.Round(seconds * BankFile.Frequency);

    /// <summary>Lays a sound of one channel over what is there. Side: -1 is left, 1 right.</summary>
    public void Add(ReadOnlySpan<float> mono, int at, double gain = 1, double side = 0)
    {
        if (!Wraps && at + mono.Length > Frames)
            Grow(at + mono.Length);
        if (Frames == 0)
            return;
        var left = (float)(gain * Math.Min(1, 1 - side));
        var right = (float)(gain * Math.Min(1, 1 + side));
        var frame = at % Frames;
        foreach (var sample in mono)
        {
            if (Channels == 1)
            {
                _samples[frame] += sample * (float)gain;
            }
            else
            {
                _samples[frame * 2] += sample * left;
                _samples[frame * 2 + 1] += sample * right;
            }

            frame = frame + 1 == Frames ? 0 : frame + 1;
        }
    }

    /// <summary>Takes away the end that nobody hears any more, 45 dB below the loudest moment: whoever waits for the sound waits for all of it.</summary>
    public void CutTail()
    {
        var peak = 0f;
        foreach (var sample in Samples)
            peak = Math.Max(peak, Math.Abs(sample));
        var last = Samples.Length - 1;
        while (last > 0 && Math.Abs(_samples[last]) < peak * 0.0056f)
            last--;
        var end = (double)(last / Channels + 1) / BankFile.Frequency;
        FadeOut(Math.Max(0, end - 0.02), end);
    }

    /// <summary>Lets it fade between two moments, and ends it at the second.</summary>
    public void FadeOut(double from, double to)
    {
        var first = FramesOf(from);
        var end = FramesOf(to);
        Frames = Math.Min(Frames, end);
        for (var frame = first; frame < Frames; frame++)
        {
            var level = 1 - (float)(frame - first) / (end - first);
            for (var channel = 0; channel < Channels; channel++)
                _samples[frame * Channels + channel] *= level * level;
        }
    }

    /// <summary>Gives the strip some room around it. A strip that wraps is run through twice, so that the room has no beginning.</summary>
    public void AddRoom(double level, float tail)
    {
        if (Channels != 2 || level <= 0)
            return;
        var reverb = new Reverb { Target = 1, Level = (float)level };
        reverb.SetTail(tail);
        if (!Wraps)
            Grow(Frames + FramesOf(tail * 0.8));
        var dry = Samples.ToArray();
        var silence = new float[dry.Length];
        if (Wraps)
            reverb.Process(dry, silence, new float[dry.Length]);
        reverb.Process(dry, silence, Samples);
    }

    /// <summary>Returns this sound in stereo.</summary>
    public AudioBuffer InStereo()
    {
        if (Channels == 2)
            return this;
        var strip = new AudioBuffer(2, (double)Frames / BankFile.Frequency);
        strip.Add(Samples, 0);
        return strip;
    }

    private void Grow(int frames)
    {
        if (frames * Channels > _samples.Length)
            Array.Resize(ref _samples, Math.Max(frames * Channels, _samples.Length * 2));
        Frames = frames;
    }
}
