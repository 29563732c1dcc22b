using Client.Activities.Songs.Timelines;
using GameEngine;
using WrenfoldTools.Animators;
using WrenfoldTools.Code;
using WrenfoldTools.Content;
using WrenfoldTools.Sound;

namespace WrenfoldTools.Songs;

/// <summary>Bakes a family of timeline songs from its sheet and score: the scene, its timeline, the items, and the mappings that name them.</summary>
public sealed class BakedSongStep : IContentStep
{
    public string Name => "baked-songs";

    public int Version => 15;

    public ContentStage Stage => ContentStage.Assets;

    public string? JobOf(string file) => SongKeys.IsSheet(file) ? file : null;

    public void Run(ContentContext context)
    {
        var sheet = new SongSheet(context.File, context.ReadText(context.File));
        if (!sheet.IsTimelineSong)
            return;
        var sources = SoundSources.Of(context);
        var song = new TimelineSong(sheet, sources);
        TimelineRules.Check(song, new AudioTable(sources));

        var library = new AnimationLibrary(file => AnimatorStep.Read(context, file));
        AddItems(context, song);
        AddGestures(context, song, library);
        AddTimeline(context, song, library);
        context.Add(song.ScenePath, nameof(SceneTemplate), new SongSceneWriter(song, library, context).Write());
    }

    private static void AddItems(ContentContext context, TimelineSong song)
    {
        var items = new SongItemWriter(song);
        context.Add($"{song.Folder}/Data/{SongVocabItemMappings.Filename}", nameof(TextAsset), items.WriteMappings());
        foreach (var (path, template) in items.Templates)
            context.Add(path, nameof(ObjectTemplate), template);
    }

    private static void AddGestures(ContentContext context, TimelineSong song, AnimationLibrary library)
    {
        foreach (var kid in song.Kids)
        {
            foreach (var gesture in kid.Gestures)
            {
                var clip = new SongKidClips(song).Gesture(kid, gesture, library);
                context.Add($"{SongKeys.ClipFolder}/{clip.Name}", nameof(AnimationClip), AnimatorFormat.Write(clip));
            }
        }
    }

    private static void AddTimeline(ContentContext context, TimelineSong song, AnimationLibrary library)
    {
        var (timeline, clips) = new SongTimelineWriter(song, library).Write();
        context.Add(song.ScenePath, nameof(Timeline), timeline);
        foreach (var (path, clip) in clips)
            context.Add(path, nameof(AnimationClip), AnimatorFormat.Write(clip));
    }
}
