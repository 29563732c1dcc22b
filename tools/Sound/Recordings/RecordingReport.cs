/*
 * Prints one message for each line that needs attention, and then a table with a row for each
 * voice. Faults appear only if RecordingCheck has filled them in beforehand, as the lines are
 * reported just as they come.
 */
using System;
using System.Collections.Generic;
using System.Linq;

namespace WrenfoldTools.Sound;

/// <summary>Lists what has to be recorded and what was misheard, and for each voice how much is recorded.</summary>
internal static class RecordingReport
{
    /// <param name="lines">The lines to report.</param>
    /// <param name="phonemes">Decides which words sound alike.</param>
    public static void Write(IReadOnlyCollection<RecordedLine> lines, EnglishPhonemes phonemes)
    {
        // The first condition that holds decides the message, so an outdated recording is not also
        // listed as misheard. The null test has to come first, because the last branch reads the
        // recording.
        foreach (var line in lines)
        {
            if (line.Recording == null)
                Console.WriteLine($"{line}   <- not recorded");
            else if (line.IsOutdated)
                Console.WriteLine($"{line}   <- recorded from another speaker, pronunciation or loudness");
            else if (line.Fault.Length > 0)
                Console.WriteLine($"{line}   <- has {line.Fault}");
            else if (line.Recording.Heard.Length > 0)
                Console.WriteLine($"{line}   <- heard \"{line.Recording.Heard}\"");
        }

        var comparison = new HeardWords(phonemes);
        Console.WriteLine($"{"voice",-16} {"lines",6} {"recorded",9} {"minutes",8} {"MB",6} {"words misheard",15}");
        foreach (var voice in lines.GroupBy(static line => line.Utterance.Voice).OrderBy(static voice => voice.Key, StringComparer.Ordinal))
        {
            var recorded = voice.Where(static line => line.Recording != null).ToArray();
            // Only recorded lines count, so that the share of errors refers to words that could be
            // misheard.
            var words = recorded.Sum(static line => HeardWords.Count(line.Utterance.Text));
            var errors = recorded.Where(static line => line.Recording!.Heard.Length > 0)
                .Sum(line => comparison.CountErrors(line.Utterance.Text, line.Recording!.Heard, line.Utterance.Culture));
            // Frames are samples of a single channel: 1,440,000 of them at 24,000 hertz make 1.0
            // minute.
            var minutes = recorded.Sum(static line => line.Recording!.Frames) / 60.0 / Recording.Frequency;
            var megabytes = recorded.Sum(static line => line.Recording!.Ogg.Length) / 1e6;
            // The minimum of 1 avoids dividing zero by zero for a voice without recordings, which
            // shows 0.0%. With 3 errors in 60 words the row shows 5.0%.
            var misheard = (double)errors / Math.Max(1, words);
            // The column widths have to match those of the heading above.
            Console.WriteLine($"{voice.Key,-16} {voice.Count(),6} {recorded.Length,9} {minutes,8:0.0} {megabytes,6:0.0} {misheard,15:0.0%}");
        }
    }
}
