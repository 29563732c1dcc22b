using System;
using System.Collections.Generic;
using System.Linq;
using Tech.General;
using Pictures = Client.Assets.Activities.Common.Content.Pictures;
using VoiceOver = Client.Assets.Activities.VoiceOver;

namespace Client.Activities.DigitalActivities.LanguageRevision;

// Finds the recordings and the picture of a sentence by its words.
public sealed partial class LanguageRevisionActivity
{
    private static readonly Dictionary<string, Pictures> AssetKeys = new() { ["the sunset"] = Pictures.Sun, ["that star"] = Pictures.Star };

    /// <summary>The enumeration of all that a speaker has recorded.</summary>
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

    /// <summary>The recording of a text: plain, else as a question, else as an exclamation.</summary>
    public static object? GetAudioClip(Type voice, string text) => Find(voice, text) ?? Find(voice, text, "Q") ?? Find(voice, text, "E");

    /// <summary>One recording of the whole sentence; else those of its pairs and triples of words from the start, and then of single words.</summary>
    public static List<object> GetSentenceParts(List<string> parts, Type voice)
    {
        if (GetAudioClip(voice, string.Concat(parts)) is { } whole)
            return [whole];
        var words = parts.SelectMany(static part => part.Split(' ')).ToList();
        if (words.Count < 2)
            return [];

        var keys = new List<object>();
        while (words.Count >= 2 && (Take(2) || Take(3)))
        {
        }

        return [.. keys, .. words.Select(word => GetAudioClip(voice, word)).OfType<object>()];

        bool Take(int count)
        {
            if (words.Count < count || GetAudioClip(voice, string.Concat(words.Take(count))) is not { } key)
                return false;
            keys.Add(key);
            words.RemoveRange(0, count);
            return true;
        }
    }

    /// <summary>The picture of a word, or of the thing behind an article.</summary>
    public static object? GetPictureAssetKey(string text) => AssetKeys.TryGetValue(text, out var known)
        ? known
        : Find(typeof(Pictures), text) ?? (text.Split(' ') is [_, var thing] ? Find(typeof(Pictures), thing) : null);

    private static object? Find(Type keys, string text, string ending = "") =>
        EnumUtil.TryParse(keys, AssetHelper.SanitizeMemberName(text) + ending, out var key) ? key : null;
}
