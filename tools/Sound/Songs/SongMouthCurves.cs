using System;
using System.Collections.Generic;
using System.Linq;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Sound;

/// <summary>Writes curves that move the mouths of singing children. Each belongs to the animation clip of its name.</summary>
public static class SongMouthCurves
{
    /// <summary>The path of the asset that contains the curves of a child's mouth.</summary>
    public const string AssetPath = "World/Physicals/Actors/Player/MouthCurves";

    private const int ClosedFrame = 0;

    /// <summary>The texture frame of a child's mouth for each phoneme. During other phonemes the mouth does not change.</summary>
    private static readonly Dictionary<string, int> FrameOfPhoneme = new()
    {
        ["f"] = 100,
        ["v"] = 100,
        ["s"] = 106,
        ["z"] = 106,
        ["sh"] = 106,
        ["ch"] = 106,
        ["jh"] = 106,
        ["m"] = 5,
        ["b"] = 5,
        ["p"] = 5,
        ["aa"] = 101,
        ["ae"] = 101,
        ["ah"] = 101,
        ["ay"] = 101,
        ["aw"] = 101,
        ["ao"] = 102,
        ["ow"] = 102,
        ["oy"] = 102,
        ["ih"] = 103,
        ["iy"] = 103,
        ["eh"] = 104,
        ["ey"] = 104,
        ["er"] = 104,
        ["ax"] = 104,
        ["uw"] = 105,
        ["uh"] = 105,
        ["w"] = 105,
    };

    /// <summary>Returns the curves of the sung songs that timelines play, in the format of the asset.</summary>
    public static IEnumerable<JObject> Write(SoundSources sources) => new SongCatalog(sources, new SpeakerCatalog(sources)).Clips
        .Where(static song => song.IsSung)
        .Select(static song => new JObject { ["Name"] = song.Name, ["Curve"] = CreateCurve(song, PhrasesOf(song)) });

    /// <summary>Creates the curve for sung phrases of a song, whose clips begin at the given seconds.</summary>
    public static JObject CreateCurve(Song song, IEnumerable<(double Start, IReadOnlyList<SungWord> Words)> phrases)
    {
        var steps = new JArray { new JArray(0, ClosedFrame) };
        var lastFrame = ClosedFrame;
        foreach (var (phraseStart, words) in phrases)
        {
            foreach (var (start, phoneme) in PhonemesOf(song, words).Timeline())
            {
                var frame = phoneme == null ? ClosedFrame : FrameOfPhoneme.GetValueOrDefault(phoneme, lastFrame);
                if (frame != lastFrame)
                    steps.Add(new JArray(Math.Round(phraseStart + start, 2), frame));
                lastFrame = frame;
            }
        }

        return new JObject { ["steps"] = steps };
    }

    private static SungPhonemes PhonemesOf(Song song, IReadOnlyList<SungWord> words)
    {
        try
        {
            return SungPhonemes.Create(words, stretch: 1);
        }
        catch (FormatException fault)
        {
            throw song.Fault(fault.Message);
        }
    }

    private static IEnumerable<(double, IReadOnlyList<SungWord>)> PhrasesOf(Song song) =>
        song.SungPhrases().Select(static sung => (sung.Start, sung.Phrase.Words));
}
