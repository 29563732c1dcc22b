using System;
using System.Collections.Concurrent;
using System.Linq;
using System.Threading.Tasks;
using GameEngine;
using Whisper.net;
using WrenfoldTools.Code;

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
    private readonly ConcurrentDictionary<(string Culture, bool IsShort), ConcurrentBag<WhisperProcessor>> _idle = new();

    public string Hear(AudioClip clip, string culture)
    {
        var samples = Resampler.ToMono(clip, Frequency);
        var kind = (culture, IsShort: clip.Length * StepsPerSecond < ShortContext);
        var idle = _idle.GetOrAdd(kind, static _ => []);
        if (!idle.TryTake(out var processor))
            processor = Create(culture, kind.IsShort);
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

    private WhisperProcessor Create(string culture, bool isShort)
    {
        // Otherwise the recogniser expects American speech, and mishears twice as many British words.
        var variety = culture == Cultures.American ? "American" : "British";
        var builder = _factory.CreateBuilder().WithLanguage("en").WithThreads(1).WithNoContext()
            .WithPrompt($"Simple {variety} English words for children. Apple. House. Tree. Milk.");
        return (isShort ? builder.WithAudioContextSize(ShortContext) : builder).Build();
    }
}
