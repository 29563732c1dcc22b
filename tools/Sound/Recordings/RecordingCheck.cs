using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>Finds faults in recordings that no speech recogniser hears: a wrong sound after the last word of a sentence, and speech that is too fast.</summary>
internal sealed class RecordingCheck(RecordingSource source)
{
    /// <summary>The fastest speech that is left as it is. The recorder aims at a little less.</summary>
    private const double MaxSyllablesPerSecond = 3.3;

    private readonly EnglishPhonemes _phonemes = source.Phonemes;

    /// <summary>Returns the lines with those faults of their recordings that the recorder has not noticed yet, but could mend.</summary>
    public IReadOnlyList<RecordedLine> Check(IReadOnlyList<RecordedLine> lines) =>
        Workers.Map(lines, line => line is { IsDue: false, Recording: { Heard: "", IsImported: false } }
            ? line with { Fault = FindFault(line.Utterance, line.Recording) }
            : line);

    /// <returns>What is wrong; "" if nothing is, or the text is not English.</returns>
    public string FindFault(Utterance utterance, Recording recording)
    {
        if (!utterance.SpeaksEnglish)
            return "";
        var samples = recording.Decode().Data.ToArray();
        // The notes set the pace of songs, and leave no pauses between sentences.
        if (utterance.IsSung)
            return WordEndCheck.FindFault(samples, EnglishPhonemes.LastWordOf(_phonemes.Transcribe(utterance.Text, utterance.Culture)))?.Sound ?? "";
        var sentences = SentenceSplitter.Split(utterance.Text).Select(sentence => _phonemes.Transcribe(sentence, utterance.Culture)).ToArray();
        foreach (var (part, sentence) in SentencePauses.Split(samples, utterance.Text).Zip(sentences))
        {
            if (WordEndCheck.FindFault(part, EnglishPhonemes.LastWordOf(sentence)) is { } fault)
                return fault.Sound;
        }

        var rate = sentences.Sum(EnglishPhonemes.CountSyllables) / SpeechEditor.MeasureSpoken(samples);
        return rate > MaxSyllablesPerSecond ? string.Create(CultureInfo.InvariantCulture, $"{rate:0.0} syllables a second") : "";
    }
}
