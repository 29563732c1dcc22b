using System;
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
    /// Increase the last number when the code puts banks together in another way. The others belong to the code that makes and encodes sounds.
    /// </summary>
    public int Version => (SoundCache.Version * 100) + (EffectSynthesizer.Version * 10) + 165;

    public ContentStage Stage => ContentStage.Assets;

    public string? JobOf(string file) => file.StartsWith("sounds/", StringComparison.Ordinal) ? Job : null;

    public void Run(ContentContext context)
    {
        var build = new SoundBuild(SoundSources.Of(context), CacheFolder);
        var (banks, clips) = build.BuildAll();
        UtteranceList.Add(context, build.Utterances);
        foreach (var (bank, bytes) in banks)
            context.Add(BankFolder + bank, nameof(TextAsset), bytes);
        foreach (var (song, bytes) in clips)
            context.Add(song.Path, nameof(AudioClip), bytes);
    }
}
