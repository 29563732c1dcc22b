/*
 * Finds the clearest recording for each utterance on worker threads, saves it and returns those
 * that succeeded. For one utterance, candidates are produced one at a time, heard by the
 * recogniser and scored by misheard words and faults, until one has no errors or none are left.
 * The threads share the progress fields, which are used under a lock, while the recording itself
 * runs outside it.
 */
using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.Linq;
using System.Threading;
using GameEngine;
using Recorder.Singing;
using Recorder.Speech;
using WrenfoldTools.Code;
using WrenfoldTools.Content;
using WrenfoldTools.Sound;

namespace Recorder;

/// <summary>Records texts on several threads.</summary>
/// <remarks>The recogniser hears each recording. A misheard text is spoken in other ways, of which the clearest stays.</remarks>
internal sealed class RecordingSession(RecordingSource source, RecordingStore recordings, Voice voice, Singer singer, Listener listener)
{
    private static readonly TimeSpan ProgressInterval = TimeSpan.FromSeconds(5);

    private readonly RecordingFolder _folder = new();
    private readonly HeardWords _words = new(source.Phonemes);
    private readonly RecordingCheck _check = new(source);
    /// <summary>
    /// Starts with the session, not with Run, so time spent between the two enters the estimate of
    /// the minutes left.
    /// </summary>
    private readonly Stopwatch _clock = Stopwatch.StartNew();
    private readonly Lock _lock = new();
    /// <summary>
    /// Never reset, so a session serves one Run. Guarded by _lock, as is _nextProgress.
    /// </summary>
    private int _done;
    private TimeSpan _nextProgress = ProgressInterval;

    /// <returns>The lines that have been recorded, which are all of them unless some failed.</returns>
    public IReadOnlyList<RecordedLine> Run(IReadOnlyList<Utterance> utterances, int threads) =>
        [.. Workers.Map(utterances, utterance => Record(utterance, utterances.Count), threads).OfType<RecordedLine>()];

    private RecordedLine? Record(Utterance utterance, int count)
    {
        var line = TryRecord(utterance);
        lock (_lock)
            ReportProgress(count);
        return line;
    }

    /// <summary>
    /// Returns null for a ContentException, also one from saving; other exceptions pass through.
    /// </summary>
    private RecordedLine? TryRecord(Utterance utterance)
    {
        try
        {
            var recording = FindClearest(utterance);
            _folder.Save(utterance, recording);
            return new RecordedLine(utterance, recording);
        }
        catch (ContentException fault)
        {
            // One line must not end a run of an hour. The next run tries it again.
            Console.Error.WriteLine($"{utterance.Voice}: {utterance.Text}   <- not recorded: {fault.Message}");
            return null;
        }
    }

    private Recording FindClearest(Utterance utterance)
    {
        Recording? best = null;
        var fewestErrors = int.MaxValue;
        foreach (var candidate in Candidates(utterance))
        {
            var heard = listener.Hear(candidate.Decode(), utterance);
            var errors = _words.CountErrors(utterance.Text, heard, utterance.Culture);
            var fault = _check.FindFault(utterance, candidate);
            if (fault.Length > 0)
            {
                // A misheard word may be the recogniser's mistake, but this is not.
                errors += 2;
                heard += $" ({fault})";
            }

            // On a tie the earlier candidate stays, so a present recording is replaced only by one
            // with fewer errors.
            if (errors >= fewestErrors)
                continue;
            fewestErrors = errors;
            // An empty Heard marks a recording without errors. With one misheard word and a fault,
            // the score is 1 + 2 = 3, and Heard keeps both the words and the fault.
            best = candidate with { Heard = errors == 0 ? "" : heard };
            if (errors == 0)
                break;
        }

        // Null only if there was no candidate at all, as any score below int.MaxValue is accepted.
        return best ?? throw new ContentException($"{utterance.Speaker} cannot say \"{utterance.Text}\"");
    }

    /// <summary>The present recording, the British one if it also sounds American, and then all ways to speak the text.</summary>
    private IEnumerable<Recording> Candidates(Utterance utterance)
    {
        if (FindCurrent(utterance) is { } present)
            yield return present;
        if (utterance.Culture == Cultures.American && FindCurrent(utterance with { Culture = Cultures.British }) is { } british
            && source.Phonemes.SoundsAlike(utterance.Text))
        {
            yield return british with { Source = source.Describe(utterance) };
        }

        // Clips are made lazily: when FindClearest stops, the remaining takes are never spoken or
        // sung.
        foreach (var clip in utterance.IsSung ? SingAll(utterance) : SpeakAll(utterance))
            yield return RecordingEncoder.Encode(clip, utterance.Text, source.Loudness, source.Describe(utterance));
    }

    private IEnumerable<AudioClip> SpeakAll(Utterance utterance) =>
        Takes.For(utterance).Select(take => voice.Speak(source.SpeakerOf(utterance), utterance, take)).OfType<AudioClip>();

    /// <summary>
    /// A take that cannot be sung gives null, which OfType drops.
    /// </summary>
    private IEnumerable<AudioClip> SingAll(Utterance utterance) =>
        SingingTake.For(utterance).Select(take => singer.Sing(source.SpeakerOf(utterance), utterance, take)).OfType<AudioClip>();

    private Recording? FindCurrent(Utterance utterance) =>
        recordings.Find(utterance) is { } recording && !source.IsOutdated(utterance, recording) ? recording : null;

    /// <summary>
    /// The caller must hold _lock. Failed lines count as done too, so the last line always reports.
    /// </summary>
    private void ReportProgress(int count)
    {
        _done++;
        if (_clock.Elapsed < _nextProgress && _done < count)
            return;
        _nextProgress = _clock.Elapsed + ProgressInterval;
        // Elapsed time per line already reflects all threads: 30 of 120 lines in 10 minutes leave
        // 10 / 30 * 90 = 30 minutes.
        var left = _clock.Elapsed / _done * (count - _done);
        Console.WriteLine($"{_done} of {count} lines done, about {Math.Ceiling(left.TotalMinutes)} min left");
    }
}
