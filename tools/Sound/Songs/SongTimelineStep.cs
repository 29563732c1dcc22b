using System;
using System.Linq;
using GameEngine;
using Newtonsoft.Json.Linq;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>Writes the timeline of each sung audio clip: it plays the song, to which children sing and dance.</summary>
public sealed class SongTimelineStep : IContentStep
{
    /// <summary>The largest number of children on a stage. The tracks of missing children have no effect.</summary>
    private const int MaxChildren = 3;

    public string Name => "song-timelines";

    public int Version => 1;

    public ContentStage Stage => ContentStage.Recipes;

    public string? JobOf(string file) => file.EndsWith(".song", StringComparison.Ordinal) ? file : null;

    public void Run(ContentContext context)
    {
        var song = SongReader.ReadFile(context.File, SoundSources.Of(context));
        if (song is { IsClip: true, IsSung: true })
            context.AddSource($"assets/{song.Path}.timeline.json", Write(song));
    }

    private static JObject Write(Song song) => new()
    {
        ["tracks"] = new JArray(Enumerable.Range(1, MaxChildren)
            .Select(child => Track($"Animation Track Kid {child}", nameof(AnimationTrack), $"Kid/{song.Name}"))
            .Prepend(Track("Song", nameof(ClipTrack), song.Path))),
    };

    private static JObject Track(string name, string type, string clip) => new()
    {
        ["name"] = name,
        ["type"] = type,
        ["clips"] = new JArray(new JObject { ["clip"] = clip }),
    };
}
