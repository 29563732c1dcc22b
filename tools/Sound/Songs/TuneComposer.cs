using System;
using System.Collections.Generic;

namespace WrenfoldTools.Sound;

/// <summary>Composes a short tune for a music event without a score. The path of the event determines the result.</summary>
public static class TuneComposer
{
    private const int BarsPerPart = 4;
    private const int BeatsPerBar = 4;
    private const int DegreesPerOctave = 7;

    /// <summary>The MIDI note of degree 0.</summary>
    private const int MiddleC = 60;

    /// <summary>The share of beats on which the melody rests, apart from the first beat of a bar.</summary>
    private const double RestShare = 0.3;

    /// <summary>Chord progressions, with a chord for each bar. Degree 0 is the tonic.</summary>
    private static readonly int[][] Progressions = [[0, 5, 3, 4], [0, 3, 4, 0], [0, 4, 5, 3], [3, 4, 2, 5], [0, 2, 3, 4]];

    // The tempos among which the path chooses, in beats per minute.
    private const int SlowestTempo = 84;
    private const int TempoStep = 6;
    private const int TempoCount = 5;

    /// <summary>The largest number of semitones by which a tune is raised or lowered.</summary>
    private const int MaxTranspose = 2;

    private static readonly string[] MelodyInstruments = ["marimba", "kalimba", "harp", "glockenspiel"];

    public static Song Compose(AudioEvent audioEvent)
    {
        var random = new SeededRandom(audioEvent.Path);
        var isLoop = audioEvent.Playback == "loop" || audioEvent.Name.StartsWith("bgm", StringComparison.Ordinal);
        var tempo = SlowestTempo + random.NextIndex(TempoCount) * TempoStep;
        var song = new Song { Path = audioEvent.Path, Tempo = tempo, BeatsPerBar = BeatsPerBar };
        var progression = Progressions[random.NextIndex(Progressions.Length)];
        var instrument = MelodyInstruments[random.NextIndex(MelodyInstruments.Length)];
        var transpose = random.NextIndex(2 * MaxTranspose + 1) - MaxTranspose;
        var partCount = isLoop ? 4 : 1;
        for (var i = 0; i < partCount; i++)
            song.Parts.Add(ComposePart($"part{i}", progression, instrument, transpose, endsOnTonic: !isLoop, random));
        if (isLoop)
            song.Parts[^1].Jumps.Add(new SongJump("part0"));
        return song;
    }

    private static SongPart ComposePart(string name, int[] progression, string instrument, int transpose, bool endsOnTonic, SeededRandom random)
    {
        var melody = new List<SongToken>();
        var bass = new List<SongToken>();
        var guitar = new List<SongToken>();
        var degree = DegreesPerOctave;
        for (var bar = 0; bar < BarsPerPart; bar++)
        {
            var chord = endsOnTonic && bar == BarsPerPart - 1 ? 0 : progression[bar];
            var barStart = bar * BeatsPerBar;
            // The root of the chord two octaves lower, and then its fifth.
            bass.Add(new SongToken(barStart, 2, NoteName(chord - 14, transpose)));
            bass.Add(new SongToken(barStart + 2, 2, NoteName(chord - 10, transpose)));
            for (var beat = 0; beat < BeatsPerBar; beat++)
            {
                guitar.Add(new SongToken(barStart + beat, 1, NoteName(chord + beat % 3 * 2, transpose)));
                if (beat > 0 && random.NextDouble() < RestShare)
                    continue;
                // Strong beats have notes of the chord, and the beats between them steps of the scale.
                if (beat % 2 == 0)
                    degree = NearestChordNote(degree, chord);
                else
                    degree += random.NextDouble() < 0.5 ? 1 : -1;
                melody.Add(new SongToken(barStart + beat, 1, NoteName(degree, transpose)));
            }
        }

        return new SongPart
        {
            Name = name,
            Bars = BarsPerPart,
            Rows =
            [
                new SongRow(instrument, 0, IsSung: false, melody),
                new SongRow("bass", -3, IsSung: false, bass),
                new SongRow("guitar", -9, IsSung: false, guitar),
            ],
        };
    }

    private static int NearestChordNote(int degree, int chord)
    {
        int[] chordNotes = [chord + 5, chord + 7, chord + 9, chord + 11];
        var nearest = chordNotes[0];
        foreach (var note in chordNotes)
        {
            if (Math.Abs(note - degree) < Math.Abs(nearest - degree))
                nearest = note;
        }

        return nearest;
    }

    /// <summary>The name of a note of the major scale, transposed by semitones. Degree 0 without transposition is middle C.</summary>
    private static string NoteName(int degree, int transpose)
    {
        string[] names = ["C", "C#", "D", "D#", "E", "F", "F#", "G", "G#", "A", "A#", "B"];
        int[] majorScale = [0, 2, 4, 5, 7, 9, 11];
        var octave = (int)Math.Floor((double)degree / DegreesPerOctave);
        var note = MiddleC + transpose + octave * 12 + majorScale[degree - octave * DegreesPerOctave];
        return names[note % 12] + (note / 12 - 1);
    }
}
