using System.Collections.Generic;
using System.Linq;
using System.Text.Json.Serialization;

namespace WrenfoldTools.Sound;

/// <summary>A tune or a song: parts with markers and ways out of them, and what is played and sung in each.</summary>
public sealed class Song
{
    /// <summary>The path of the event without its beginning, or that of the clip.</summary>
    public required string Path { get; init; }

    [JsonIgnore]
    public string Name => Path[(Path.LastIndexOf('/') + 1)..];

    /// <summary>Whether it becomes a clip for timelines and not an event.</summary>
    public bool IsClip { get; init; }

    /// <summary>Further events that play the same.</summary>
    public List<string> Also { get; } = [];

    public double Tempo { get; set; } = 100;

    public int Beats { get; set; } = 4;

    /// <summary>How much room is around the instruments.</summary>
    public double Room { get; set; } = 0.25;

    public List<SongPart> Parts { get; } = [];

    public double BeatSeconds => 60 / Tempo;

    public bool IsSung => Parts.Any(static part => part.Rows.Any(static row => row.IsSung));

    /// <summary>What is sung in each part, from the start to the end without repeats: the words with their seconds.</summary>
    public IEnumerable<IReadOnlyList<(string Text, double Start, double End)>> SungLines() =>
        SungPhrases().GroupBy(static sung => sung.Part).Select(static part =>
        part.SelectMany(static sung => sung.Phrase.Words.Select(word =>
            (word.Text, sung.Start + SingingSynthesizer.Lead + word.Notes[0].Start, sung.Start + SingingSynthesizer.Lead + word.Notes[^1].End))).ToArray());

    /// <summary>All phrases from the start to the end without repeats, with the seconds at which their clips begin.</summary>
    public IEnumerable<(SongPart Part, double Start, SungPhrase Phrase)> SungPhrases()
    {
        var start = 0.0;
        foreach (var part in Parts)
        {
            foreach (var phrase in part.Rows.Where(static row => row.IsSung).SelectMany(row => SungPhrase.In(this, row)))
                yield return (part, start + phrase.Beat * BeatSeconds, phrase);
            start += part.Bars * Beats * BeatSeconds;
        }
    }
}
