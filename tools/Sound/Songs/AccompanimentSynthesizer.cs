using System;
using System.Linq;
using GameEngine;

namespace WrenfoldTools.Sound;

/// <summary>Plays the instruments of a song, with small variations in timing and volume like those of human players.</summary>
public sealed class AccompanimentSynthesizer(EffectCatalog catalog, EffectSynthesizer effects)
{
    /// <summary>The time in which the reverb of the room decays, in which the singers stand too.</summary>
    public const float ReverbDecaySeconds = 1.1f;

    /// <summary>The time in which strings and reverb ring out after the end of a part.</summary>
    private const double RingOutSeconds = 2;

    private const double LargestTimingErrorSeconds = 0.004;

    /// <summary>The level of the quietest notes, compared with the full level. Notes vary between the two.</summary>
    private const double QuietestNote = 0.85;

    /// <summary>The factor by which a note on the first beat of a bar is louder than the others.</summary>
    private const double DownbeatAccent = 1.12;

    /// <summary>The distance by which each instrument is farther from the middle of the stage than the one before it. The sides are at -1 and 1.</summary>
    private const double PanStep = 0.15;

    /// <summary>The largest distance of an instrument from the middle of the stage.</summary>
    private const double WidestPan = 0.6;

    /// <summary>Mixes all instruments and effects of a part in stereo.</summary>
    public AudioBuffer Play(Song song, SongPart part)
    {
        var partSeconds = song.SecondsOf(part);
        var buffer = new AudioBuffer(2, partSeconds);
        var random = new SeededRandom(song.Path + part.Name);
        var rows = part.Rows.Where(static row => !row.IsSung).ToArray();
        for (var i = 0; i < rows.Length; i++)
        {
            // The first instrument is in the middle, and the others alternate between both sides.
            var pan = (i % 2 == 0 ? PanStep : -PanStep) * i;
            foreach (var token in rows[i].Tokens)
                PlayToken(buffer, song, rows[i], token, Math.Clamp(pan, -WidestPan, WidestPan), random);
        }

        buffer.AddReverb(song.Reverb, ReverbDecaySeconds);
        buffer.FadeOut(partSeconds, partSeconds + RingOutSeconds);
        return buffer;
    }

    private void PlayToken(AudioBuffer buffer, Song song, SongRow row, SongToken token, double pan, SeededRandom random)
    {
        if (token.IsRest)
            return;
        var timingError = (int)(random.Between(-LargestTimingErrorSeconds, LargestTimingErrorSeconds) * BankFile.Frequency);
        var start = Math.Max(0, AudioBuffer.FramesIn(token.Beat * song.BeatSeconds) + timingError);
        var gain = Amplitude.FromDecibels(row.Db) * random.Between(QuietestNote, 1) * (token.Beat % song.BeatsPerBar == 0 ? DownbeatAccent : 1);
        if (!catalog.HasInstrument(row.Performer))
        {
            var effect = effects.Synthesize(row.Performer);
            if (effect.Channels != 1)
                throw song.Fault($"the effect \"{row.Performer}\" is in stereo, which a song cannot play");
            buffer.Mix(effect.Samples, start, gain, pan);
            return;
        }

        foreach (var name in token.Text.Split('+'))
        {
            var note = MidiNote.Parse(name) ?? throw song.Fault($"\"{name}\" is no note");
            var samples = catalog.Instrument(row.Performer).Play(MidiNote.ToHertz(note), token.Length * song.BeatSeconds, random);
            buffer.Mix(samples, start, gain, pan);
        }
    }
}
