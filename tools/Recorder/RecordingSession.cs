using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.Threading;
using GameEngine;
using Recorder.Hearing;
using Recorder.Speech;
using WrenfoldTools.Content;
using WrenfoldTools.Sound;

namespace Recorder;

/// <summary>Records texts on several threads.</summary>
/// <remarks>The recogniser hears each recording. A misheard text is spoken in other ways, of which the clearest stays.</remarks>
internal sealed class RecordingSession(RecordingFolder recordings, RecordingSource source, Voice voice, Listener listener)
{
    private static readonly TimeSpan ProgressInterval = TimeSpan.FromSeconds(5);

    private readonly Stopwatch _clock = Stopwatch.StartNew();
    private readonly Lock _lock = new();
    private int _done;
    private TimeSpan _nextProgress = ProgressInterval;
    private volatile bool _isStopped;

    /// <summary>Ends the session as soon as the texts that are being spoken are saved.</summary>
    public void Stop() => _isStopped = true;

    public void Run(IReadOnlyList<Utterance> utterances, int threads) => Workers.Map(utterances, utterance => Record(utterance, utterances.Count), threads);

    private bool Record(Utterance utterance, int count)
    {
        if (_isStopped)
            return false;
        recordings.Save(utterance, FindClearest(utterance));
        lock (_lock)
            ReportProgress(count);
        return true;
    }

    private Recording FindClearest(Utterance utterance)
    {
        Recording? best = null;
        var fewestErrors = int.MaxValue;
        foreach (var take in Takes.For(utterance))
        {
            if (voice.Speak(source.SpeakerOf(utterance), utterance, take) is not { } clip)
                continue;
            var ogg = SoundPacker.EncodeSpeech(clip, source.Loudness, QualityOf(utterance));
            var heard = listener.Hear(AudioClip.Decode(ogg), utterance.Culture);
            var errors = HeardWords.CountErrors(utterance.Text, heard, utterance.Culture);
            if (errors >= fewestErrors)
                continue;
            fewestErrors = errors;
            best = WrenfoldTools.Sound.Recording.Create(utterance.Text, source.Describe(utterance), errors == 0 ? "" : heard, clip.Samples, ogg);
            if (errors == 0)
                break;
        }

        return best ?? throw new ContentException($"{utterance.Speaker} cannot say \"{utterance.Text}\"");
    }

    /// <summary>The quality on Vorbis's scale. A weaker encoding costs consonants, and a single word has nothing else by which to understand it.</summary>
    private static int QualityOf(Utterance utterance) => utterance.Text.Contains(' ') ? 3 : 6;

    private void ReportProgress(int count)
    {
        _done++;
        if (_clock.Elapsed < _nextProgress && _done < count)
            return;
        _nextProgress = _clock.Elapsed + ProgressInterval;
        var left = _clock.Elapsed / _done * (count - _done);
        Console.WriteLine($"{_done} of {count} lines recorded, about {Math.Ceiling(left.TotalMinutes)} min left");
    }
}
