using System.Linq;
using System.Text;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>Writes the timeline of each song that is a clip: it sounds, and children sing and dance to it.</summary>
public sealed class SongTimelineStep : IContentStep
{
    /// <summary>The most children that a stage has. Tracks without a child play nothing.</summary>
    private const int Children = 3;

    public string Name => "song-timelines";

    public int Version => 1;

    public ContentStage Stage => ContentStage.Recipes;

    public string? JobOf(string file) => file.EndsWith(".song", System.StringComparison.Ordinal) ? file : null;

    public void Run(ContentContext context)
    {
        var song = new SongReader(context.File, new SpeakerCatalog(SoundSources.Of(context)).Knows).Read(context.ReadText(context.File));
        if (song is { IsClip: true, IsSung: true })
            context.AddSource($"assets/{song.Path}.timeline.json", Encoding.UTF8.GetBytes(Write(song).ToString(Formatting.None)));
    }

    private static JObject Write(Song song) => new()
    {
        ["tracks"] = new JArray(Enumerable.Range(1, Children)
            .Select(child => Track($"Animation Track Kid {child}", "AnimationTrack", $"Kid/{song.Name}"))
            .Prepend(Track("Song", "ClipTrack", song.Path))),
    };

    private static JObject Track(string name, string type, string clip) => new()
    {
        ["name"] = name,
        ["type"] = type,
        ["clips"] = new JArray(new JObject { ["clip"] = clip }),
    };
}
