using System;
using System.Text.RegularExpressions;
using System.Threading;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>Finds recordings in <c>sounds/recordings</c>: each is an Ogg file of its own, in the folder of its voice.</summary>
public sealed partial class RecordingStore(SoundSources sources)
{
    public const string Folder = "sounds/recordings/";

    public const string FileEnding = ".ogg";

    /// <summary>The longest part of a text that the name of its file repeats.</summary>
    private const int LongestName = 50;

    /// <summary>Sources can only be read by one thread at a time.</summary>
    private readonly Lock _lock = new();

    /// <summary>The file for the recording of an utterance, such as "hello-there.89b8aa.ogg". Its digest tells "Hello there!" from "Hello there."</summary>
    public static string FileOf(Utterance utterance)
    {
        var words = NoWord().Replace(Apostrophe().Replace(utterance.Text.ToLowerInvariant(), ""), "-").Trim('-');
        var name = words[..Math.Min(words.Length, LongestName)].TrimEnd('-');
        return $"{Folder}{utterance.Voice}/{name}.{Digests.Of(utterance.Key)[..6]}{FileEnding}";
    }

    /// <summary>Whether there is any recording in the voice of <see cref="Utterance.Voice"/>.</summary>
    public bool HasVoice(string voice) => sources.List(Folder + voice).Count > 0;

    /// <summary>Returns the recording of an utterance, or null if there is none.</summary>
    /// <exception cref="ContentException">The file is damaged.</exception>
    public Recording? Find(Utterance utterance)
    {
        var file = FileOf(utterance);
        byte[]? bytes;
        lock (_lock)
            bytes = sources.ReadBytes(file);
        return bytes == null ? null : Recording.Read(bytes, file);
    }

    [GeneratedRegex("['’]")]
    private static partial Regex Apostrophe();

    [GeneratedRegex(@"[^\p{L}\p{M}\p{N}]+")]
    private static partial Regex NoWord();
}
