using System;
using System.Collections.Generic;
using System.Linq;
using GameEngine;

namespace WrenfoldTools.Sound;

/// <summary>Builds events and audio clips from the scores of songs. Each part has one sound for its instruments, and others for its sung phrases.</summary>
public sealed class SongBuilder(EffectCatalog catalog, EffectSynthesizer effects, UtteranceSounds sounds, SongWords words)
{
    /// <summary>The difference in loudness between singers and the instruments, before these are softened in sung bars.</summary>
    private const double AccompanimentDecibelsBelowVoice = 12;

    /// <summary>The level of the instruments in bars in which somebody sings, compared with other bars. At the same level they would cover words.</summary>
    private const double SungBarDecibels = -6;

    /// <summary>The time before a bar in which the instruments change to its level.</summary>
    private const double LevelChangeSeconds = 0.25;

    /// <summary>The longest time in which the last sounds of an audio clip can fade after the last part of its song.</summary>
    private const double ClipEndSeconds = 4;

    private readonly AccompanimentSynthesizer _accompaniment = new(catalog, effects);

    /// <summary>Describes the performers of a song and the words that its parameters choose. Cache keys also need the score and the loudness.</summary>
    public string Describe(Song song)
    {
        var players = song.Parts.SelectMany(static part => part.Rows).Where(static row => !row.IsSung).Select(static row => row.Performer);
        var played = players.Distinct().Order(StringComparer.Ordinal).Select(catalog.Describe);
        var sung = UtterancesOf(song).Select(utterance => sounds.Find(utterance).Description);
        return string.Join('\n', played.Concat(sung)) + words.Describe(song);
    }

    /// <summary>Everything that is sung in a song, for all values of its parameters.</summary>
    public IEnumerable<Utterance> UtterancesOf(Song song) =>
        from row in song.Parts.SelectMany(static part => part.Rows)
        where row.IsSung
        from phrase in SungPhrase.ReadAll(song, row)
        from version in VersionsOf(song, phrase)
        select Utterance.Sung(row.Performer, version, song.Reverb);

    /// <summary>Builds the event of a song.</summary>
    /// <param name="song">The score.</param>
    /// <param name="template">The event without its parts.</param>
    /// <param name="loudness">The loudness of the singers in LUFS, or that of the instruments if nobody sings.</param>
    public BankContent Build(Song song, BankEvent template, double loudness)
    {
        var packed = new List<BankSound>();
        var accompaniments = song.Parts.Where(static part => part.RepeatedPart == null)
            .ToDictionary(static part => part, part => _accompaniment.Play(song, part));
        var gain = GainFor(accompaniments.Values, song.IsSung ? loudness - AccompanimentDecibelsBelowVoice : loudness);
        var soundOfPart = new Dictionary<string, int>();
        foreach (var (part, buffer) in accompaniments)
        {
            SoftenSungBars(song, part, buffer);
            soundOfPart.Add(part.Name, packed.Count);
            packed.Add(SoundPacker.PackWithGain(buffer.ToClip(), gain));
        }

        var parts = song.Parts.Select(part => new BankPart
        {
            Length = AudioBuffer.FramesIn(song.SecondsOf(part)),
            Markers = part.Markers.OrderBy(static marker => marker.Beat).Select(marker => new BankMarker(FrameOf(song, marker), marker.Name)).ToArray(),
            Cues = CreateCues(song, part, soundOfPart[part.RepeatedPart ?? part.Name], template, loudness, packed),
            Jumps = part.Jumps.Select(jump => CreateJump(song, template, jump)).ToArray(),
        }).ToArray();
        return new BankContent { Events = [template with { Parts = parts }], Sounds = packed };
    }

    /// <summary>Builds an audio clip with all parts of a song in a row.</summary>
    public AudioClip BuildClip(Song song, double loudness)
    {
        var content = Build(song, new BankEvent(), loudness);
        var renderer = new SoundRenderer([BankFile.Write(content)]);
        return renderer.Render(Guid.Empty, song.Parts.Sum(song.SecondsOf) + ClipEndSeconds).Clip;
    }

    /// <summary>Markers of sung songs come a little before their beat is heard.</summary>
    private static int FrameOf(Song song, SongMarker marker) =>
        FramesIn(song, marker.Beat) + (song.IsSung ? AudioBuffer.FramesIn(SungPhrase.LeadSeconds - Song.MarkerLeadSeconds) : 0);

    private static int FramesIn(Song song, double beats) => AudioBuffer.FramesIn(beats * song.BeatSeconds);

    private static double GainFor(IReadOnlyCollection<AudioBuffer> buffers, double loudness)
    {
        var samples = new float[buffers.Sum(static buffer => buffer.Samples.Length)];
        var end = 0;
        foreach (var buffer in buffers)
        {
            buffer.Samples.CopyTo(samples.AsSpan(end));
            end += buffer.Samples.Length;
        }

        return SoundPacker.GainFor(samples, 2, BankFile.Frequency, loudness);
    }

    /// <param name="accompaniment">The instruments of the part in stereo.</param>
    private static void SoftenSungBars(Song song, SongPart part, AudioBuffer accompaniment)
    {
        var isSung = Enumerable.Range(0, (int)Math.Ceiling(part.Bars)).Select(bar => IsSung(song, part, bar)).ToArray();
        var barFrames = FramesIn(song, song.BeatsPerBar);
        var changeFrames = AudioBuffer.FramesIn(LevelChangeSeconds);
        var sungLevel = (float)Amplitude.FromDecibels(SungBarDecibels);
        var step = (1 - sungLevel) / changeFrames;
        var level = isSung[0] ? sungLevel : 1;
        var samples = accompaniment.Samples;
        for (var frame = 0; frame < accompaniment.Frames; frame++)
        {
            var bar = Math.Min((frame + changeFrames) / barFrames, isSung.Length - 1);
            level = Math.Clamp(isSung[bar] ? level - step : level + step, sungLevel, 1);
            samples[frame * 2] *= level;
            samples[frame * 2 + 1] *= level;
        }
    }

    private static bool IsSung(Song song, SongPart part, int bar)
    {
        var start = bar * song.BeatsPerBar;
        var end = start + song.BeatsPerBar;
        return part.Rows.Where(static row => row.IsSung).SelectMany(static row => row.Tokens)
            .Any(token => !token.IsRest && token.Beat < end && token.Beat + token.Length > start);
    }

    private static BankJump CreateJump(Song song, BankEvent template, SongJump jump)
    {
        var target = song.Parts.FindIndex(part => part.Name == jump.Part);
        if (target < 0)
            throw song.Fault($"there is no part \"{jump.Part}\"");
        return jump.Parameter == null
            ? new BankJump(target)
            : new BankJump(target, new BankCondition(IndexOfParameter(song, template, jump.Parameter), jump.Value, jump.IsNegated));
    }

    private static int IndexOfParameter(Song song, BankEvent template, string name)
    {
        try
        {
            return EventPartPlanner.IndexOfParameter(template.Parameters, name);
        }
        catch (FormatException fault)
        {
            throw song.Fault(fault.Message);
        }
    }

    /// <summary>The words and notes of a phrase for each entry of the list from which they are chosen, or its only ones.</summary>
    private IEnumerable<IReadOnlyList<SungWord>> VersionsOf(Song song, SungPhrase phrase) =>
        phrase.Choice == null ? [phrase.Words] : words.Of(song, phrase.Choice).Select(phrase.WordsFor);

    /// <param name="packed">The sounds of the song so far. Those that the phrases need are added.</param>
    private BankCue[] CreateCues(Song song, SongPart part, int accompaniment, BankEvent template, double loudness, List<BankSound> packed)
    {
        // Sung clips begin before their first beat, so the instruments start later.
        var accompanimentStart = song.IsSung ? AudioBuffer.FramesIn(SungPhrase.LeadSeconds) : 0;
        var cues = new List<BankCue> { new() { At = accompanimentStart, Choices = [new BankChoice(accompaniment)] } };
        foreach (var row in part.Rows.Where(static row => row.IsSung))
            cues.AddRange(SungPhrase.ReadAll(song, row).Select(phrase => CreateSungCue(song, row, phrase, template, loudness, packed)));
        return [.. cues.OrderBy(static cue => cue.At)];
    }

    /// <param name="packed">The sounds of the song so far. Those that the phrase needs are added.</param>
    private BankCue CreateSungCue(Song song, SongRow row, SungPhrase phrase, BankEvent template, double loudness, List<BankSound> packed)
    {
        var choices = new List<BankChoice>();
        int[] parameters = [];
        if (phrase.Choice == null)
        {
            choices.Add(new BankChoice(Sing(phrase.Words)));
        }
        else
        {
            parameters = [IndexOfParameter(song, template, SongWords.ParameterOf(phrase.Choice))];
            choices.Add(new BankChoice(EventBuilder.Silence, 0));
            foreach (var (index, version) in VersionsOf(song, phrase).Index())
                choices.Add(new BankChoice(Sing(version), index + 1));
        }

        return new BankCue
        {
            At = FramesIn(song, phrase.Beat),
            PickParameters = parameters,
            Choices = choices,
            Gain = (float)Amplitude.FromDecibels(row.Db),
        };

        int Sing(IReadOnlyList<SungWord> sungWords)
        {
            try
            {
                packed.Add(sounds.Find(Utterance.Sung(row.Performer, sungWords, song.Reverb)).Pack(loudness));
            }
            catch (FormatException fault)
            {
                throw song.Fault(fault.Message);
            }

            return packed.Count - 1;
        }
    }
}
