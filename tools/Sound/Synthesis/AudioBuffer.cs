using System;
using GameEngine;

namespace WrenfoldTools.Sound;

/// <summary>A buffer in which sounds are mixed, with one or two channels at the sample rate of the mixer.</summary>
public sealed class AudioBuffer
{
    /// <summary>The level below the peak, as a factor, from which a tail counts as inaudible: -45 dB.</summary>
    private const float InaudibleShareOfPeak = 0.0056f;

    private const double TailFadeSeconds = 0.02;

    /// <summary>The share of a reverb's decay time that is kept after the dry sound.</summary>
    private const float KeptShareOfReverb = 0.8f;

    private float[] _samples;

    public AudioBuffer(int channels, double seconds = 0)
    {
        Channels = channels;
        Frames = FramesIn(seconds);
        _samples = new float[Frames * channels];
    }

    public int Channels { get; }

    /// <summary>The number of samples in each channel.</summary>
    public int Frames { get; private set; }

    /// <summary>The samples of all frames, with the channels interleaved.</summary>
    public Span<float> Samples => _samples.AsSpan(0, Frames * Channels);

    /// <summary>Whether the buffer repeats seamlessly: its length is fixed, and a sound that reaches beyond its end continues at its start.</summary>
    public bool IsLoop { get; init; }

    public static int FramesIn(double seconds) => (int)Math.Round(seconds * BankFile.Frequency);

    /// <summary>Adds a mono sound to the mix.</summary>
    /// <param name="mono">The samples of the sound.</param>
    /// <param name="start">The frame at which the sound begins.</param>
    /// <param name="gain">The factor by which the sound is amplified.</param>
    /// <param name="pan">The position in a stereo buffer, from -1 (left) to 1 (right).</param>
    public void Mix(ReadOnlySpan<float> mono, int start, double gain = 1, double pan = 0)
    {
        if (!IsLoop && start + mono.Length > Frames)
            Grow(start + mono.Length);
        if (Frames == 0)
            return;
        var left = (float)(gain * Math.Min(1, 1 - pan));
        var right = (float)(gain * Math.Min(1, 1 + pan));
        var frame = start % Frames;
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

    /// <summary>Removes the inaudible end of the sound, because an event lasts until its last sample.</summary>
    public void TrimTail()
    {
        var threshold = Amplitude.Peak(Samples) * InaudibleShareOfPeak;
        var (_, last) = Amplitude.FindAudible(Samples, threshold);
        var end = (double)(last / Channels + 1) / BankFile.Frequency;
        FadeOut(Math.Max(0, end - TailFadeSeconds), end);
    }

    /// <summary>Fades the sound out between two times, in seconds, and removes what follows.</summary>
    public void FadeOut(double start, double end)
    {
        var startFrame = FramesIn(start);
        var endFrame = FramesIn(end);
        Frames = Math.Min(Frames, endFrame);
        for (var frame = startFrame; frame < Frames; frame++)
        {
            var level = 1 - (float)(frame - startFrame) / (endFrame - startFrame);
            for (var channel = 0; channel < Channels; channel++)
                _samples[frame * Channels + channel] *= level * level;
        }

        // A later sound may lengthen the buffer again.
        Array.Clear(_samples, Frames * Channels, _samples.Length - Frames * Channels);
    }

    /// <summary>Adds reverb to a stereo buffer.</summary>
    /// <param name="level">The level of the reverb, where 0 is none.</param>
    /// <param name="decaySeconds">The time in which the reverb decays by 60 dB.</param>
    public void AddReverb(double level, float decaySeconds)
    {
        if (Channels != 2 || level <= 0)
            return;
        var reverb = new Reverb { Target = 1, Level = (float)level };
        reverb.SetTail(decaySeconds);
        if (!IsLoop)
            Grow(Frames + FramesIn(decaySeconds * KeptShareOfReverb));
        var dry = Samples.ToArray();
        // The reverb fades in during a first pass, whose output is discarded. In a loop, this pass also fills the reverb with the loop's end, which
        // must still be heard at its start.
        var firstPass = IsLoop ? dry : new float[FramesIn(Reverb.FadeSeconds) * Channels];
        reverb.Process(firstPass, new float[firstPass.Length], new float[firstPass.Length]);
        reverb.Process(dry, new float[dry.Length], Samples);
    }

    /// <summary>Returns the sound in stereo, which is the buffer itself if it has two channels.</summary>
    public AudioBuffer ToStereo()
    {
        if (Channels == 2)
            return this;
        var stereo = new AudioBuffer(2, (double)Frames / BankFile.Frequency);
        stereo.Mix(Samples, 0);
        return stereo;
    }

    public AudioClip ToClip(string name = "") => AudioClip.Create(name, Samples.ToArray(), Channels, BankFile.Frequency);

    private void Grow(int frames)
    {
        if (frames * Channels > _samples.Length)
            Array.Resize(ref _samples, Math.Max(frames * Channels, _samples.Length * 2));
        Frames = frames;
    }
}
