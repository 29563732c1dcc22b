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

    /// <summary>The texture frames of a child's mouth, each with its phonemes. During other phonemes the mouth does not change.</summary>
    private static readonly (int Frame, string Phonemes)[] Frames =
    [
        (5, "mbp"),
        (100, "fv"),
        (101, "aɑæʌɐIW"),
        (102, "ɒɔoOQY"),
        (103, "iɪ"),
        (104, "eɛɜəᵊᵻA"),
        (105, "uʊw"),
        (106, "szʃʒʧʤ"),
    ];

    /// <summary>Returns the curves of the sung songs that timelines play, in the format of the asset.</summary>
    public static IEnumerable<JObject> Write(SoundSources sources) => new SongCatalog(sources, new SpeakerCatalog(sources)).Clips
        .Where(static song => song.IsSung)
        .Select(song => new JObject { ["Name"] = song.Name, ["Curve"] = CreateCurve(song, PhrasesOf(song), PhonemesOf(sources)) });

    internal static EnglishPhonemes PhonemesOf(SoundSources sources) => new(new PronunciationTable(sources));

    /// <summary>Creates the curve for sung phrases of a song, whose first beats are heard at the given seconds.</summary>
    internal static JObject CreateCurve(Song song, IEnumerable<(double FirstBeat, IReadOnlyList<SungWord> Words)> phrases, EnglishPhonemes phonemes)
    {
        var steps = new JArray { new JArray(0, ClosedFrame) };
        var lastFrame = ClosedFrame;
        foreach (var (firstBeat, words) in phrases)
        {
            var text = ReadText(song, words, phonemes);
            foreach (var (start, phoneme) in text.Timeline())
                MoveTo(firstBeat + start, FrameOf(phoneme) ?? lastFrame);
            MoveTo(firstBeat + text.End, ClosedFrame);
        }

        return new JObject { ["steps"] = steps };

        void MoveTo(double time, int frame)
        {
            if (frame != lastFrame)
                steps.Add(new JArray(Math.Round(Math.Max(0, time), 2), frame));
            lastFrame = frame;
        }
    }

    private static int? FrameOf(char phoneme) =>
        Array.Find(Frames, frame => frame.Phonemes.Contains(phoneme)) is { Phonemes: not null } found ? found.Frame : null;

    private static SungText ReadText(Song song, IReadOnlyList<SungWord> words, EnglishPhonemes phonemes)
    {
        try
        {
            return SungText.Create(words, phonemes);
        }
        catch (FormatException fault)
        {
            throw song.Fault(fault.Message);
        }
    }

    private static IEnumerable<(double, IReadOnlyList<SungWord>)> PhrasesOf(Song song) =>
        song.SungPhrases().Select(static sung => (sung.Start + SungPhrase.LeadSeconds, sung.Phrase.Words));
}
