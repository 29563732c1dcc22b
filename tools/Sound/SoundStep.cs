using System;
using System.Linq;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>Builds the sound banks, and the songs that timelines play.</summary>
public sealed class SoundStep : IContentStep
{
    /// <summary>Single sounds are kept here, so that a changed effect costs one sound and not all of them.</summary>
    public const string CacheFolder = "build/sounds";

    private const string Job = "sounds";

    public string Name => "sounds";

    /// <summary>The ones count how banks are put together.</summary>
    public int Version => (SoundCache.Version * 100) + (EffectSynthesizer.Version * 10) + 2;

    public ContentStage Stage => ContentStage.Assets;

    public string? JobOf(string file) => file.StartsWith("sounds/", StringComparison.Ordinal) ? Job : null;

    public void Run(ContentContext context)
    {
        var build = new SoundBuild(SoundSources.Of(context), CacheFolder);
        // Songs take longest, so they start first. Banks differ too much in size to be the unit of work: they are put together from the cache.
        var songs = build.Songs.Clips.ToArray();
        Func<byte[]>[] sounds =
        [
            .. songs.Select(song => (Func<byte[]>)(() => build.MakeClip(song))),
            .. build.Plans.OrderBy(static plan => plan.Song == null).Select(plan => (Func<byte[]>)(() => build.MakeEvent(plan))),
        ];
        var made = Workers.Map(sounds, static make => make());
        string[] banks = [.. build.Table.Banks];
        foreach (var (bank, bytes) in banks.Zip(Workers.Map(banks, build.MakeBank)))
            context.Add("FMODBanks/Desktop/" + bank, "TextAsset", bytes);
        foreach (var (song, bytes) in songs.Zip(made))
            context.Add(song.Path, "AudioClip", bytes);
    }
}
