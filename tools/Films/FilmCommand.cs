/*
 * Plays one nursery rhyme in an engine host and saves it as a video, one fixed step of game time
 * per frame. Run checks the arguments and the rhyme's name, then lets Play step the host, with
 * rendering off, until the rhyme's timeline moves. Record goes on from that point: it takes a
 * screenshot for each step and hands it to a FilmWriter, which finally adds the song that
 * SoundFrom has cut to the same starting time.
 */
using System;
using System.Diagnostics;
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

/// <summary>Records a nursery rhyme as a video for the asset host.</summary>
public sealed class FilmCommand : ToolCommand
{
    /// <summary>
    /// Serves as the encoder's frame rate, for the frame count and for the game time of each step,
    /// so that picture and sound keep the same pace.
    /// </summary>
    private const int FramesPerSecond = 25;

    // The aspect ratio of the game's canvas, so that the video has no bars.
    private const int Width = 704;
    private const int Height = 480;

    /// <summary>The time limit in seconds for loading the program, and again for starting the rhyme.</summary>
    private const double StartLimitSeconds = 120;

    private const string Catalogue = "Activities/NurseryRhyme/NurseryRhymeSO";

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
            StreamingFolder = BuiltContent.StreamingFolder,
            Packs = [BuiltContent.RequirePack()],
        });
        var rhymes = ContentPack.Load<NurseryRhymeSO>(Catalogue)!.IncludedRhymeNames;
        if (!rhymes.Contains(rhyme))
        {
            Console.Error.WriteLine($"There is no rhyme \"{rhyme}\". The rhymes are {string.Join(", ", rhymes)}.");
            return 1;
        }

        // With a fixed seed, the random draws from Rand repeat from one recording to the next.
        Rand.Seed(1);
        InputFeed.Exclusive = true;
        host.SkipsRendering = true;
        Record(host, Play(host, rhyme).Timeline, file);
        return 0;
    }

    /// <summary>Starts the rhyme, and returns when its timeline has begun to play.</summary>
    private static RhymePhysical Play(EngineHost host, string rhyme)
    {
        ActivityQuickStart? start = null;
        StepUntil(host, () =>
        {
            // Searched anew before each step, because the boot scene may not be loaded yet. A null
            // result fails the pattern below, and the host steps on.
            start = Scenes.Loaded.SelectMany(static scene => scene.Roots).SelectMany(static root => root.GetBelow<ActivityQuickStart>()).FirstOrDefault();
            return start is { IsReadyToStart: true };
        });
        start!.ShowsButtons = false;
        var data = new NurseryRhymeActivityData(new NurseryRhymeDataSourceDocument { NurseryRhymeID = rhyme });
        var sequence = ActivityQuickStart.Play(EngineActivityType.NurseryRhyme, data);
        // Hides the interface for as long as this transient lives.
        sequence.CommonUIBlockers.Add(new Transient());
        StepUntil(host, () => sequence.MainLoop is NurseryRhymeActivity { Rhyme.Timeline.Time: > 0 });
        return ((NurseryRhymeActivity)sequence.MainLoop!).Rhyme!;
    }

    private static void StepUntil(EngineHost host, Func<bool> condition)
    {
        // The limit counts real time, not game time. It is checked between steps and starts anew
        // with each call.
        var start = Stopwatch.GetTimestamp();
        while (!condition())
        {
            if (Stopwatch.GetElapsedTime(start).TotalSeconds > StartLimitSeconds)
                throw new TimeoutException($"The rhyme did not start within {StartLimitSeconds} s.");
            host.Step();
        }
    }

    private static void Record(EngineHost host, TimelineDirector timeline, string file)
    {
        // Must come before the loop, whose steps move the timeline on: the sound and the frame
        // count have to start from the same moment.
        var sound = SoundFrom(timeline.Timeline!, timeline.Time);
        // A last fraction of a frame is dropped: a duration of 61 s, recorded from 0.5 s on, gives
        // 60.5 * 25 = 1512.5 and so 1512 frames.
        var frameCount = (int)((timeline.Timeline!.Duration - timeline.Time) * FramesPerSecond);
        using var film = new FilmWriter(Width, Height, FramesPerSecond);
        host.SkipsRendering = false;
        var screenshot = Path.GetTempFileName();
        try
        {
            for (var i = 0; i < frameCount; i++)
            {
                Window.SaveScreenshot(screenshot);
                host.Step(1f / FramesPerSecond);
                film.Add(Texture.Decode(File.ReadAllBytes(screenshot)));
            }
        }
        finally
        {
            File.Delete(screenshot);
        }

        film.Save(file, sound);
        Console.WriteLine($"{file}: {frameCount / FramesPerSecond} s, {new FileInfo(file).Length / 1024} KB");
    }

    /// <summary>The song of a timeline from a certain time on. Silence fills the time before the song begins.</summary>
    private static AudioClip SoundFrom(Timeline timeline, double seconds)
    {
        var song = timeline.Tracks.First(static track => track is ISoundTrack).Clips[0];
        var clip = ((SoundClipAsset)song.Asset!).Clip!;
        // Cuts to whole sample frames before multiplying by the channels, so that the channels
        // keep their order. At 44100 Hz in stereo, a start 0.25 s into the song drops 22050
        // values. If the song begins 0.5 s later than the film, the result is -44100, and as many
        // zeros go in front.
        var skipped = (int)((seconds - song.Start) * clip.Frequency) * clip.Channels;
        float[] samples = skipped < 0 ? [.. new float[-skipped], .. clip.Data] : [.. clip.Data[skipped..]];
        return AudioClip.Create(clip.Name, samples, clip.Channels, clip.Frequency);
    }
}
