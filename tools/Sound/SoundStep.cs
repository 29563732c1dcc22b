using System;
using System.Linq;
using GameEngine;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>Builds the sound banks, and the songs that timelines play.</summary>
public sealed class SoundStep : IContentStep
{
    /// <summary>The folder that caches single sounds, so that a changed effect costs the time of one sound and not that of all.</summary>
    public const string CacheFolder = "build/sounds";

    /// <summary>The folder of the banks in the content.</summary>
    public const string BankFolder = "FMODBanks/Desktop/";

    private const string Job = "sounds";

    public string Name => "sounds";

    /// <summary>
    /// Increase the last number when the code puts banks together in another way, or when speakers speak or sing in another way. The others belong
    /// to the code that makes effects and encodes sounds.
    /// </summary>
    public int Version => (SoundCache.Version * 100) + (EffectSynthesizer.Version * 10) + 160;

    public ContentStage Stage => ContentStage.Assets;

    public string? JobOf(string file) => file.StartsWith("sounds/", StringComparison.Ordinal) ? Job : null;

    public void Run(ContentContext context)
    {
        var build = new SoundBuild(SoundSources.Of(context), CacheFolder);
        var songs = build.Songs.Clips.ToArray();
        // Banks differ too much in size to be built in parallel from the start. So single events and songs are built in parallel first, and the
        // banks then take them from the cache. Songs come last: spoken lines partly wait for speech programs, which leaves the cores to other steps
        // while there are any. The longest song is first, so that no core idles at the end.
        var other = build.Plans.Where(static plan => plan.Song == null).Select(plan => (Func<byte[]>)(() => build.BuildEvent(plan)));
        var music = build.Plans.Where(static plan => plan.Song != null).Select(plan => (Song: plan.Song!, Build: (Func<byte[]>)(() => build.BuildEvent(plan))))
            .Concat(songs.Select(song => (Song: song, Build: (Func<byte[]>)(() => build.BuildClip(song)))))
            .OrderByDescending(static entry => entry.Song.Parts.Sum(entry.Song.SecondsOf))
            .Select(static entry => entry.Build);
        Func<byte[]>[] jobs = [.. other, .. music];
        _ = Workers.Map(jobs, static job => job());
        string[] banks = [.. build.Table.Banks];
        foreach (var (bank, bytes) in banks.Zip(Workers.Map(banks, build.BuildBank)))
            context.Add(BankFolder + bank, nameof(TextAsset), bytes);
        foreach (var song in songs)
            context.Add(song.Path, nameof(AudioClip), build.BuildClip(song));
    }
}
