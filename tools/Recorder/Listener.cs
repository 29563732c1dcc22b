using System;
using System.Collections.Concurrent;
using System.Linq;
using System.Threading.Tasks;
using GameEngine;
using Whisper.net;
using WrenfoldTools.Code;
using WrenfoldTools.Sound;

namespace Recorder;

/// <summary>Writes down what a speech recogniser hears in recordings.</summary>
internal sealed class Listener(SpeechModelFolder folder) : IDisposable
{
    private const int Frequency = 16_000;

    /// <summary>The recogniser looks at 30 seconds, in this number of steps.</summary>
    private const int StepsPerSecond = 50;

    /// <summary>The steps for most texts. Looking at ten seconds only is four times as fast, and hears the same.</summary>
    private const int ShortContext = 512;

    private readonly WhisperFactory _factory = WhisperFactory.FromPath(folder.Recogniser);

    /// <summary>Recognisers that no thread is using.</summary>
    private readonly ConcurrentDictionary<(string Variety, bool IsShort), ConcurrentBag<WhisperProcessor>> _idle = new();

    public string Hear(AudioClip clip, Utterance utterance)
    {
        var variety = utterance.SpeaksEnglish ? utterance.Culture : utterance.Language;
        var samples = Resampler.ToMono(clip, Frequency);
        var kind = (variety, IsShort: clip.Length * StepsPerSecond < ShortContext);
        var idle = _idle.GetOrAdd(kind, static _ => []);
        if (!idle.TryTake(out var processor))
            processor = Create(variety, kind.IsShort);
        var heard = string.Concat(processor.ProcessAsync(samples).ToBlockingEnumerable().Select(static segment => segment.Text));
        idle.Add(processor);
        return heard.Trim();
    }

    public void Dispose()
    {
        foreach (var processor in _idle.Values.SelectMany(static idle => idle))
            processor.Dispose();
        _factory.Dispose();
    }

    /// <param name="variety">A variety of English, or another language.</param>
    private WhisperProcessor Create(string variety, bool isShort)
    {
        var builder = _factory.CreateBuilder().WithThreads(1).WithNoContext();
        // Without the prompt the recogniser expects American speech, and mishears twice as many British words.
        builder = Cultures.All.Contains(variety)
            ? builder.WithLanguage("en")
                .WithPrompt($"Simple {(variety == Cultures.American ? "American" : "British")} English words for children. Apple. House. Tree. Milk.")
            : builder.WithLanguage(variety);
        return (isShort ? builder.WithAudioContextSize(ShortContext) : builder).Build();
    }
}
