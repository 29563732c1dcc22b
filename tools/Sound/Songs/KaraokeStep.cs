using System;
using System.Globalization;
using System.Text;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>Writes the subtitles of songs that timelines play: a line for each sung part, in which each word lights up when it is sung.</summary>
public sealed class KaraokeStep : IContentStep
{
    public string Name => "karaoke";

    public int Version => 2;

    public ContentStage Stage => ContentStage.Recipes;

    public string? JobOf(string file) => file.EndsWith(".song", StringComparison.Ordinal) ? file : null;

    public void Run(ContentContext context)
    {
        var song = SongReader.ReadFile(context.File, SoundSources.Of(context));
        if (song is { IsClip: true, IsSung: true })
            context.AddSource($"assets/{song.Path}.txt", Encoding.UTF8.GetBytes(WriteSubtitles(song)));
    }

    /// <summary>Writes the subtitles of a song in the format Advanced SubStation Alpha.</summary>
    public static string WriteSubtitles(Song song)
    {
        var script = new StringBuilder("""
            [Script Info]
            ScriptType: v4.00+

            [Events]
            Format: Layer, Start, End, Style, Name, MarginL, MarginR, MarginV, Effect, Text

            """.ReplaceLineEndings("\n"));
        // A line appears as soon as the one before has ended.
        var start = 0;
        foreach (var words in song.LyricLines())
        {
            var text = new StringBuilder($"{{\\k{ToHundredths(words[0].Start) - start}}}");
            for (var i = 0; i < words.Count; i++)
            {
                var wordEnd = i + 1 < words.Count ? words[i + 1].Start : words[i].End;
                var separator = i + 1 < words.Count ? " " : "";
                text.Append(CultureInfo.InvariantCulture, $"{{\\k{ToHundredths(wordEnd) - ToHundredths(words[i].Start)}}}{words[i].Text}{separator}");
            }

            var end = ToHundredths(words[^1].End);
            script.Append($"Dialogue: 0,{FormatTime(start)},{FormatTime(end)},Default,,0,0,0,,{text}\n");
            start = end;
        }

        return script.ToString();
    }

    private static int ToHundredths(double seconds) => (int)Math.Round(seconds * 100);

    private static string FormatTime(int hundredths) =>
        string.Create(CultureInfo.InvariantCulture, $"{hundredths / 360_000}:{hundredths / 6000 % 60:00}:{hundredths / 100 % 60:00}.{hundredths % 100:00}");
}
