using System.Collections.Generic;
using System.Linq;
using System.Text.Json.Serialization;
using Tech.General;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>The score of a tune or a song.</summary>
public sealed class Song
{
    /// <summary>The time from the marker of a beat until the beat is heard, in which the program shows what the marker announces.</summary>
    public const double MarkerLeadSeconds = 0.12;

    /// <summary>The <see cref="Reverb"/> of songs that do not name another one.</summary>
    public const double UsualReverb = 0.25;

    /// <summary>The path of the event without "event:/", or that of the audio clip.</summary>
    public required string Path { get; init; }

    /// <summary>The file of the score, for error messages.</summary>
    [JsonIgnore]
    public string? File { get; init; }

    [JsonIgnore]
    public string Name => PathHelper.GetFileName(Path);

    /// <summary>Whether the song becomes an audio clip for timelines instead of an event.</summary>
    public bool IsClip { get; init; }

    /// <summary>The paths of further events that play the same song.</summary>
    public List<string> OtherPaths { get; } = [];

    /// <summary>The tempo in beats per minute.</summary>
    public double Tempo { get; set; } = 100;

    public int BeatsPerBar { get; set; } = 4;

    /// <summary>The level of the reverb on the instruments. That on the singers depends on it.</summary>
    public double Reverb { get; set; } = UsualReverb;

    public List<SongPart> Parts { get; } = [];

    public double BeatSeconds => 60 / Tempo;

    public bool IsSung => Parts.Any(static part => part.Rows.Any(static row => row.IsSung));

    public double BeatsOf(SongPart part) => part.Bars * BeatsPerBar;

    public double SecondsOf(SongPart part) => BeatsOf(part) * BeatSeconds;

    /// <summary>The lyrics of each sung part: the words with their times in seconds, if all parts are played once and in order.</summary>
    public IEnumerable<IReadOnlyList<(string Text, double Start, double End)>> LyricLines()
    {
        foreach (var part in SungPhrases().GroupBy(static sung => sung.Part))
            yield return part.SelectMany(static sung => sung.Phrase.Words.Select(word => TimeWord(word, sung.Start))).ToArray();
    }

    /// <summary>All sung phrases, with the times in seconds at which their clips begin if all parts are played once and in order.</summary>
    public IEnumerable<(SongPart Part, double Start, SungPhrase Phrase)> SungPhrases()
    {
        var start = 0.0;
        foreach (var part in Parts)
        {
            foreach (var phrase in part.Rows.Where(static row => row.IsSung).SelectMany(row => SungPhrase.ReadAll(this, row)))
                yield return (part, start + phrase.Beat * BeatSeconds, phrase);
            start += SecondsOf(part);
        }
    }

    /// <summary>Returns an exception for a fault in the score.</summary>
    public ContentException Fault(string reason, SongPart? part = null) => new(reason, File, part?.Line ?? 0);

    private static (string Text, double Start, double End) TimeWord(SungWord word, double clipStart)
    {
        var firstBeat = clipStart + SungPhrase.LeadSeconds;
        return (word.Text, firstBeat + word.Notes[0].Start, firstBeat + word.Notes[^1].End);
    }
}
