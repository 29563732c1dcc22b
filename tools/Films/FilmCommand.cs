using System;
using System.IO;
using System.Linq;
using Client.Activities;
using Client.Learning;
using EngineClient;
using GameEngine;
using Tech.Flow;
using Tech.General;
using Velmont.Curriculum.Data.Documents;

namespace WrenfoldTools.Films;

/// <summary>Records a nursery rhyme as a film, for the asset host.</summary>
public sealed class FilmCommand : ToolCommand
{
    private const int PicturesPerSecond = 25;

    // The proportions of the game's canvas, so that the picture has no bars.
    private const int Width = 704;
    private const int Height = 480;
    private const double LongestSeconds = 120;

    public override string Name => "film";

    public override string Summary => "RHYME FILE.mp4: records a nursery rhyme";

    public override int Run(string[] arguments)
    {
        if (arguments is not [var rhyme, var file])
        {
            Console.Error.WriteLine($"Usage: ./tool {Name} {Summary}");
            return 1;
        }

        using var host = new EngineHost(new EngineOptions
        {
            BootScene = nameof(ActivityQuickStart),
            HasWindow = true,
            IsForScreenshots = true,
            Width = Width,
            Height = Height,
            StreamingFolder = "build/content/streaming",
            Packs = ["build/content/content.pack"],
        });
        Rand.Seed(1);
        InputFeed.Exclusive = true;
        host.SkipsRendering = true;
        Record(host, Play(host, rhyme).Timeline, file);
        return 0;
    }

    /// <summary>Starts the rhyme, and returns when its first picture is to be seen.</summary>
    private static RhymePhysical Play(EngineHost host, string rhyme)
    {
        ActivityQuickStart? start = null;
        while (start is not { IsReadyToStart: true })
        {
            host.Step();
            start = Scenes.Loaded.SelectMany(static scene => scene.Roots).SelectMany(static root => root.GetBelow<ActivityQuickStart>()).FirstOrDefault();
        }

        start.ShowsButtons = false;
        var data = new NurseryRhymeActivityData(new NurseryRhymeDataSourceDocument { NurseryRhymeID = rhyme });
        var sequence = ActivityQuickStart.Play(EngineActivityType.NurseryRhyme, data);
        // The interface stays away until this ends.
        sequence.CommonUIBlockers.Add(new Transient());
        while (sequence.MainLoop is not NurseryRhymeActivity { Rhyme.Timeline.Time: > 0 })
            host.Step();
        return ((NurseryRhymeActivity)sequence.MainLoop).Rhyme!;
    }

    private static void Record(EngineHost host, TimelineDirector timeline, string file)
    {
        var picture = Path.GetTempFileName();
        var sound = SoundFrom(timeline.Timeline!, timeline.Time);
        var count = (int)(Math.Min(timeline.Timeline!.Duration - timeline.Time, LongestSeconds) * PicturesPerSecond);
        using var film = new FilmWriter(Width, Height, PicturesPerSecond);
        host.SkipsRendering = false;
        for (var i = 0; i < count; i++)
        {
            Window.SaveScreenshot(picture);
            host.Step(1f / PicturesPerSecond);
            film.Add(Texture.Decode(File.ReadAllBytes(picture)));
        }

        File.Delete(picture);
        film.Save(file, sound);
        Console.WriteLine($"{file}: {count / PicturesPerSecond} s, {new FileInfo(file).Length / 1024} KB");
    }

    /// <summary>The song of a timeline, as it is heard from a time on.</summary>
    private static AudioClip SoundFrom(Timeline timeline, double seconds)
    {
        var song = timeline.Tracks.First(static track => track is ISoundTrack).Clips[0];
        var clip = ((SoundClipAsset)song.Asset!).Clip!;
        var skipped = (int)((seconds - song.Start) * clip.Frequency) * clip.Channels;
        float[] samples = skipped < 0 ? [.. new float[-skipped], .. clip.Data] : [.. clip.Data[skipped..]];
        return AudioClip.Create(clip.Name, samples, clip.Channels, clip.Frequency);
    }
}
