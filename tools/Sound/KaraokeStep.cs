using System;
using System.Globalization;
using System.Text;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>Writes the subtitles of songs that timelines play, a line for each part, so that each word lights up as it is sung.</summary>
public sealed class KaraokeStep : IContentStep
{
    public string Name => "karaoke";

    public int Version => 1;

    public ContentStage Stage => ContentStage.Recipes;

    public string? JobOf(string file) => file.EndsWith(".song", StringComparison.Ordinal) ? file : null;

    public void Run(ContentContext context)
    {
        var song = new SongReader(context.File, new SpeakerCatalog(SoundSources.Of(context)).Knows).Read(context.ReadText(context.File));
        if (song is { IsClip: true, IsSung: true })
            context.AddSource($"assets/{song.Path}.txt", Encoding.UTF8.GetBytes(Write(song)));
    }

    public static string Write(Song song)
    {
        var script = new StringBuilder("""
            [Script Info]
            ScriptType: v4.00+

            [Events]
            Format: Layer, Start, End, Style, Name, MarginL, MarginR, MarginV, Effect, Text

            """.ReplaceLineEndings("\n"));
        var shown = 0;
        foreach (var line in song.SungLines())
        {
            // A line shows as soon as the one before has ended; its first words light up when they are sung.
            var text = new StringBuilder($"{{\\k{Hundredths(line[0].Start) - shown}}}");
            for (var i = 0; i < line.Count; i++)
            {
                var end = i + 1 < line.Count ? line[i + 1].Start : line[i].End;
                var separator = i + 1 < line.Count ? " " : "";
                text.Append(CultureInfo.InvariantCulture, $"{{\\k{Hundredths(end) - Hundredths(line[i].Start)}}}{line[i].Text}{separator}");
            }

            var until = Hundredths(line[^1].End);
            script.Append($"Dialogue: 0,{Stamp(shown)},{Stamp(until)},Default,,0,0,0,,{text}\n");
            shown = until;
        }

        return script.ToString();
    }

    private static int Hundredths(double seconds) => (int)Math.Round(seconds * 100);

    private static string Stamp(int hundredths) =>
        string.Create(CultureInfo.InvariantCulture, $"{hundredths / 360_000}:{hundredths / 6000 % 60:00}:{hundredths / 100 % 60:00}.{hundredths % 100:00}");
}
