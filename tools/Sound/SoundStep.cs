using System;
using System.Linq;
using System.Threading.Tasks;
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
    public int Version => (SoundCache.Version * 100) + (EffectMaker.Version * 10) + 1;

    public ContentStage Stage => ContentStage.Assets;

    public string? JobOf(string file) => file.StartsWith("sounds/", StringComparison.Ordinal) ? Job : null;

    public void Run(ContentContext context)
    {
        var build = new SoundBuild(SoundSources.Of(context), CacheFolder);
        // Events first, all side by side: banks are of very different sizes. The limit counts: those who wait for a
        // program would otherwise let more and more programs start.
        Parallel.ForEach(build.Plans, new ParallelOptions { MaxDegreeOfParallelism = Environment.ProcessorCount }, plan => build.MakeEvent(plan));
        var banks = build.Table.Banks.AsParallel().AsOrdered().Select(bank => (Name: bank, Bytes: build.MakeBank(bank)));
        foreach (var (bank, bytes) in banks)
            context.Add("FMODBanks/Desktop/" + bank, "TextAsset", bytes);
        foreach (var song in build.Songs.Clips)
            context.Add(song.Path, "AudioClip", build.MakeClip(song));
    }
}
