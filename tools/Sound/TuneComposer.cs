/*
 * Composes a short tune that depends only on the event's path and whether it loops. Compose draws
 * the tempo, chord row, lead instrument and key from one generator seeded with the path, then
 * passes that generator on to MakePart. The order of draws is therefore part of the result:
 * adding, removing or moving one changes existing tunes. MakePart writes notes as scale steps, and
 * Note turns them into pitch names.
 */
using System;
using System.Collections.Generic;

namespace WrenfoldTools.Sound;

/// <summary>Composes a little tune for music that nobody wrote a score for; the name of the event decides how it goes.</summary>
public static class TuneComposer
{
    /// <summary>Chords of the key of C, as steps of its scale, that follow each other well.</summary>
    private static readonly int[][] Rows = [[0, 5, 3, 4], [0, 3, 4, 0], [0, 4, 5, 3], [3, 4, 2, 5], [0, 2, 3, 4]];

    private static readonly string[] Leads = ["marimba", "kalimba", "harp", "glockenspiel"];

    public static Song Compose(AudioEvent described)
    {
        var chance = new SeededRandom(described.Path);
        var loops = described.Playback == "loop" || described.Name.StartsWith("bgm", StringComparison.Ordinal);
        var song = new Song { Path = described.Path, Tempo = 84 + chance.Below(5) * 6 };
        var row = Rows[chance.Below(Rows.Length)];
        var lead = Leads[chance.Below(Leads.Length)];
        var key = chance.Below(5) - 2;
        var count = loops ? 4 : 1;
        // A looping tune gets four parts with the same chords, lead and key. Their melodies can
        // differ, because the generator runs on from part to part.
        for (var i = 0; i < count; i++)
            song.Parts.Add(MakePart($"part{i}", row, lead, key, isLast: !loops, chance));
        if (loops)
            song.Parts[^1].Ways.Add(("part0", null, 0, false));
        return song;
    }

    private static SongPart MakePart(string name, int[] chords, string lead, int key, bool isLast, SeededRandom chance)
    {
        var melody = new List<(double Beat, double Length, string Text)>();
        var bass = new List<(double Beat, double Length, string Text)>();
        var strings = new List<(double Beat, double Length, string Text)>();
        var step = 7;
        for (var bar = 0; bar < 4; bar++)
        {
            // A tune that ends closes on the keynote chord, whatever its row says; a looping one
            // keeps the row's last chord.
            var chord = isLast && bar == 3 ? 0 : chords[bar];
            bass.Add((bar * 4, 2, Note(chord - 14, key)));
            bass.Add((bar * 4 + 2, 2, Note(chord - 10, key)));
            for (var beat = 0; beat < 4; beat++)
            {
                // The steps added are 0, 2, 4, 0: root, third, fifth and root again.
                strings.Add((bar * 4 + beat, 1, Note(chord + beat % 3 * 2, key)));
                // Beat 0 is never skipped and draws no number for it, so each bar opens with a
                // melody note.
                if (beat > 0 && chance.Next() < 0.3)
                    continue;
                // Chord notes on the strong beats, steps between them.
                step = beat % 2 == 0 ? Nearest(step, chord) : step + (chance.Next() < 0.5 ? 1 : -1);
                melody.Add((bar * 4 + beat, 1, Note(step, key)));
            }
        }

        return new SongPart
        {
            Name = name,
            Bars = 4,
            Rows = [new SongRow(lead, 0, false, melody), new SongRow("bass", -3, false, bass), new SongRow("guitar", -9, false, strings)],
        };
    }

    private static int Nearest(int step, int chord)
    {
        // The range moves with the chord, which stops the melody from drifting away. On a tie the
        // lower candidate wins: step 8 over chord 0 gives 7, not 9.
        int[] steps = [chord + 5, chord + 7, chord + 9, chord + 11];
        var best = steps[0];
        foreach (var candidate in steps)
        {
            if (Math.Abs(candidate - step) < Math.Abs(best - step))
                best = candidate;
        }

        return best;
    }

    /// <summary>A step of the scale, where 0 is the keynote above middle C.</summary>
    private static string Note(int step, int key)
    {
        string[] names = ["C", "C#", "D", "D#", "E", "F", "F#", "G", "G#", "A", "A#", "B"];
        int[] scale = [0, 2, 4, 5, 7, 9, 11];
        // Rounding down keeps the scale index within 0 to 6 for the negative steps of the bass.
        // Step -10 in key 0 gives octave -2 and index 4, so 60 - 24 + 7 = 43, which is "G2".
        var octave = (int)Math.Floor(step / 7.0);
        var half = 60 + key + octave * 12 + scale[step - octave * 7];
        return names[half % 12] + (half / 12 - 1);
    }
}
