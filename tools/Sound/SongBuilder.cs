/*
 * Renders a song into one list of sounds, and into parts that refer to them by index. Make first
 * has Play mix the instruments of each part into a strip and levels all strips with one gain. Then
 * each part gets its markers, jumps and cues, for which Sing adds a clip for each phrase or
 * option. Cues hold positions in the shared list, so sounds may only be added at its end. MakeClip
 * takes the same path and renders the result.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using GameEngine;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>Plays and sings a song into an event: the instruments of each part in one sound, words that depend on a choice as cues.</summary>
public sealed class SongBuilder(EffectSynthesizer effects, SpeakerCatalog cast, SpeechSynthesizer speech, SongWords words)
{
    /// <summary>How far the instruments stay below a voice.</summary>
    private const double BelowVoice = 10;

    /// <summary>Strings and room ring so long into what follows.</summary>
    private const double Tail = 2;

    /// <summary>The sound of a choice whose parameter is 0.</summary>
    private const int Silence = -1;

    /// <summary>All that a song is made from besides its own text.</summary>
    public string Describe(Song song)
    {
        var names = song.Parts.SelectMany(static part => part.Rows).Select(static row => row.Name).Distinct().Order(StringComparer.Ordinal);
        return string.Join('\n', names.Select(name => cast.Knows(name) ? $"{name} {cast[name]}" : effects.Describe(name))) + words.Describe(song);
    }

    /// <summary>The event with its sounds. Parameters keep the places that they have in the list.</summary>
    public BankContent Make(Song song, BankEvent described, double loudness)
    {
        var sounds = new List<BankSound>();
        // A part that is like another gets no strip here: it looks up the strip of the part it
        // names, which must therefore not be like a third one.
        var plays = song.Parts.Where(static part => part.Like == null).ToDictionary(static part => part.Name, part => Play(song, part));
        // One gain for all strips keeps the parts as loud against each other as they were mixed.
        // With voices, a wanted -20 becomes -30.
        var gain = GainFor(plays.Values, song.IsSung ? loudness - BelowVoice : loudness);
        var stems = plays.ToDictionary(static pair => pair.Key, pair =>
        {
            sounds.Add(SoundPacker.PackAsIs(Clip(pair.Value), gain));
            return sounds.Count - 1;
        });
        var parts = song.Parts.Select(part => new BankPart
        {
            Length = Frames(song, part.Bars * song.Beats),
            Markers = part.Marks.OrderBy(static mark => mark.Beat).Select(mark => new BankMarker(Frames(song, mark.Beat), mark.Name)).ToArray(),
            Cues = Cues(song, part, stems[part.Like ?? part.Name], described, loudness, sounds),
            Jumps = part.Ways.Select(way => Jump(song, described, way)).ToArray(),
        }).ToArray();
        return new BankContent { Events = [described with { Parts = parts }], Sounds = sounds };
    }

    /// <summary>The whole song in a row, as a clip.</summary>
    public AudioClip MakeClip(Song song, double loudness)
    {
        var content = Make(song, new BankEvent(), loudness);
        var renderer = new SoundRenderer([BankFile.Write(content)]);
        // Each part counts once: 8 bars of 4 beats at tempo 120 last 16 seconds, and the 4 more
        // leave room for the last tail.
        return renderer.Render(Guid.Empty, song.Parts.Sum(part => part.Bars * song.Beats) * song.BeatSeconds + 4).Clip;
    }

    private static int Frames(Song song, double beats) => AudioBuffer.FramesOf(beats * song.BeatSeconds);

    private static AudioClip Clip(AudioBuffer strip) => AudioClip.Create("", strip.Samples.ToArray(), strip.Channels, BankFile.Frequency);

    private static double GainFor(IEnumerable<AudioBuffer> strips, double loudness)
    {
        // The strips are measured end to end as one sound with the 2 channels that Play gives
        // them. Measured -26 and wanted -20 make a gain of 10^(6/20), about 2; silence keeps 1.
        var all = strips.SelectMany(static strip => strip.Samples.ToArray()).ToArray();
        var measured = LoudnessMeter.Measure(all, 2, BankFile.Frequency);
        return measured <= LoudnessMeter.Silence ? 1 : Math.Pow(10, (loudness - measured) / 20);
    }

    private static BankJump Jump(Song song, BankEvent described, (string Part, string? Parameter, float Value, bool Not) way)
    {
        var to = song.Parts.FindIndex(part => part.Name == way.Part);
        if (to < 0)
            throw new ContentException($"the song {song.Path} has no part \"{way.Part}\"");
        return way.Parameter == null ? new BankJump(to) : new BankJump(to, new BankCondition(Parameter(described, way.Parameter), way.Value, way.Not));
    }

    private static int Parameter(BankEvent described, string name)
    {
        for (var i = 0; i < described.Parameters.Count; i++)
        {
            if (described.Parameters[i].Name == name)
                return i;
        }

        throw new ContentException($"{described.Path} has no parameter \"{name}\"");
    }

    private AudioBuffer Play(Song song, SongPart part)
    {
        var strip = new AudioBuffer(2, part.Bars * song.Beats * song.BeatSeconds);
        // Each part has its own seed, so a change in one leaves the chance in the others alone.
        // Within a part the tokens draw in turn, so a new one alters those after it.
        var chance = new SeededRandom(song.Path + part.Name);
        var players = part.Rows.Where(static row => !row.IsSung).ToArray();
        for (var i = 0; i < players.Length; i++)
        {
            // Spread over the stage, the first in its middle.
            var side = players.Length < 2 ? 0 : (i % 2 == 0 ? 0.15 : -0.15) * i;
            // The places run 0, -0.15, 0.3, -0.45, 0.6; a sixth instrument would stand at -0.75
            // and is held at -0.6.
            foreach (var (beat, length, text) in players[i].Tokens)
                PlayToken(strip, song, players[i], beat, length, text, Math.Clamp(side, -0.6, 0.6), chance);
        }

        // The room comes before the fade, so that its ring dies away within the tail too.
        strip.AddRoom(song.Room, 1.1f);
        var end = part.Bars * song.Beats * song.BeatSeconds;
        strip.FadeOut(end, end + Tail);
        return strip;
    }

    private void PlayToken(AudioBuffer strip, Song song, SongRow row, double beat, double length, string text, double side, SeededRandom chance)
    {
        // A "_" arrives here only from the start of a row, where the reader has no token to
        // lengthen.
        if (text is "-" or "_")
            return;
        // Nobody plays like a machine.
        var at = Math.Max(0, Frames(song, beat) + (int)(chance.Between(-0.004, 0.004) * BankFile.Frequency));
        // A row at -6 dB gives about 0.5; chance takes up to 15 percent off, and the first beat of
        // a bar adds 12. All notes of a chord share this gain and start.
        var gain = Math.Pow(10, row.Db / 20) * chance.Between(0.85, 1) * (beat % song.Beats == 0 ? 1.12 : 1);
        if (!effects.HasInstrument(row.Name))
        {
            strip.Add(effects.Make(row.Name).Samples, at, gain, side);
            return;
        }

        foreach (var note in text.Split('+'))
        {
            var key = MidiNote.Key(note) ?? throw new ContentException($"\"{note}\" in {song.Path} is no note");
            strip.Add(effects.Instrument(row.Name).Play(MidiNote.Hertz(key), length * song.BeatSeconds, chance), at, gain, side);
        }
    }

    private List<BankCue> Cues(Song song, SongPart part, int stem, BankEvent described, double loudness, List<BankSound> sounds)
    {
        // Voices begin their consonants before the beat, so the instruments wait for them.
        var cues = new List<BankCue> { new() { At = song.IsSung ? AudioBuffer.FramesOf(SingingSynthesizer.Lead) : 0, Choices = [new BankChoice(stem)] } };
        foreach (var row in part.Rows.Where(static row => row.IsSung))
            cues.AddRange(SungPhrase.In(song, row).Select(phrase => Sing(song, row, phrase, described, loudness, sounds)));
        // A phrase on beat 0 comes before the instruments, which start 0.12 seconds later in a
        // sung song. The sort is stable, so cues at the same frame keep their order.
        return [.. cues.OrderBy(static cue => cue.At)];
    }

    private BankCue Sing(Song song, SongRow row, SungPhrase phrase, BankEvent described, double loudness, List<BankSound> sounds)
    {
        var choices = new List<BankChoice>();
        int[] parameters = [];
        if (phrase.Choice is { } name)
        {
            parameters = [Parameter(described, SongWords.ParameterOf(name))];
            choices.Add(new BankChoice(Silence, 0));
            // Value 0 is silence, so options count from 1: value 2 picks the second. Each option
            // is a clip of the whole phrase.
            foreach (var (i, option) in words.Of(name).Index())
                choices.Add(new BankChoice(Add(phrase.WordsFor(option)), i + 1));
        }
        else
        {
            choices.Add(new BankChoice(Add(phrase.Words)));
        }

        // The row's decibels act on the cue here, while those of an instrument are already mixed
        // into its strip.
        return new BankCue { At = Frames(song, phrase.Beat), PickParameters = parameters, Choices = choices, Gain = (float)Math.Pow(10, row.Db / 20) };

        int Add(IReadOnlyList<SungWord> sung)
        {
            sounds.Add(SoundPacker.Pack(speech.Sing(cast[row.Name], sung), loudness));
            return sounds.Count - 1;
        }
    }
}
