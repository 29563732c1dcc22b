using System;
using System.Collections.Generic;
using System.Linq;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Sound;

/// <summary>Moves the mouths of children who sing: a curve for each song that timelines play, for an animation clip of the song's name.</summary>
public static class SongMouthCurves
{
    /// <summary>The asset with the curves of a child's mouth.</summary>
    public const string Curves = "World/Physicals/Actors/Player/MouthCurves";

    private const int Closed = 0;

    /// <summary>The frames of a child's mouth by what is sung; a sound without one leaves the mouth as it is.</summary>
    private static readonly Dictionary<string, int> Frames = new()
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

    /// <summary>The curves of all songs in a folder of sources, as the asset of mouth curves lists them.</summary>
    public static IEnumerable<JObject> Write(SoundSources sources) => new SongCatalog(sources, new SpeakerCatalog(sources)).Clips
        .Where(static song => song.IsSung)
        .Select(static song => new JObject { ["Name"] = song.Name, ["Curve"] = CurveOf(PhrasesOf(song)) });

    /// <summary>The curve for phrases that start at the given seconds.</summary>
    public static JObject CurveOf(IEnumerable<(double Start, IReadOnlyList<SungWord> Words)> phrases)
    {
        var steps = new JArray { new JArray(0, Closed) };
        var last = Closed;
        foreach (var (start, words) in phrases)
        {
            foreach (var (time, sound) in SingingSynthesizer.SoundsOf(words))
            {
                var frame = sound == null ? Closed : Frames.GetValueOrDefault(sound, last);
                if (frame != last)
                    steps.Add(new JArray(Math.Round(start + time, 2), frame));
                last = frame;
            }
        }

        return new JObject { ["steps"] = steps };
    }

    private static IEnumerable<(double, IReadOnlyList<SungWord>)> PhrasesOf(Song song) =>
        song.SungPhrases().Select(static sung => (sung.Start, sung.Phrase.Words));
}
