using System;
using System.Collections.Generic;
using System.Linq;
using Tech.General;
using Pictures = Client.Assets.Activities.Common.Content.Pictures;
using VoiceOver = Client.Assets.Activities.VoiceOver;

namespace Client.Activities.DigitalActivities.LanguageRevision;

// The search for the asset keys of a sentence's recordings and picture.
public sealed partial class LanguageRevisionActivity
{
    private static readonly Dictionary<string, Pictures> AssetKeys = new() { ["the sunset"] = Pictures.Sun, ["that star"] = Pictures.Star };

    /// <summary>Returns the asset-key enumeration of a speaker's recordings.</summary>
    public static Type GetSpeakerType(Speaker speaker) => speaker switch
    {
        Speaker.Narrator => typeof(VoiceOver.Narrator),
        Speaker.Student => typeof(VoiceOver.Student),
        Speaker.Girl => typeof(VoiceOver.Girl),
        Speaker.Boy => typeof(VoiceOver.Boy),
        Speaker.Mole => typeof(VoiceOver.Mole),
        Speaker.Bat => typeof(VoiceOver.Bat),
        Speaker.Squirrel => typeof(VoiceOver.Squirrel),
        Speaker.Otter => typeof(VoiceOver.Otter),
        _ => throw new ArgumentOutOfRangeException(nameof(speaker)),
    };

    /// <summary>Returns the recording of a text as a statement, or else as a question or an exclamation. It is null if there is none.</summary>
    public static object? GetAudioClip(Type voice, string text) => Find(voice, text) ?? Find(voice, text, "Q") ?? Find(voice, text, "E");

    /// <summary>Returns the recording of a whole sentence, or else the recordings from which it can be put together.</summary>
    /// <remarks>From the start of the sentence it looks for recordings of two or three words, and as soon as there are none, of single words.</remarks>
    public static List<object> GetSentenceParts(List<string> parts, Type voice)
    {
        if (GetAudioClip(voice, string.Concat(parts)) is { } whole)
            return [whole];
        var words = parts.SelectMany(static part => part.Split(' ')).ToList();
        if (words.Count < 2)
            return [];

        var keys = new List<object>();
        while (FindRecordedStart() is { } start)
        {
            keys.Add(start.Key);
            words.RemoveRange(0, start.WordCount);
        }

        return [.. keys, .. words.Select(word => GetAudioClip(voice, word)).OfType<object>()];

        (object Key, int WordCount)? FindRecordedStart()
        {
            for (var count = 2; count <= Math.Min(3, words.Count); count++)
            {
                if (GetAudioClip(voice, string.Concat(words.Take(count))) is { } key)
                    return (key, count);
            }

            return null;
        }
    }

    /// <summary>Returns the picture of a text, which may be a single word or a word with an article. It is null if there is none.</summary>
    public static object? GetPictureAssetKey(string text)
    {
        if (AssetKeys.TryGetValue(text, out var known))
            return known;
        if (Find(typeof(Pictures), text) is { } picture)
            return picture;
        return text.Split(' ') is [_, var noun] ? Find(typeof(Pictures), noun) : null;
    }

    private static object? Find(Type keys, string text, string ending = "") =>
        EnumUtil.TryParse(keys, AssetHelper.SanitizeMemberName(text) + ending, out var key) ? key : null;
}
