using System;
using System.Collections.Generic;
using WrenfoldTools.Sound;

namespace Recorder.Singing;

/// <summary>The pitch of a sung phrase: its notes with glides between them, and the small movements of a person's voice.</summary>
internal sealed class SungMelody
{
    /// <summary>The time in which the pitch glides from one note to the next.</summary>
    private const double GlideSeconds = 0.07;

    // The first note starts this much lower, as a share of its pitch, and is reached in this time.
    private const double ScoopDepth = 0.03;
    private const double ScoopSeconds = 0.1;

    // Slow and fast random movements, as shares of the pitch.
    private const double Drift = 0.005;
    private const double DriftInterval = 0.3;
    private const double Tremor = 0.002;
    private const double TremorInterval = 0.04;

    /// <summary>The time in which a vibrato grows to its full depth.</summary>
    private const double VibratoRiseSeconds = 0.4;

    private readonly IReadOnlyList<SungNote> _notes;
    private readonly Vibrato[] _vibratos;
    private readonly SlowNoise _drift;
    private readonly SlowNoise _tremor;

    /// <param name="notes">The notes, with times from the start of the clip.</param>
    public SungMelody(IReadOnlyList<SungNote> notes, SeededRandom random)
    {
        _notes = notes;
        _drift = new SlowNoise(random, notes[^1].End, DriftInterval);
        _tremor = new SlowNoise(random, notes[^1].End, TremorInterval);
        _vibratos = new Vibrato[notes.Count];
        foreach (ref var vibrato in _vibratos.AsSpan())
            vibrato = new Vibrato(random.Between(4.9, 5.7), random.Between(0.007, 0.015), random.Between(0.22, 0.4));
    }

    /// <summary>Returns the pitch in hertz at a second of the clip.</summary>
    public double HertzAt(double time)
    {
        var current = _notes.Count - 1;
        while (current > 0 && _notes[current].Start - GlideSeconds / 2 > time)
            current--;
        var hertz = _notes[current].Hertz;
        var sinceStart = time - _notes[current].Start;
        if (current > 0 && sinceStart < GlideSeconds / 2)
        {
            var share = 0.5 - 0.5 * Math.Cos(Math.PI * (sinceStart + GlideSeconds / 2) / GlideSeconds);
            hertz = _notes[current - 1].Hertz * Math.Pow(hertz / _notes[current - 1].Hertz, share);
        }

        var scoop = current == 0 ? ScoopDepth * Math.Clamp(1 - sinceStart / ScoopSeconds, 0, 1) : 0;
        return hertz * (1 - scoop + VibratoAt(current, sinceStart) + Drift * _drift.At(time) + Tremor * _tremor.At(time));
    }

    private double VibratoAt(int note, double sinceStart)
    {
        var vibrato = _vibratos[note];
        var sinceVibrato = sinceStart - vibrato.DelaySeconds;
        var depth = vibrato.Depth * Math.Clamp(sinceVibrato / VibratoRiseSeconds, 0, 1);
        return depth * Math.Sin(Math.Tau * vibrato.Hertz * sinceVibrato);
    }

    /// <param name="Hertz">The movements per second.</param>
    /// <param name="Depth">The largest change, as a share of the pitch.</param>
    /// <param name="DelaySeconds">The time from the start of the note until the vibrato sets in.</param>
    private readonly record struct Vibrato(double Hertz, double Depth, double DelaySeconds);
}
