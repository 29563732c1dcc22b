using System;
using System.Linq;

namespace WrenfoldTools.Sound;

/// <summary>Lists what the recogniser misunderstands, and for each voice how much is recorded and how many words are misheard.</summary>
internal static class RecordingReport
{
    public static void Write(RecordingFolder recordings, RecordingSource source)
    {
        var comparison = new HeardWords(source.Phonemes);
        var voices = source.Utterances.Select(utterance => (Utterance: utterance, Recording: source.FindCurrent(utterance, recordings)))
            .GroupBy(static line => line.Utterance.Voice)
            .Where(voice => voice.Any(line => line.Recording != null || source.SpeakerOf(line.Utterance).IsRecorded))
            .OrderBy(static voice => voice.Key, StringComparer.Ordinal).ToArray();
        foreach (var (utterance, recording) in voices.SelectMany(static voice => voice))
        {
            if (recording is { Heard.Length: > 0 })
                Console.WriteLine($"{utterance.Voice}: {utterance.Text}   <- heard \"{recording.Heard}\"");
        }

        Console.WriteLine($"{"voice",-16} {"lines",6} {"recorded",9} {"minutes",8} {"MB",6} {"words misheard",15}");
        foreach (var voice in voices)
        {
            var recorded = voice.Where(static line => line.Recording != null).ToArray();
            var words = recorded.Sum(static line => HeardWords.Count(line.Utterance.Text));
            var errors = recorded.Where(static line => line.Recording!.Heard.Length > 0)
                .Sum(line => comparison.CountErrors(line.Utterance.Text, line.Recording!.Heard, line.Utterance.Culture));
            var minutes = recorded.Sum(static line => line.Recording!.Frames) / 60.0 / Recording.Frequency;
            var megabytes = recorded.Sum(static line => line.Recording!.Audio.Length) / 1e6;
            var misheard = (double)errors / Math.Max(1, words);
            Console.WriteLine($"{voice.Key,-16} {voice.Count(),6} {recorded.Length,9} {minutes,8:0.0} {megabytes,6:0.0} {misheard,15:0.0%}");
        }
    }
}
